namespace Engine;

/// <summary>
/// Marks what is only clicked away, as a reward, a bubble or the ground beside popups. A quick finger clicks away one after
/// the other, but nothing that has come since its last click.
/// </summary>
public sealed class Interlude : Component
{
    /// <summary>Takes every click, as a reward does: it goes on behind it with the same key or with the next row of the list.</summary>
    [Field] private bool _isBetweenRows;

    internal bool IsBetweenRows => _isBetweenRows;

    /// <summary>The frame in which it came.</summary>
    internal long Since { get; private set; }

    /// <summary>A click on it would take something new away.</summary>
    public void Renew() => Since = App.Clock.Frame;

    protected override void OnEnable() => Renew();
}
