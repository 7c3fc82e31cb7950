using Engine;

namespace HollowLantern;

/// <summary>A surprise box. It glides to its place, and goes by itself once it is gone from the save.</summary>
public sealed class SurpriseView : UIPanel, IPoolable
{
    /// <summary>The part of the way that it makes in a second.</summary>
    [Field] private float _lerp = 1f;
    [Field] private ToggleComponent? _toggleRewardBox, _toggleBuff, _toggleGoldBuff, _togglePowerBuff, _toggleDamageBuff, _toggleAutoTapBuff;
    [Field] private LocalizationText? _textTime;

    private bool _isOn;

    public event Action<SurpriseView>? OnSelect;

    public UserData.SurpriseBoxData Data { get; private set; }

    /// <summary>The save still has the box.</summary>
    [NotField] public bool IsValid { get; set; }

    /// <summary>How high it belongs.</summary>
    [NotField] public float Position { get; set; }

    public bool IsUsing { get; private set; }

    public void Set(UserData.SurpriseBoxData data, float? position = null)
    {
        Data = data;
        if (position is { } y)
        {
            Position = y;
            Rect!.AnchoredPosition = Rect.AnchoredPosition with { Y = y };
        }
        var isRunning = data is { BoxType: MasterSurpriseBoxType.Buff, IsActive: true };
        var kind = isRunning ? (MasterUpgradeType)data.type : MasterUpgradeType.None;
        E.SetToggle(_toggleRewardBox, data.BoxType == MasterSurpriseBoxType.Reward);
        E.SetToggle(_toggleBuff, isRunning);
        E.SetToggle(_toggleGoldBuff, kind == MasterUpgradeType.Gold);
        E.SetToggle(_togglePowerBuff, kind == MasterUpgradeType.Power);
        E.SetToggle(_toggleDamageBuff, kind == MasterUpgradeType.AllWeaponDmg);
        E.SetToggle(_toggleAutoTapBuff, kind == MasterUpgradeType.AutoTap);
        ShowTime();
        _isOn = IsUsing = true;
        Show();
    }

    public void OnClickButton()
    {
        if (IsValid) OnSelect.SafeInvoke(this);
    }

    protected override void OnEnable() => UIManager.Instance.OnTimeSeconds += ShowTime;
    protected override void OnDisable() => UIManager.Instance.OnTimeSeconds -= ShowTime;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (IsValid)
        {
            var at = Rect!.AnchoredPosition;
            // After a frame that stalled it stands there, and doesn't shoot past.
            if (at.Y != Position) Rect.AnchoredPosition = at with { Y = at.Y + (Position - at.Y) * Math.Min(_lerp * App.Clock.UnscaledDelta, 1f) };
        }
        else if (_isOn)
        {
            E.SetText(_textTime, "");
            _isOn = false;
            Hide(() => IsUsing = false);
        }
    }

    private void ShowTime() =>
        E.SetText(_textTime, Data is { BoxType: MasterSurpriseBoxType.Buff, IsActive: true, RemainTimeSeconds: > 0 } ? $"{Data.RemainTimeSeconds}" : "");
}
