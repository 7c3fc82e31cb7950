using Engine;
using MasterData;

namespace HollowLantern;

/// <summary>Waits until the running game has come so far, or gives it something.</summary>
public sealed class TutorialGameStateStep : TutorialStep
{
    public enum EventType
    {
        None = 0,

        /// <summary>The game has started.</summary>
        Active = 1,
        Field = 10,
        RankUpAvailable = 20,

        /// <summary>The player has gold.</summary>
        Gold = 30,

        /// <summary>Two blows break a brick of the next field.</summary>
        FieldOutgrown = 40,

        /// <summary>A weapon stands in a slot.</summary>
        WeaponEquipped = 50,

        /// <summary>A weapon was made stronger.</summary>
        WeaponEnhanced = 60,

        /// <summary>The player has the heirloom that fires without weapons.</summary>
        ClockworkHand = 70,

        /// <summary>Fills the player's hand.</summary>
        Command_RefillBullet = 100,
    }

    [Field] private EventType _event;
    [Field] private string _value = "";

    private GenericValue _genericValue = GenericValue.Empty;

    public override void Activate(int tutorialId)
    {
        base.Activate(tutorialId);
        _genericValue = new(_value);
        if (_event == EventType.Command_RefillBullet && GameManager.Instance.GameData is UserData.GameData data) data.ModifyBullet(M.Data.DefaultValues.BulletMax);
    }

    public override bool IsDone() => base.IsDone() && _event switch
    {
        EventType.Active => GameManager.Instance.IsActive,
        EventType.Field => GameManager.Instance.GameData is { } data && data.Field == _genericValue.IntValue,
        EventType.RankUpAvailable => GameManager.Instance is { GameData: { } data, Game: { } game } && data.IsRankUpAvailable(data.Rank + 1, game.UpgradeStatus) == ResultCode.Success,
        EventType.Gold => GameManager.Instance.GameData is { } data && data.Gold > LargeNumber.Zero,
        EventType.FieldOutgrown => GameManager.Instance is { GameData: { } data, Game: { } game } && M.TryGetBlockByField(data.Field + 1, out var next)
            && data.GetAllWeaponPower(game.UpgradeStatus) * 2.0 >= game.UpgradeStatus.HpOf(next),
        EventType.WeaponEquipped => GameManager.Instance.GameData is { } data && data.WeaponSlots.Any(static slot => slot.Id > 0),
        EventType.WeaponEnhanced => GameManager.Instance.GameData is { } data && data.Weapons.Values.Any(static weapon => weapon.Level >= 2),
        EventType.ClockworkHand => UserData.Data.EpicUpgrades.Any(static heirloom => heirloom.Value.Level > 0 && M.Data.GetUpgrade(heirloom.Key).TypeList(0) == MasterUpgradeType.AutoTap),
        EventType.Command_RefillBullet => true,
        _ => false,
    };
}
