using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>One icon after the other, the better the slower.</summary>
public partial class ElementPanel
{
    /// <summary>The sizes that an icon goes through as it appears.</summary>
    [Field] private FromToCurve _appearance;

    private SafeCoroutine? _animationRoutine;
    private bool _isSkip;

    /// <summary>What appeared last in this showing.</summary>
    public ElementView? Newest { get; private set; }

    public bool IsAnimating => _animationRoutine is { IsWaiting: true };

    /// <summary>Shows the rest as soon as the icon is through that appears now.</summary>
    public void Skip() => _isSkip = true;

    private IEnumerator Reveal()
    {
        MakeRoom();
        yield return null;

        var delays = GlobalResource.Instance?.CommonData.UIFxData.ElementData;
        for (var i = 0; i < _iconInfos.Count; i++)
        {
            Newest = _views.List[i];
            Newest.Info = _iconInfos[i];
            Enter(Newest);
            var delay = delays?.GetDelay(_iconInfos[i].Grade.ToStandard());
            if (!_isSkip && delay > 0f) yield return new WaitForSeconds(delay.Value, isUnscaled: true);
        }
        _animationRoutine = null;
        EndShow();
    }

    /// <summary>A tile may have an animator with ways in of its own: "Show", and others by the name of a grade.</summary>
    private void Enter(ElementView view)
    {
        if (view.Get<Animator>() is not { } animator)
        {
            Grow(view.Transform);
            return;
        }
        var grade = view.Info.Grade.ToStandard().ToSnakeCase();
        animator.Play(Array.Exists(animator.States, state => state.Name == grade) ? grade : "Show");
        animator.Enabled = true;
    }

    private void Grow(Transform view)
    {
        if (_appearance.Duration <= 0f) return;
        Main.StartSafeCoroutine(_appearance.UnscaledRoutine(size =>
        {
            if (view.Exists()) view.LocalScale = new(size, size, 1f);
        }));
    }

    /// <summary>Unseen tiles hold the room of all from the start.</summary>
    private void MakeRoom()
    {
        _views.Begin();
        foreach (var _ in _iconInfos) Place(default);
        _views.End();
    }

    private void StopReveal()
    {
        _animationRoutine?.Stop();
        _animationRoutine = null;
    }
}
