using Engine;

namespace HollowLantern;

/// <summary>A weapon that fights in a duel: how soon it fires again, and what it has dealt so far.</summary>
public sealed class DuelWeaponView : UIComponent
{
    [Field] private SceneObject _body = null!;
    [Field] private ElementView _element = null!;
    [Field] private Gauge? _gaugeCooldown;
    [Field] private LocalizationText? _textDeal;

    private int _id = -1;
    private LargeNumber _deal = -1.0;

    public void Show(ChallengeLagrangeGame game, int slot)
    {
        var weapon = game.GetWeapon(slot);
        var id = weapon?.Id ?? 0;
        if (id != _id)
        {
            _id = id;
            _body.SetActive(id > 0);
            if (id > 0) _element.Info = new() { Type = MasterElementType.Weapon, Id = id };
        }
        if (weapon is null) return;
        E.SetGauge(_gaugeCooldown, weapon.CooldownTimer, 0f, weapon.Cooldown);
        var deal = game.DealOf(id);
        if (deal == _deal) return;
        _deal = deal;
        E.SetText(_textDeal, deal.Display());
    }
}
