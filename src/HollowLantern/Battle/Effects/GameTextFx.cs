using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>A mark over the battle: damage dealt, gold earned.</summary>
public sealed class GameTextFx : Component, IPoolable
{
    [Field] private FloatingTextMeshFx? _textFx;

    /// <summary>What sparkles around it.</summary>
    [Field] private SceneObject? _fx;

    public bool IsUsing => _textFx.Exists() && _textFx.IsUsing;

    /// <summary>Counts the marks that it has been.</summary>
    public long Number { get; set; }

    /// <summary>How great the hit was that it tells: 0 usual, 1 critical, 2 super critical.</summary>
    public int Grade { get; set; }

    public bool IsMakingWay => _textFx.Exists() && _textFx.IsMakingWay;

    /// <summary>Fades at once, for others.</summary>
    public void MakeWay()
    {
        if (_textFx.Exists()) _textFx.MakeWay();
    }

    public void Play(Vector2 position, float z, ReadOnlySpan<char> value, bool playFx)
    {
        if (_textFx.Exists()) _textFx.Play(position, z, value);
        Show(playFx);
    }

    public void Play(Vector2 position, float z, ReadOnlySpan<char> value, Color color, bool playFx)
    {
        if (_textFx.Exists()) _textFx.Play(position, z, value, color);
        Show(playFx);
    }

    /// <summary>Says what its template says.</summary>
    public void Play(Vector2 position, float z, bool playFx)
    {
        if (_textFx.Exists()) _textFx.Play(position, z);
        Show(playFx);
    }

    public void Stop()
    {
        if (_textFx.Exists()) _textFx.Stop();
        SetFx(false);
    }

    private void Show(bool playFx)
    {
        SetFx(playFx);
        Object.SetActive(true); // The floating part may be an object below this one.
    }

    private void SetFx(bool isOn)
    {
        if (_fx.Exists()) _fx.SetActive(isOn);
    }
}
