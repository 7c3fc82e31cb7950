namespace HollowLantern;

// Meditation and enlightenment. A run that is over tells it by itself.
public partial class Game
{
    public ResultCode MeditationUpgrade(int id) => _gameData.MeditationUpgrade(UserData.Data, id, _upgradeStatus);
    public ResultCode ModifyMeditationCost(int amount) => _gameData.ModifyMeditationCost(amount);
    public ResultCode SetMeditationAuto(bool isEnabled) => _gameData.SetMeditationAuto(isEnabled);
    public ResultCode ActiveMeditation() => _gameData.ActiveMeditation();

    public ResultCode EnlightenSoulTrainingUpgrade() => _gameData.EnlightenSoulTrainingUpgrade();
    public ResultCode EnlightenMindTrainingUpgrade() => _gameData.EnlightenMindTrainingUpgrade();
    public ResultCode EnlightenTruthTrainingUpgrade() => _gameData.EnlightenTruthTrainingUpgrade(UserData.Data);
    public ResultCode CanEnlightenLevelUp() => _gameData.CanEnlightenLevelUp(UserData.Data);
    public ResultCode EnlightenLevelUp() => Refreshed(_gameData.EnlightenLevelUp(UserData.Data));
}
