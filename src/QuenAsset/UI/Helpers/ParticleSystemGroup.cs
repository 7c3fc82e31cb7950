using System.Collections;
using Engine;

namespace QuenAsset;

/// <summary>The particle systems on its object and below, as one. Those that come later do not belong to it.</summary>
public sealed class ParticleSystemGroup : Component, IEnumerable<ParticleSystem>
{
    private readonly List<ParticleSystem> _particles = [];
    private bool _isInit;

    public ParticleSystem this[int index] => Elements[index];

    /// <summary>The first one.</summary>
    public ParticleSystem? Root => Elements is [var root, ..] ? root : null;

    public IReadOnlyList<ParticleSystem> Elements
    {
        get
        {
            if (!_isInit) Object.GetAllShownBelow(_particles);
            _isInit = true;
            return _particles;
        }
    }

    /// <summary>Lets all of them make particles, or none.</summary>
    public void SetEmission(bool isEnabled)
    {
        foreach (var particle in Elements) particle.IsEmitting = isEnabled;
    }

    public IEnumerator<ParticleSystem> GetEnumerator() => Elements.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
