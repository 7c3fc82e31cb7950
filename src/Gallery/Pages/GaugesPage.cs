using System.Globalization;
using Engine;
using HollowLantern;
using QuenAsset;

namespace Gallery.Pages;

/// <summary>One amount on all kinds of gauges, and lanterns that switch each other's surroundings.</summary>
public sealed class GaugesPage : Component
{
    /// <summary>Drops in a full tank, and what a wonder takes.</summary>
    private const int Tank = 1_234_567;
    private const double Wonder = 5e15;

    [Field] private Gauge[] _gauges = [];
    [Field] private ToggleComponent[] _stars = [];
    [Field] private ImageNumberText _count = null!;
    [Field] private LevelingGauge _leveling = null!;
    [Field] private Text _percent = null!;
    [Field] private Slider _oil = null!;

    public static void Build(SceneObject root) => root.Open("Gallery/Gauges");

    public void SetOil(float part)
    {
        E.SetGauge(_gauges, part);
        E.SetText(_percent, part.ToString("P0", CultureInfo.CurrentCulture));
        _count.Value = (int)(part * Tank);
        _leveling.Set(Math.Pow(Wonder, part), Wonder);
        for (var i = 0; i < _stars.Length; i++) E.SetToggle(_stars[i], part * _stars.Length >= i + 0.5f);
    }

    protected override void OnStart() => SetOil(_oil.Value);
}
