using Engine;

namespace HollowLantern;

/// <summary>Rewards that are in the air and still to fly. Who holds them when his screen goes must release them, or their counters stay too low.</summary>
internal sealed class HeldRewards
{
    private readonly List<ElementInfo> _infos = [];

    public void Add(IEnumerable<ElementInfo>? infos) => _infos.AddRange(infos ?? []);

    public void Remove(IEnumerable<ElementInfo>? infos)
    {
        foreach (var info in infos ?? []) _infos.Remove(info);
    }

    public void Clear() => _infos.Clear();

    /// <summary>Counts them at once, without a flight.</summary>
    public void Release()
    {
        if (_infos.Count > 0 && UIManager.Instance.Exists()) UIManager.Instance.RemoveAnimatingValue(_infos);
        _infos.Clear();
    }
}
