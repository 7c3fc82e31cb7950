using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>A list of things won. When it goes, they fly to their counters, all of them, seen or not.</summary>
public partial class NormalRewardPanel : RewardPanel
{
    /// <summary>Up to so many are a small gain: two quick taps, and it is over.</summary>
    private const int Few = 5;

    [Field(IsRequired = true)] private ElementPanel _elementPanel = null!;

    /// <summary>Tells that a tap goes on.</summary>
    [Field] private UIPanel? _message;

    private readonly HeldRewards _held = new();
    private bool _isClosed, _isAnimatingValueAdded;

    public IEnumerator Show(IEnumerable<ElementInfo>? rewards, bool isAnimatingValueAdded)
    {
        _isClosed = IsNext = IsSkip = false;
        _isAnimatingValueAdded = isAnimatingValueAdded;
        if (_message.Exists()) _message.HideImmediately();
        _elementPanel.SetElement(default);
        Follow(true);
        if (rewards is null) yield break;
        if (isAnimatingValueAdded) _held.Add(rewards);
        var listed = Arrange(rewards);
        while (!_elementPanel.MakeCopies(listed.Count)) yield return null;
        _elementPanel.Prepare(listed);

        yield return Come();
        yield return Unfold(listed);
        if (!IsSkip && _message.Exists()) _message.Show();
        yield return WaitForNext();
        yield return Go(_message);
    }

    protected ElementPanel ElementPanel => _elementPanel;

    /// <summary>What stands in the list, in its order.</summary>
    protected virtual IReadOnlyList<ElementInfo> Arrange(IEnumerable<ElementInfo> rewards) => [.. rewards];

    /// <summary>Shows one after the other until all are there.</summary>
    protected virtual IEnumerator Unfold(IReadOnlyList<ElementInfo> rewards)
    {
        _elementPanel.SetElements(rewards);
        if (IsHurried && rewards.Count <= Few) _elementPanel.Skip();
        while (_elementPanel.IsAnimating)
        {
            yield return null;
            if (!TakeNext()) continue;
            _elementPanel.Skip();
            break;
        }
    }

    protected virtual void Fly(bool isAnimatingValueAdded) => _elementPanel.PlayCurrencyAnimation(isAnimatingValueAdded);

    protected override void OnBeginHide()
    {
        base.OnBeginHide();
        if (!_isClosed)
        {
            _held.Clear();
            Fly(_isAnimatingValueAdded);
        }
        _isClosed = true;
    }

    protected override void OnDestroy() => _held.Release();
}
