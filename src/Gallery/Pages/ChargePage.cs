using Engine;
using HollowLantern;
using QuenAsset;

namespace Gallery.Pages;

/// <summary>
/// The key that is held: what is in the tank runs into a globe. With an empty tank the key looks released, but the hold goes
/// on and finds what drips in; a full globe ends it.
/// </summary>
public sealed class ChargePage : Component
{
    private const float PerSecond = 0.5f, Drip = 0.04f;

    [Field] private ChargeKey _key = null!;
    [Field] private Gauge _globe = null!, _tank = null!;
    [Field] private Text _rank = null!;

    private float _filled, _left = 1f;
    private int _ranks = 1;

    public static void Build(SceneObject root) => root.Open("Gallery/Charge");

    public void Refill() => _left = 1f;

    protected override void OnUpdate()
    {
        var time = App.Clock.UnscaledDelta;
        if (_key.IsHeld)
        {
            var flow = Math.Min(PerSecond * time, _left);
            (_left, _filled) = (_left - flow, _filled + flow);
            _key.ShowFlow(flow > 0f);
        }
        else
        {
            _left = Math.Min(_left + Drip * time, 1f);
        }
        if (_filled >= 1f)
        {
            (_filled, _ranks) = (0f, _ranks + 1);
            _key.Release();
        }
        _rank.Content = $"{_ranks}";
        E.SetGauge(_globe, _filled, 0f, 1f);
        E.SetGauge(_tank, _left, 0f, 1f);
    }
}
