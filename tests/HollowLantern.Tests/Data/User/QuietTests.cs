using HollowLantern.Tests.Balance;

namespace HollowLantern.Tests.Data.User;

/// <summary>Gains come with every brick, and screens ask after each of them what can be bought.</summary>
public class QuietTests : Operations
{
    [Fact]
    public void GainsAndWhatScreensAskLeaveNoGarbage()
    {
        UserData.Data = new(); // nobody listens
        var status = Bonuses.Of((MasterUpgradeType.AllWeaponLevel, 10), (MasterUpgradeType.MiningTimeLimit, 3600));
        for (var id = 5000; id <= 5006; id++) Game.SetWeaponLevel(id, 1);
        var isAnything = false;
        PlayAndAsk();
        Assert.Equal(0, Garbage.Of(PlayAndAsk));
        Assert.True(isAnything);

        void PlayAndAsk()
        {
            Game.ModifyGold(1);
            Game.ModifySoul(1);
            Game.Mining(status);
            Game.RefreshSurpriseBox(1);
            isAnything |= Game.IsUnlockFieldAssistAvailable() | Game.IsBuyWeaponAssistAvailable(0, status) | Game.IsEnhanceWeaponAssistAvailable(0, status)
                | Game.IsEquipWeaponAssistAvailable(status) | Game.IsSoulAltarAssistAvailable() | Game.IsSoulUpgradeAssistAvailable(0.1, status)
                | Game.IsSoulEnhanceAssistAvailable(0.1, status) | Game.IsModeContentScienceUpgradeAssistAvailable(0.1, status);
            Game.IsRankUpAvailable(2, status);
            Game.IsPrestigeAvailable(out _, out _, status);
            Game.GetUpgradeReferValue(MasterUpgradeReferType.AllCardLevel, status);
        }
    }
}
