using Engine;

namespace HollowLantern;

/// <summary>A brick that fights: its health and its attack, from the weakest to the strongest of its kind.</summary>
public sealed class BattleBrickView : UIComponent
{
    [Field] private IconLoader? _icon;
    [Field] private LocalizationText? _textHp, _textAtk;

    public void SetIcon(MasterBlockBattle row) => _icon.OrNull()?.Load(new() { Type = MasterElementType.Brick, Id = row.Id });
    public void SetHpInfo((LargeNumber Min, LargeNumber Max) range) => E.SetText(_textHp, Words(range));
    public void SetAtkInfo((LargeNumber Min, LargeNumber Max) range) => E.SetText(_textAtk, Words(range));

    private static string Words((LargeNumber Min, LargeNumber Max) range) => $"{range.Min.Display()} - {range.Max.Display()}";
}
