using Engine;

namespace HollowLantern;

/// <summary>Tells of a tree's chosen branch, and shows it as it looks when it is lit.</summary>
public class TreeInfoPanel : UIComponent
{
    [Field] private TweenController _tween = null!;
    [Field] private TreeNodeView _viewCommon = null!, _viewRare = null!, _viewEpic = null!, _viewLegend = null!;
    [Field] private TreeNodeView? _viewExpansion, _viewExpansionPlus;
    [Field] private LocalizationText? _textName, _textDesc;

    /// <summary>What the tree lives on; told of its heart alone.</summary>
    [Field] private LocalizationText? _textHeart;
    [Field] private ToggleComponent? _toggleActiveAble, _toggleActivated, _toggleExpansion;

    private int _shownId;

    protected void Hide() => _tween.Hide();

    protected void Show(TreeNode node, string name, string desc, bool isActiveAble, bool isActivated)
    {
        _tween.Show();
        ShowPreview(node);
        E.SetText(_textName, name);
        E.SetText(_textDesc, desc);
        E.SetActive(_textHeart, node.Ring == 0);
        E.SetToggle(_toggleActiveAble, isActiveAble);
        E.SetToggle(_toggleActivated, isActivated);
        E.SetToggle(_toggleExpansion, node.IsExpansion);
    }

    protected override void OnCreate() => _tween.HideImmediately();

    private void ShowPreview(TreeNode node)
    {
        if (_shownId == node.Id) return;
        _shownId = node.Id;
        var chosen = node.Ring == 0 ? null : node switch
        {
            { IsExpansion: true, Grade: MasterStandardGradeType.Legendary } => _viewExpansionPlus,
            { IsExpansion: true } => _viewExpansion,
            { Grade: MasterStandardGradeType.Common } => _viewCommon,
            { Grade: MasterStandardGradeType.Rare } => _viewRare,
            { Grade: MasterStandardGradeType.Epic } => _viewEpic,
            { Grade: MasterStandardGradeType.Legendary } => _viewLegend,
            _ => null,
        };
        foreach (var view in (ReadOnlySpan<TreeNodeView?>)[_viewCommon, _viewRare, _viewEpic, _viewLegend, _viewExpansion, _viewExpansionPlus])
            if (view.Exists()) view.Object.SetActive(view == chosen);
        if (!chosen.Exists()) return;
        chosen.Build(node);
        chosen.Set(TreeNodeView.Light.Lit);
    }
}
