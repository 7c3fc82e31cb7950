using Engine;

namespace HollowLantern;

/// <summary>A brick that fights: its health and its attack, from the weakest to the strongest of its kind or as they are now.</summary>
public sealed class BattleBrickView : UIComponent
{
    public enum StateType { Idle = 0, Attack = 1, Die = 2 }

    [Field] private Animator? _animator;
    [Field] private IconLoader? _icon;
    [Field] private LocalizationText? _textHp, _textAtk;
    [Field] private Gauge? _gaugeHp;

    /// <summary>In the moment in which its blow lands.</summary>
    public event Action? OnAttack;

    public StateType State { get; private set; }
    public LargeNumber HpMax { get; private set; }
    public LargeNumber Hp { get; private set; }

    public void SetIcon(MasterBlockBattle row) => _icon.OrNull()?.Load(new() { Type = MasterElementType.Brick, Id = row.Id });
    public void SetHpInfo((LargeNumber Min, LargeNumber Max) range) => E.SetText(_textHp, Words(range));
    public void SetAtkInfo((LargeNumber Min, LargeNumber Max) range) => E.SetText(_textAtk, Words(range));

    public void SetAnimation(StateType state)
    {
        State = state;
        if (_animator.Exists()) _animator.Play(state.ToString().ToLowerInvariant());
    }

    public void SetHpMax(LargeNumber value) => HpMax = value;

    public void SetHp(LargeNumber value)
    {
        Hp = value;
        E.SetText(_textHp, value.Display());
        E.SetGauge(_gaugeHp, HpMax > LargeNumber.Zero ? Math.Clamp((value / HpMax).ToFloat(), 0f, 1f) : 0f);
    }

    public void SetAtk(LargeNumber value) => E.SetText(_textAtk, value.Display());

    /// <summary>Called by its clip.</summary>
    public void OnEventAttack() => OnAttack.SafeInvoke();

    private static string Words((LargeNumber Min, LargeNumber Max) range) => $"{range.Min.Display()} - {range.Max.Display()}";
}
