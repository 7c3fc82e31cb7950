using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>The fields that the battle can move to, and the beasts that live there.</summary>
public sealed partial class FieldPanel : GameContentsUI, IScrollController
{
    private const float Room = 12f;

    /// <summary>A new player sees what he can reach.</summary>
    private const int FirstFields = 3;

    /// <summary>Where the list stood when another mode took the place of the main one.</summary>
    private static Vector2? _scrollPosition;

    [Field] private ScrollPanel _scrollPanel = null!;
    [Field] private FieldView _fieldView = null!;
    [Field] private ToggleComponent? _toggleFieldLock, _toggleDivineBeast, _toggleAssistUnlock, _toggleAssistUnlockAvailable;
    [Field] private DivineBeastInfoPanel? _divineBeastInfoPanel;

    private readonly List<object> _dataList = [];

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = UserData.Data;
    private bool _isInit;

    /// <summary>The beast whose panel is open.</summary>
    private int _selectedId;

    /// <summary>The run has begun anew: the list goes back to its beginning.</summary>
    public static bool IsScrollReset { get; set; }

    private bool HasFields => Game is not null && !Game.Constraints.ContainsKey(MasterGameConstraintType.FixedField);

    public int GetDataCount() => _dataList.Count;
    public object? GetData(int index) => index >= 0 && index < _dataList.Count ? _dataList[index] : null;
    public ScrollComponent? GetTemplate(int index) => _fieldView;

    public void ClearSelection() => SetSelectedId(0, false);

    public void SetSelectedId(int id, bool isImmediately)
    {
        if (_selectedId != id)
        {
            _selectedId = id;
            RefreshData();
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

    public void OnClickMoveCurrent() => MoveTo(GameData?.Field - 1);
    public void OnClickQuickDown() => MoveTo(GameData?.UnlockedField + 1);
    public void OnClickQuickUp() => MoveTo(0);

    /// <summary>Opens every field that gold can pay for.</summary>
    public void OnClickAssistFieldUnlock()
    {
        if (Game is null || Game.UnlockFieldAssist(out var count) != ResultCode.Success || count < 1) return;
        UIManager.Instance.ShowToast(Localization.SafeFormat("field_unlock_assist", count));
        _scrollPanel.Refresh();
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
        if (_isGoldChanged)
        {
            _isGoldChanged = false;
            if (Game is not null) E.SetToggle(_toggleAssistUnlockAvailable, HasFields && Game.IsUnlockFieldAssistAvailable());
        }
        if (!IsScrollReset) return;
        IsScrollReset = false;
        Main.NextFrame(this, () => _scrollPanel.DirectedNormalizedPosition = 1f);
    }

    protected override void Refresh(Game? game)
    {
        Init();
        Listen(false);
        if (GameMode == MasterGameModeType.Main) _scrollPosition = _scrollPanel.Content?.AnchoredPosition;
        base.Refresh(game);
        if (GameData is null)
        {
            _dataList.Clear();
            _scrollPanel.Clear(false);
            return;
        }
        RefreshData();
        RefreshState();
        Listen(true);
        if (GameMode != MasterGameModeType.Main || _scrollPosition is not { } position) return;
        _scrollPosition = null;
        Main.NextFrame(this, () => { if (_scrollPanel.Content is { } content) content.AnchoredPosition = position; });
    }

    private void Init()
    {
        if (_isInit) return;
        _isInit = true;
        _scrollPanel.Controller = this;
        _scrollPanel.OnInitComponent += view =>
        {
            if (view is FieldView field) field.OnSelectDivineBeast += OnSelectDivineBeast;
        };
        ShowOverStage();
    }

    private void MoveTo(int? index)
    {
        if (index is { } at) _scrollPanel.MoveTo(at, false, Room, Room);
    }

    private void OnSelectDivineBeast(FieldView view)
    {
        var id = FieldView.FindDivineBeast(view.Data.Master.Level);
        SetSelectedId(id == _selectedId ? 0 : id, false);
    }

    private void RefreshData()
    {
        _dataList.Clear();
        if (GameData is not null && HasFields)
        {
            var isNew = GameMode == MasterGameModeType.Main && GameData.AchievedRank <= 1;
            foreach (var row in M.Data.FieldList.OrderBy(static row => row.Level))
            {
                if (isNew && row.Level > FirstFields) break;
                var beast = FieldView.FindDivineBeast(row.Level);
                _dataList.Add(new FieldView.ViewData(row, beast == _selectedId && beast != 0));
            }
        }
        _scrollPanel.Refresh();
    }
}
