using Engine;

namespace HollowLantern;

/// <summary>A revelation on the map, with its level.</summary>
public sealed class OracleRevelationIconView : TreeNodeView
{
    [Field] private ToggleComponent? _toggleLevel, _toggleMax;
    [Field] private Gauge? _gaugeLevel;
    [Field] private LocalizationText? _textLevel;

    private (int Level, int Cap) _shown = (-1, 0);

    /// <param name="level">How far it has grown.</param>
    /// <param name="maxLevel">Negative for what is revealed all at once.</param>
    public void SetLevel(int level, int maxLevel)
    {
        if (_shown == (level, maxLevel)) return;
        _shown = (level, maxLevel);
        E.SetToggle(_toggleLevel, maxLevel > 0);
        E.SetToggle(_toggleMax, level > 0 && level >= maxLevel);
        if (_gaugeLevel.Exists()) _gaugeLevel.Value = maxLevel < 1 ? 0f : (float)level / maxLevel;
        E.SetText(_textLevel, $"{level}/{maxLevel}");
    }
}
