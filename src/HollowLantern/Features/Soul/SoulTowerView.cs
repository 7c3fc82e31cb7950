using Engine;

namespace HollowLantern;

/// <summary>The altar as a tower of candles: those of the levels around the one that comes next.</summary>
public sealed class SoulTowerView : GameContentsUI
{
    /// <summary>From the bottom up.</summary>
    [Field] private List<ToggleGroupComponent> _candles = [];

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is null) return;
        Show();
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnSoulAltarChanged -= OnSoulAltarChanged;
        if (isOn) save.OnSoulAltarChanged += OnSoulAltarChanged;
    }

    private void OnSoulAltarChanged(UserData.IReadOnlyGameData data)
    {
        if (data == GameData) Show();
    }

    private void Show()
    {
        var level = GameData!.SoulAltarLevel;
        // A full tower makes room: its upper half becomes the lower one of the next.
        var half = Math.Max(_candles.Count / 2, 1);
        var first = Math.Max(level / half - 1, 0) * half;
        for (var i = 0; i < _candles.Count; i++)
            _candles[i].Value = first + i < level ? "lit" : first + i == level ? "next" : "dark";
    }
}
