using Engine;

namespace HollowLantern;

/// <summary>The fields that the battle can move to, and the beasts that live there.</summary>
public sealed partial class FieldPanel : UpgradeListPanel
{
    /// <summary>A new player sees what he can reach.</summary>
    private const int FirstFields = 3;

    [Field] private FieldView _fieldView = null!;
    [Field] private ToggleComponent? _toggleFieldLock, _toggleDivineBeast, _toggleAssistUnlock, _toggleAssistUnlockAvailable;
    [Field] private DivineBeastInfoPanel? _divineBeastInfoPanel;

    /// <summary>In the place of the list, where a trial allows one field only.</summary>
    [Field] private LocalizationText? _textOnlyField;

    /// <summary>The beast whose panel is open.</summary>
    private int _selectedId;

    /// <summary>The run has begun anew: the list goes back to its beginning.</summary>
    public static bool IsScrollReset { get; set; }

    protected override int NextIndex => GameData!.UnlockedField + 1;
    protected override bool KeepsPlace => true;
    private bool HasFields => Game is not null && !Game.Constraints.ContainsKey(MasterGameConstraintType.FixedField);

    public override ScrollComponent? GetTemplate(int index) => _fieldView;

    /// <returns>False when nothing was chosen.</returns>
    public bool ClearSelection()
    {
        if (_selectedId == 0) return false;
        SetSelectedId(0, false);
        return true;
    }

    public void SetSelectedId(int id, bool isImmediately)
    {
        if (_selectedId != id)
        {
            _selectedId = id;
            RefreshList();
        }
        if (!_divineBeastInfoPanel.Exists()) return;
        if (id != 0) _divineBeastInfoPanel.Set(UserData.Data.GetDivineBeastData(id));
        _divineBeastInfoPanel.Set(id != 0, isImmediately);
    }

    public void OnClickLock()
    {
        UserData.Data.SetNumberState(UserState.UI_Field_Locked, UserData.Data.GetNumberStateValue(UserState.UI_Field_Locked) < 1 ? 1 : 0);
        RefreshState();
    }

    public void OnClickMoveCurrent()
    {
        if (GameData is not null) MoveTo(GameData.Field - 1);
    }

    /// <summary>Opens every field that gold can pay for.</summary>
    public void OnClickAssistFieldUnlock()
    {
        if (Game is null || Game.UnlockFieldAssist(out var count) != ResultCode.Success || count < 1) return;
        UIManager.Instance.ShowToast(Localization.SafeFormat("field_unlock_assist", count));
        ScrollPanel.Refresh();
        OnClickQuickDown();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetSelectedId(0, true);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        SetSelectedId(0, true);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!IsScrollReset) return;
        IsScrollReset = false;
        GoToBeginning();
    }

    protected override void Init()
    {
        ScrollPanel.OnInitComponent += view => ((FieldView)view).OnSelectDivineBeast += OnSelectDivineBeast;
        ShowOverStage();
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is not null) RefreshState();
        var only = 0;
        var isOnly = game?.Constraints.TryGetValue(MasterGameConstraintType.FixedField, out only) == true;
        E.SetActive(_textOnlyField.OrNull()?.Object, isOnly);
        if (isOnly) E.SetText(_textOnlyField, Localization.GetGameConstraintDesc(static _ => MasterGameConstraintType.FixedField, 1, _ => only, null));
    }

    protected override void Fill(Game game, List<object> items)
    {
        if (!HasFields) return;
        var isNew = GameMode == MasterGameModeType.Main && game.GameData.AchievedRank <= 1;
        foreach (var row in M.Data.FieldList.OrderBy(static row => row.Level))
        {
            if (isNew && row.Level > FirstFields) break;
            var beast = FieldView.FindDivineBeast(row.Level);
            items.Add(new FieldView.ViewData(row, beast == _selectedId && beast != 0));
        }
    }

    private void OnSelectDivineBeast(FieldView view)
    {
        if (App.Pointer.IsDoubleClick) return;
        var id = FieldView.FindDivineBeast(view.Data.Master.Level);
        SetSelectedId(id == _selectedId ? 0 : id, false);
    }
}
