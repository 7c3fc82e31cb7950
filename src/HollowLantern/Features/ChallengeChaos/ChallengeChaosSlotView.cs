using Engine;

namespace HollowLantern;

/// <summary>A beast of the deck on its pedestal, or a free place.</summary>
public sealed class ChallengeChaosSlotView : UIComponent
{
    [Field] private int _index;
    [Field] private BeastPicture _picture = null!;
    [Field] private LocalizationText? _textLevel;
    [Field] private ToggleComponent? _toggleEmpty;

    public event Action<ChallengeChaosSlotView>? OnSelect;

    public int Id => UserData.Data.ChallengeChaos.DivineBeasts._SafeGet(_index);
    public LargeNumber Hp { get; private set; }
    public LargeNumber Atk { get; private set; }

    public void OnClickButton() => OnSelect.SafeInvoke(this);

    internal void Set(Game game)
    {
        (Hp, Atk) = (LargeNumber.Zero, LargeNumber.Zero);
        var beast = UserData.Data.GetDivineBeastData(Id);
        var isEmpty = Id == 0 || !beast.IsHave;
        E.SetToggle(_toggleEmpty, isEmpty);
        if (isEmpty) return;
        _picture.Show(Id);
        E.SetTextKey(_textLevel, "lv", beast.Level);
        Expression.DivineBeastBattleHp(Id, beast.Level, game.UpgradeStatus, out var hp);
        Expression.DivineBeastBattleAtk(Id, beast.Level, game.UpgradeStatus, out var atk);
        (Hp, Atk) = (hp, atk);
    }
}
