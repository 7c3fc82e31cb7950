using System.Collections;
using Engine;

namespace QuenAsset;

// How a panel gets from one state to the next, and the hooks for its subclasses on the way.
public partial class UIPanel
{
    protected override void OnCreate()
    {
        _showAnimation.OnAwake();
        _hideAnimation.OnAwake();
    }

    protected virtual void OnBeginShow() => IsInteractable = false;

    /// <summary>Every step of the way in, with the part of it that is done.</summary>
    protected virtual void OnShow(float ratio) { }

    protected virtual void OnEndShow() => IsInteractable = true;
    protected virtual void OnBeginHide() => IsInteractable = false;

    /// <summary>Every step of the way out, with the part of it that is done.</summary>
    protected virtual void OnHide(float ratio) { }

    protected virtual void OnEndHide() => IsInteractable = true;

    protected virtual void SetActive(bool enable)
    {
        if (this.Exists()) Object.SetActive(enable);
    }

    private SafeCoroutine Start(IEnumerator steps)
    {
        var transition = _transition;
        var routine = Surroundings.Host.StartSafeCoroutine(steps);
        if (transition != _transition) routine.Stop(); // Its first step has led to another one.
        else if (routine.IsWaiting) _animationRoutine = routine;
        return routine;
    }

    private IEnumerator ShowRoutineInternal()
    {
        var transition = _transition;
        Begin(_showAnimation);
        var steps = ShowRoutine();
        while (steps.MoveNext()) yield return null;
        if (transition != _transition) yield break;
        OnPostShow();
        if (transition == _transition) InvokeAndClearOnEnd();
    }

    private IEnumerator HideRoutineInternal()
    {
        var transition = _transition;
        Begin(_hideAnimation);
        var steps = HideRoutine();
        while (steps.MoveNext()) yield return null;
        if (transition != _transition) yield break;
        OnPostHide();
        if (transition == _transition) InvokeAndClearOnEnd();
    }

    private void Begin(AnimationInfo info)
    {
        if (!string.IsNullOrEmpty(info.SfxKey)) Surroundings.PlaySound(info.SfxKey);
        info.Pose(this, 0f, info.Duration ?? 0f);
    }

    private void OnPreShow()
    {
        Interrupt();
        ChangeState(StateType.Showing, OnShowing);
        SetActive(true);
        OnBeginShow();
        OnShow(0f);
    }

    private void OnPostShow()
    {
        _animationRoutine = null;
        ChangeState(StateType.Shown, OnShown);
        if (_state == StateType.Shown) OnEndShow(); // Unless who heard of it has hidden the panel.
    }

    private void OnPreHide()
    {
        Interrupt();
        ChangeState(StateType.Hiding, OnHiding);
        OnBeginHide();
        OnHide(0f);
    }

    private void OnPostHide()
    {
        _animationRoutine = null;
        if (_inactiveAfterHide) SetActive(false);
        ChangeState(StateType.Hidden, OnHidden);
        OnEndHide();
    }

    private void Interrupt()
    {
        _transition++;
        InvokeAndClearOnEnd();
        _animationRoutine?.Stop();
        _animationRoutine = null;
    }

    private void ChangeState(StateType state, Action? told)
    {
        _state = state;
        told.SafeInvoke();
        OnStateChanged.SafeInvoke(state);
    }

    private void InvokeAndClearOnEnd()
    {
        var onEnd = _onEnd;
        _onEnd = null;
        onEnd.SafeInvoke();
    }
}
