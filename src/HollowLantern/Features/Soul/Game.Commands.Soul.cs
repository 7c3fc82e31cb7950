namespace HollowLantern;

// Souls, and the upgrades of challenges.
public partial class Game
{
    public ResultCode ActivateSoulAltar(int level) => Refreshed(_gameData.ActivateSoulAltar(level));
    public bool IsSoulAltarAssistAvailable() => _gameData.IsSoulAltarAssistAvailable();
    public ResultCode SoulAltarAssist(out int count) => Refreshed(_gameData.SoulAltarAssist(out count));

    public ResultCode SoulUpgrade(MasterSoulUpgradeType type, int id, int upgradeCount) =>
        Refreshed(_gameData.SoulUpgrade(type, id, _upgradeStatus, upgradeCount));
    public bool IsSoulUpgradeAssistAvailable(double ratio) => _gameData.IsSoulUpgradeAssistAvailable(ratio, _upgradeStatus);
    public ResultCode SoulUpgradeAssist(double ratio, out int count) => Refreshed(_gameData.SoulUpgradeAssist(ratio, _upgradeStatus, out count));

    public ResultCode SoulEnhance(MasterSoulUpgradeType type, int id, int upgradeCount) =>
        Refreshed(_gameData.SoulEnhance(type, id, _upgradeStatus, upgradeCount));
    public bool IsSoulEnhanceAssistAvailable(double ratio) => _gameData.IsSoulEnhanceAssistAvailable(ratio, _upgradeStatus);
    public ResultCode SoulEnhanceAssist(double ratio, out int count) => Refreshed(_gameData.SoulEnhanceAssist(ratio, _upgradeStatus, out count));

    public ResultCode ModeContentScienceProductionUpgrade(MasterElementType type, int upgradeCount) =>
        Refreshed(_gameData.ModeContentSciencePointProductionUpgrade(type, _upgradeStatus, upgradeCount));
    public ResultCode ModeContentScienceUpgrade(int id, int upgradeCount) =>
        Refreshed(_gameData.ModeContentScienceUpgrade(id, _upgradeStatus, upgradeCount));
    public bool IsModeContentScienceUpgradeAssistAvailable(double ratio) => _gameData.IsModeContentScienceUpgradeAssistAvailable(ratio, _upgradeStatus);
    public ResultCode ModeContentScienceUpgradeAssist(double ratio, out int count) =>
        Refreshed(_gameData.ModeContentScienceUpgradeAssist(ratio, _upgradeStatus, out count));

    public ResultCode ModeContentDimensionUpgrade(int id, int upgradeCount) =>
        Refreshed(_gameData.ModeContentDimensionUpgrade(id, _upgradeStatus, upgradeCount));
    public bool IsModeContentDimensionUpgradeAssistAvailable(double ratio) => _gameData.IsModeContentDimensionUpgradeAssistAvailable(ratio, _upgradeStatus);
    public ResultCode ModeContentDimensionUpgradeAssist(double ratio, out int count) =>
        Refreshed(_gameData.ModeContentDimensionUpgradeAssist(ratio, _upgradeStatus, out count));
}
