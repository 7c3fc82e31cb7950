using Engine;

namespace HollowLantern;

/// <summary>A weapon in the list: what it is and how strong, and the key that buys it or makes it stronger.</summary>
public sealed partial class WeaponView : ScrollComponent<WeaponView.ViewData>, IUpgradeRow
{
    public readonly record struct ViewData(MasterWeapon Master, bool IsSelected);

    public enum StateType
    {
        None = 0,

        /// <summary>Beyond the next one that the player ever reached.</summary>
        Hidden = 1,

        /// <summary>Known from another run, and not yet to be had in this one.</summary>
        Revealed = 2,

        /// <summary>For sale, but too dear.</summary>
        Locked = 3,
        Unlockable = 4,

        /// <summary>Owned; the next levels are too dear.</summary>
        Unlocked = 5,
        Enhanceable = 6,
        MaxEnhanced = 7,
    }

    private static readonly string[] _stateNames = [.. Enum.GetValues<StateType>().Select(static state => state.ToSnakeCase())];

    [Field] private IconLoader?[] _icons = [];
    [Field] private LocalizationText? _textName, _textPower, _textEnhance;
    [Field] private Gauge? _gaugeEnhance;
    [Field] private ToggleGroupComponent? _toggleState;
    [Field] private ToggleComponent? _toggleButtons, _toggleEquipped, _toggleSelected;

    /// <summary>On while the weapon is owned and idle though a slot is free.</summary>
    [Field] private ToggleComponent? _toggleCalling;

    /// <summary>Where a tutorial points: the next weapon once it can be paid, and the first one while it can be made stronger.</summary>
    [Field] private SceneObject? _buyMark, _enhanceMark;

    private StateType _state;
    private Func<string>? _nameWords;
    private int _level;

    public event Action<WeaponView>? OnBuy, OnEnhance, OnSelect;

    public bool HasRow => Data.Master.ByteBuffer is not null;

    public StateType State
    {
        get => _state;
        private set
        {
            if (value == _state) return;
            _state = value;
            E.SetToggle(_toggleState, _stateNames[(int)value]);
            RefreshMarks();
        }
    }

    public override void SetActive(bool isEnabled) => base.SetActive(isEnabled && HasRow);

    public void OnClickButton()
    {
        if (GetAbove<UpgradeListPanel>()?.TakesClick() != false) OnSelect?.Invoke(this);
    }

    public void OnClickDetailButton()
    {
        if (!HasRow || GameManager.Instance.GameData is not { } data) return;
        var (id, level) = (Data.Master.Id, data.GetWeaponData(Data.Master.Id).Level);
        UIManager.Instance.OpenUI<UIDetail>(ui => ui?.SetWeapon(GameManager.Instance.GameMode, id, level));
    }

    public override void Refresh()
    {
        if (!HasRow) return;
        if (GameManager.Instance is not { GameData: { } data, Game: { } game })
        {
            State = StateType.Hidden;
            return;
        }
        var (row, status) = (Data.Master, game.UpgradeStatus);
        _level = data.GetWeaponData(row.Id).Level;
        E.LoadIcon(_icons, new ElementId { Type = MasterElementType.Weapon, Id = row.Id, Level = _level });
        E.SetToggle(_toggleButtons, !game.UILayout.NoWeaponBuyAndEnhance);
        E.SetToggle(_toggleEquipped, data.IsEquippedWeapon(row.Id, out _));
        E.SetToggle(_toggleSelected, Data.IsSelected);
        E.SetToggle(_toggleCalling, _level > 0 && !Data.IsSelected && !data.IsEquippedWeapon(row.Id, out _) && data.IsEquippedWeapon(0, out _));
        if (!M.Data.WeaponMap.ContainsKey(row.Id))
        {
            E.SetText(_textName, $"{row.Id}");
            State = StateType.Hidden;
            return;
        }
        E.SetLocalizeFunction(_textName, _nameWords ??= () => Localization.GetWeaponName(Data.Master.Name, _level));
        Expression.WeaponPower(row.Id, _level, status, out var power);
        E.SetText(_textPower, power.Display());
        ShowProgress(status.Get(MasterUpgradeType.AllWeaponLevel, 0));
        RefreshState(data, game);
        RefreshMarks(); // The row may have been another weapon's.
    }

    protected override void OnEnable()
    {
        _save = UserData.Data;
        _save.OnUpgradeButtonCountChanged += Refresh;
        _save.OnWeaponChanged += OnWeaponChanged;
    }

    protected override void OnDisable()
    {
        _save.OnUpgradeButtonCountChanged -= Refresh;
        _save.OnWeaponChanged -= OnWeaponChanged;
    }

    private void RefreshMarks()
    {
        E.SetActive(_buyMark, _state == StateType.Unlockable);
        E.SetActive(_enhanceMark, _state == StateType.Enhanceable && Data.Master.UnlockIndex == 0);
    }

    /// <summary>How far it is to the next star, and past the last one to the end.</summary>
    private void ShowProgress(int maxLevel)
    {
        var next = M.Data.WeaponSetting.SafeGetSpecialGradeEnhances(C.GetWeaponSpecialGrade(_level));
        var top = _level <= next ? next : maxLevel;
        E.SetGauge(_gaugeEnhance, _level - 1, 0f, top);
        E.SetText(_textEnhance, $"{_level - 1}/{top}");
    }
}
