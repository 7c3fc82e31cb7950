using Engine;

namespace HollowLantern;

/// <summary>Opens the odds of one draw.</summary>
public sealed class GachaInfoButton : UIComponent
{
    /// <summary>The running mode, if none is given.</summary>
    [Field] private ToggleValue<MasterGameModeType> _gameMode;
    [Field] private string _gachaId = "";

    public void OnClickButton() => UIGachaInfo.Open(_gameMode.IsEnabled ? _gameMode.Value : GameManager.Instance.GameMode, _gachaId);
}
