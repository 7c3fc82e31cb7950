namespace HollowLantern;

/// <summary>What the top bar shows of the running game.</summary>
public sealed class LobbyTopGamePanel : GameContentsUI;
