using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>A list of things won. When it goes, they fly to their counters, all of them, seen or not.</summary>
public class NormalRewardPanel : RewardPanel
{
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
        if (rewards is null) yield break;
        if (isAnimatingValueAdded) _held.Add(rewards);

        yield return Come();
        _elementPanel.SetElements(rewards);
        while (_elementPanel.IsAnimating)
        {
            yield return null;
            if (!TakeNext()) continue;
            _elementPanel.Skip();
            break;
        }
        if (!IsSkip && _message.Exists()) _message.Show();
        yield return WaitForNext();
        yield return Go(_message);
    }

    protected override void OnBeginHide()
    {
        base.OnBeginHide();
        if (!_isClosed)
        {
            _held.Clear();
            _elementPanel.PlayCurrencyAnimation(_isAnimatingValueAdded);
        }
        _isClosed = true;
    }

    protected override void OnDestroy() => _held.Release();
}
