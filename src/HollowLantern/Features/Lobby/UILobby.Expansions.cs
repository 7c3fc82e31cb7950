namespace HollowLantern;

// What was finished meanwhile opens wherever the player is; the marks lead him there.
public sealed partial class UILobby
{
    private const double ExpansionPeriod = 60;

    private double _nextExpansions;

    private void OpenExpansions()
    {
        if (_isLobbyProcessReserved || _isLobbyProcessing) return; // A greeting would cover the word of it.
        if (App.Clock.UnscaledTime < _nextExpansions || !Main.IsSystemReady || !PlatformManager.Instance.IsGamePlaying || !IsMainMode || !IsFree) return;
        _nextExpansions = App.Clock.UnscaledTime + ExpansionPeriod;
        var opened = Expansion.All.Where(static expansion => expansion.TryOpen()).Select(static expansion => Localization.Get(expansion.NameKey)).ToArray();
        if (opened.Length > 0) UIManager.Instance.ShowToast(string.Join('\n', [Localization.Get("content_expansion_finished"), .. opened]));
    }
}
