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

    /// <summary>This transition goes on: no other has begun, and the panel is still there. To be asked after every call to the outside.</summary>
    private bool IsMeant(int transition) => transition == _transition && this.Exists();

    private SafeCoroutine Start(IEnumerator steps)
    {
        var transition = _transition;
        var routine = Surroundings.Host.StartSafeCoroutine(steps);
        if (transition != _transition) routine.Stop(); // Its first step has led to another one.
        else if (routine.IsWaiting) _animationRoutine = routine;
        return routine;
    }

    private IEnumerator ShowRoutineInternal() => Steps(_showAnimation, ShowRoutine, OnPostShow);
    private IEnumerator HideRoutineInternal() => Steps(_hideAnimation, HideRoutine, OnPostHide);

    private IEnumerator Steps(AnimationInfo info, Func<IEnumerator> way, Action end)
    {
        var transition = _transition;
        if (!string.IsNullOrEmpty(info.SfxKey)) Surroundings.PlaySound(info.SfxKey);
        info.Pose(this, 0f, info.Duration ?? 0f);
        var steps = way();
        while (this.Exists() && Advance(steps, info)) yield return null;
        if (IsMeant(transition)) end.SafeInvoke();
        if (transition == _transition) InvokeAndClearOnEnd(); // Who waits for a panel that was destroyed is told too.
    }

    /// <summary>A fault on the way leads to its end at once; a panel that never arrives would hold up the whole screen.</summary>
    private bool Advance(IEnumerator steps, AnimationInfo info)
    {
        try { return steps.MoveNext(); }
        catch (Exception e)
        {
            Surroundings.Log.Exception(e);
            info.Pose(this, info.Duration ?? 0f, info.Duration ?? 0f);
            return false;
        }
    }

    private bool OnPreShow()
    {
        var transition = ++_transition;
        if (!Interrupt(transition) || !ChangeState(StateType.Showing, OnShowing)) return false;
        SetActive(true);
        if (!IsMeant(transition)) return false;
        OnBeginShow();
        if (!IsMeant(transition)) return false;
        OnShow(0f);
        return IsMeant(transition);
    }

    private void OnPostShow()
    {
        _animationRoutine = null;
        if (ChangeState(StateType.Shown, OnShown)) OnEndShow();
    }

    private bool OnPreHide()
    {
        var transition = ++_transition;
        if (!Interrupt(transition) || !ChangeState(StateType.Hiding, OnHiding)) return false;
        OnBeginHide();
        if (!IsMeant(transition)) return false;
        OnHide(0f);
        return IsMeant(transition);
    }

    private void OnPostHide()
    {
        var transition = _transition;
        _animationRoutine = null;
        if (_inactiveAfterHide) SetActive(false);
        if (IsMeant(transition) && ChangeState(StateType.Hidden, OnHidden)) OnEndHide();
    }

    private bool Interrupt(int transition)
    {
        InvokeAndClearOnEnd();
        if (!IsMeant(transition)) return false;
        _animationRoutine?.Stop();
        _animationRoutine = null;
        return true;
    }

    /// <summary>Tells the new state, and no more of it once a listener has led the panel elsewhere.</summary>
    private bool ChangeState(StateType state, Action? told)
    {
        var transition = _transition;
        _state = state;
        foreach (var listener in Delegate.EnumerateInvocationList(told))
        {
            listener.SafeInvoke();
            if (!IsMeant(transition)) return false;
        }
        foreach (var listener in Delegate.EnumerateInvocationList(OnStateChanged))
        {
            listener.SafeInvoke(state);
            if (!IsMeant(transition)) return false;
        }
        return true;
    }

    private void InvokeAndClearOnEnd()
    {
        var onEnd = _onEnd;
        _onEnd = null;
        onEnd.SafeInvoke();
    }
}
