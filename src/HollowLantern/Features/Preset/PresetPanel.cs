using Engine;

namespace HollowLantern;

/// <summary>
/// Named arrangements of a screen that has many choices, as a tree: the player changes between them, names them, and
/// exchanges them with others as text. The selected one always holds what the screen has at the moment.
/// </summary>
public sealed partial class PresetPanel : UIComponent, IBackKeyListener
{
    /// <summary>The key of these arrangements in the save.</summary>
    [Field(Name = "presets")] private string _id = "";
    [Field(IsRequired = true)] private TweenController _tween = null!;
    [Field(IsRequired = true)] private PresetView _view = null!;
    [Field] private PresetPreview? _preview;
    [Field] private LocalizationText? _textName;
    [Field] private ToggleComponent? _toggleImport, _toggleExport, _toggleNew, _toggleDelete;

    private FlexibleList<PresetView> _views = null!;
    private UserPreset.PresetDataSet _preset = null!;
    private PresetView? _selectedView;
    private UserPreset.PresetData _selectedData;

    private Func<string?>? _funcBuildData;
    private Func<string?, bool>? _funcDataValidation;
    private Func<string?, bool, bool>? _funcApplyData;
    private Func<UserPreset.PresetData, string?>? _funcFormatDataWithName;
    private Func<string?, PresetPreview.PreviewData>? _funcBuildPreviewData;

    /// <summary>How the screen's choices become a text, and back.</summary>
    /// <param name="funcDataValidation">Gets whatever lies on the clipboard.</param>
    /// <param name="funcApplyData">True when the screen then has exactly what the text says; forced, it first gives up all that it has.</param>
    public void Set(
        Func<string?>? funcBuildData, Func<string?, bool>? funcDataValidation, Func<string?, bool, bool>? funcApplyData,
        Func<UserPreset.PresetData, string?>? funcFormatDataWithName, Func<string?, PresetPreview.PreviewData>? funcBuildPreviewData)
    {
        (_funcBuildData, _funcDataValidation, _funcApplyData) = (funcBuildData, funcDataValidation, funcApplyData);
        (_funcFormatDataWithName, _funcBuildPreviewData) = (funcFormatDataWithName, funcBuildPreviewData);
    }

    public void Refresh()
    {
        _preset = UserData.Data.Preset.GetOrCreate(_id);
        _preset.Init();
        _preset.Select(_preset.Selected);
        TakeState();
        _selectedView = null;
        _views.Set(_preset.List, (view, preset, index) =>
        {
            view.Set(index, preset.Name);
            view.IsSelected = index == _preset.Selected;
            if (view.IsSelected) _selectedView = view;
            view.Object.SetActive(true);
        });
        RefreshState();
        RefreshPreview();
    }

    public void OnClickNew()
    {
        if (_preset.List.Count >= M.PresetCountMax)
        {
            UIManager.Instance.ShowToastTextKey("preset_count_limit");
            return;
        }
        _preset.AddNew();
        Refresh();
        Select(_views.List[_preset.List.Count - 1]);
    }

    public void OnClickDelete()
    {
        if (_preset.List.Count <= 1) return;
        var next = _preset.Get(_preset.Selected > 0 ? _preset.Selected - 1 : 1);
        var question = IsFilled(next) ? Localization.SafeFormat("preset_delete_next_alert", next.Name) : Localization.Get("preset_delete_alert");
        UICommon.OpenButton2(Localization.Get("preset"), question, _ => Delete());
    }

    protected override void OnCreate()
    {
        _view.Object.SetActive(false);
        _views = new(_view, size: 0, view => view.OnSelect += Select);
        ListenToInputs();
        _tween.HideImmediately();
        _tween.OnStateChanged += OnStateChanged;
    }

    /// <summary>Out of sight it closes: the way back belongs to what is seen.</summary>
    protected override void OnDisable()
    {
        _tween.HideImmediately();
        UIManager.Instance.UnregisterBackKeyListener(this);
    }

    /// <summary>Closes the open part first. A question above it gets the key before.</summary>
    bool IBackKeyListener.OnBackKey()
    {
        if (!UIManager.Instance.IsInputTarget(GetAbove<UIBase>())) return false;
        if (IsOpen(_tweenImport)) _tweenImport!.Hide();
        else if (IsOpen(_tweenExport)) _tweenExport!.Hide();
        else _tween.Hide();
        return true;
    }

    private static bool IsOpen(TweenController? tween) => tween.Exists() && tween.State is TweenController.StateType.Showing or TweenController.StateType.Shown;

    private void OnStateChanged(TweenController.StateType state)
    {
        if (state is TweenController.StateType.Showing or TweenController.StateType.Hiding) UIManager.Instance.UnregisterBackKeyListener(this);
        if (state != TweenController.StateType.Showing) return;
        UIManager.Instance.RegisterBackKeyListener(this);
        Refresh();
    }

    private void Select(PresetView? view)
    {
        if (!view.Exists()) return;
        if (_selectedView.Exists()) _selectedView.IsSelected = false;
        _selectedView = view;
        view.IsSelected = true;
        _preset.Select(view.Index);
        _selectedData = _preset.Get(view.Index);
        _funcApplyData?.Invoke(_selectedData.Data, true);
        RefreshState();
        RefreshPreview();
    }

    private bool IsFilled(UserPreset.PresetData preset) => !string.IsNullOrEmpty(preset.Data) && _funcDataValidation?.Invoke(preset.Data) != false;

    /// <summary>The neighbour takes over with what it holds, before a refresh writes the screen's choices into it. An empty one takes these.</summary>
    private void Delete()
    {
        if (!this.Exists() || !_selectedView.Exists()) return;
        var name = _selectedData.Name;
        _preset.Delete(_selectedView.Index);
        if (IsFilled(_preset.Get(_preset.Selected))) Select(_views.List[_preset.Selected]);
        UIManager.Instance.ShowToast(Localization.SafeFormat("preset_deleted", name));
        Refresh();
    }

    /// <summary>Writes what the screen has now into the selected arrangement.</summary>
    private void TakeState()
    {
        if (_funcBuildData is { } build) _preset.SetData(_preset.Selected, build());
        _selectedData = _preset.Get(_preset.Selected);
    }

    private void RefreshState()
    {
        E.SetText(_textName, _selectedData.Name);
        E.SetToggle(_toggleNameEdit, false);
        if (_tweenImport.Exists()) _tweenImport.Hide();
        if (_tweenExport.Exists()) _tweenExport.Hide();
        E.SetToggle(_toggleImport, true);
        E.SetToggle(_toggleExport, HasData);
        E.SetToggle(_toggleNew, _preset.List.Count < M.PresetCountMax);
        E.SetToggle(_toggleDelete, _preset.List.Count > 1);
        E.SetToggle(_toggleIncludeName, IsNameIncluded);
    }

    private void RefreshPreview() => Draw(_preset.Get(_preset.Selected).Data);

    private void Draw(string? data)
    {
        if (_preview.Exists()) _preview.Set(_funcBuildPreviewData?.Invoke(data) ?? default);
    }
}
