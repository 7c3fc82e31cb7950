using System.Numerics;
using Engine;
using QuenAsset;

namespace HollowLantern;

/// <summary>The weapons that the player owns and can buy, and above them the slots that they fire from.</summary>
public sealed partial class WeaponPanel : GameContentsUI, IScrollController
{
    private const float Frontier = 12f, Beside = 20f;

    [Field] private ScrollPanel? _scrollPanel;
    [Field] private WeaponView? _weaponView;
    [Field] private WeaponSlotPanel? _slotPanel;
    [Field] private WeaponInfoPanel? _infoPanel;

    /// <summary>Where the player was in the list of the main game.</summary>
    private static Vector2? _scrollPosition;

    private readonly List<WeaponView.ViewData> _dataList = [];

    /// <summary>The same, boxed once: the list asks whenever it moves.</summary>
    private readonly List<object> _items = [];

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData? _save;
    private bool _isInit, _isRefreshInfoReserved, _isGoldChanged;
    private int _selectedId;

    /// <summary>The run has begun anew, so the list does too.</summary>
    public static bool IsScrollReset { get; set; }

    public int GetDataCount() => _dataList.Count;
    public object GetData(int index) => index >= 0 && index < _items.Count ? _items[index] : default(WeaponView.ViewData);
    public ScrollComponent? GetTemplate(int index) => _weaponView;

    public void ClearSelection() => SetSelectedId(0, false);

    public void SetSelectedId(int id, bool isImmediately)
    {
        _selectedId = id;
        RefreshData();
        if (_slotPanel.Exists()) _slotPanel.Select(id);
        if (_infoPanel.Exists())
        {
            if (id != 0) RefreshInfo();
            _infoPanel.Set(id != 0, isImmediately);
        }
        MainManager.Instance.Invoke_OnSelectWeapon(id);
    }

    /// <summary>To the weapon that is for sale next.</summary>
    public void OnClickQuickDown()
    {
        if (GameData is not null && _scrollPanel.Exists()) _scrollPanel.MoveTo(GameData.UnlockedWeaponIndex + 1, false, Frontier, Frontier);
    }

    public void OnClickQuickUp()
    {
        if (_scrollPanel.Exists()) _scrollPanel.MoveTo(0, false, Frontier, Frontier);
    }

    /// <summary>Reads anew which weapons are listed.</summary>
    public void RefreshData()
    {
        _dataList.Clear();
        _items.Clear();
        if (!_scrollPanel.Exists()) return;
        if (GameData is not null)
        {
            foreach (var row in M.Data.WeaponList)
                if (IsListed(Game!, GameData, row)) _dataList.Add(new(row, row.Id == _selectedId));
            _dataList.Sort(static (a, b) => a.Master.Sort.CompareTo(b.Master.Sort));
            foreach (var data in _dataList) _items.Add(data);
        }
        _scrollPanel.MarkDataUpdated();
    }

    public void RefreshInfo()
    {
        if (_selectedId < 1 || !_infoPanel.Exists()) return;
        var level = GameData?.GetWeaponData(_selectedId).Level ?? 0;
        _infoPanel.Set(new ElementId { Type = MasterElementType.Weapon, Id = _selectedId, Level = level });
    }

    public void RefreshSlots()
    {
        if (_slotPanel.Exists()) _slotPanel.Refresh(Game);
    }

    protected override void OnCreate()
    {
        Init();
        BoxPlace.Take(_infoPanel);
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
        if (Take(ref _isRefreshInfoReserved)) RefreshInfo();
        if (Take(ref _isRefreshAssistStateReserved)) RefreshAssistState();
        if (Take(ref _isRefreshAssistResourceStateReserved)) RefreshAssistResourceState();
        if (!_scrollPanel.Exists()) return;
        if (Take(ref _isGoldChanged))
            foreach (var (_, row) in _scrollPanel.Components) ((WeaponView)row).OnGoldChanged();
        if (!IsScrollReset) return;
        IsScrollReset = false;
        Main.NextFrame(_scrollPanel, () => _scrollPanel.VerticalPosition = 1f);
    }

    protected override void Refresh(Game? game)
    {
        Init();
        Unbind();
        base.Refresh(game);
        RefreshSlots();
        if (GameData is null)
        {
            _dataList.Clear();
            _items.Clear();
            if (_scrollPanel.Exists()) _scrollPanel.Clear(false);
            return;
        }
        RefreshData();
        Bind(game!);
        if (GameMode == MasterGameModeType.Main && _scrollPosition is { } position && _scrollPanel.Exists())
        {
            _scrollPosition = null;
            Main.NextFrame(_scrollPanel, () => _scrollPanel.NormalizedPosition = position);
        }
        RefreshAssistState();
    }

    private static bool Take(ref bool flag)
    {
        var wasSet = flag;
        flag = false;
        return wasSet;
    }

    private void Init()
    {
        if (_isInit) return;
        _isInit = true;
        if (_scrollPanel.Exists())
        {
            _scrollPanel.Controller = this;
            _scrollPanel.OnInitComponent += view => ((WeaponView)view).OnSelect += OnSelectWeapon;
        }
        if (_slotPanel.Exists()) _slotPanel.OnSelect += OnSelectSlot;
    }

    /// <summary>A new player sees three weapons; some modes have fewer, or only those that are owned.</summary>
    internal static bool IsListed(Game game, UserData.IReadOnlyGameData data, MasterWeapon row)
    {
        if (row.IsDefault || game.GameMode == MasterGameModeType.Main && data.AchievedRank <= 1 && row.UnlockIndex > 2) return false;
        if (game.Constraints.TryGetValue(MasterGameConstraintType.LimitedWeapon, out var limit) && limit >= 0 && row.UnlockIndex + 1 > limit) return false;
        return !game.UILayout.HideHaveNotWeapon || data.GetWeaponData(row.Id).IsBrought;
    }
}
