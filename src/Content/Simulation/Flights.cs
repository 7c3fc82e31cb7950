using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>The flights of all bullets, as their templates say.</summary>
internal sealed class Flights : IDisposable
{
    private readonly Application _app;
    private readonly Dictionary<string, Flight> _known = [];

    /// <param name="content">The folder of the built content.</param>
    public Flights(string content)
    {
        _app = new(new ApplicationOptions { DataFolder = Path.GetTempPath(), ContentFolder = content });
        _app.Types.AddAssembly(typeof(Point).Assembly);
        _app.Types.AddAssembly(typeof(GameBullet).Assembly);
        _app.Layers.Set(Main.Layers);
    }

    public Flight Of(string id) => _known.TryGetValue(id, out var flight) ? flight : _known[id] = Read(id);

    private Flight Read(string id)
    {
        var bullet = _app.Resources.Load<Template>("Game/Bullet/Prefab/" + id)!.Root.Get<GameBullet>()!;
        // What gets faster is as fast as after half a second.
        var speed = (bullet.Spd + bullet.Accel * 0.5f) * 0.01f;
        return new(bullet.Type == GameBulletType.Point, Math.Max(bullet.Range.X, bullet.Range.Y) * 0.005f, speed, speed * bullet.LifeTime, bullet.BounceOnFieldEdge,
            [.. Ignored(bullet)]);
    }

    private static IEnumerable<MasterUpgradeType> Ignored(GameBullet bullet)
    {
        if (bullet.IgnoreSpeedBonus) yield return MasterUpgradeType.BulletSpd;
        if (bullet.IgnoreDurationBonus) yield return MasterUpgradeType.BulletDuration;
        if (bullet.IgnoreSizeBonus) yield return MasterUpgradeType.BulletSize;
    }

    public void Dispose() => _app.Dispose();
}
