using Engine;
using QuenAsset;

namespace HollowLantern;

/// <summary>Tells of the chosen branch.</summary>
public sealed class TruthTreeInfoPanel : UIComponent
{
    [Field] private TweenController _tween = null!;
    [Field] private TreeNodeView _viewCommon = null!, _viewRare = null!, _viewEpic = null!, _viewLegend = null!;
    [Field] private LocalizationText? _textName, _textDesc;
    [Field] private ToggleComponent? _toggleActiveAble, _toggleActivated;

    private int _shownId;

    public MasterTruthTree Master { get; private set; }

    public void Set(int id, bool isActiveAble, bool isActivated)
    {
        Master = M.Data.GetTruthTree(id);
        if (Master.ByteBuffer is null)
        {
            _tween.Hide();
            return;
        }
        _tween.Show();
        ShowPreview();
        E.SetText(_textName, Master.Circle == 0 ? Localization.Get("tree_of_truth") : Localization.Format("truth_branch", $"{Master.Circle}-{Master.Number}"));
        E.SetText(_textDesc, Localization.GetDesc(Master));
        E.SetToggle(_toggleActiveAble, isActiveAble);
        E.SetToggle(_toggleActivated, isActivated);
    }

    protected override void OnCreate() => _tween.HideImmediately();

    private void ShowPreview()
    {
        if (_shownId == Master.Id) return;
        _shownId = Master.Id;
        var chosen = Master.Circle == 0 ? null : Master.Grade switch
        {
            MasterStandardGradeType.Common => _viewCommon,
            MasterStandardGradeType.Rare => _viewRare,
            MasterStandardGradeType.Epic => _viewEpic,
            MasterStandardGradeType.Legendary => _viewLegend,
            _ => null,
        };
        foreach (var view in (ReadOnlySpan<TreeNodeView>)[_viewCommon, _viewRare, _viewEpic, _viewLegend]) view.Object.SetActive(view == chosen);
        if (chosen is null) return;
        chosen.Build(TruthTreePanel.NodeOf(Master));
        chosen.Set(TreeNodeView.Light.Lit);
    }
}
