using Engine;

namespace HollowLantern;

/// <summary>The altar as a tower of candles: those of the levels around the one that comes next.</summary>
public sealed class SoulTowerView : GameContentsUI
{
    /// <summary>From the bottom up.</summary>
    [Field] private List<ToggleGroupComponent> _candles = [];

    private UserData? _save;

    protected override void Refresh(Game? game)
    {
        if (_save is not null) _save.OnSoulAltarChanged -= OnSoulAltarChanged;
        _save = null;
        base.Refresh(game);
        if (GameData is null) return;
        _save = UserData.Data;
        _save.OnSoulAltarChanged += OnSoulAltarChanged;
        Show();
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
