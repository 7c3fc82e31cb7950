using Engine;

namespace HollowLantern;

/// <summary>
/// Plays between a run and the next one, and closes when its way in is over. The game waits for steps that its animation
/// tells; should it be closed before, it tells the missing ones itself.
/// </summary>
public abstract class UINewRun : UIPopup
{
    [Field] private IconLoader? _iconPrev, _iconPrevFrame, _iconCurrent, _iconCurrentFrame;
    [Field] private LocalizationText? _textRank;
    [Field] private Animator? _animator;

    private int _told;
    private bool _isFinished;

    /// <summary>Where the steps are heard; without it nothing tells them.</summary>
    public AnimationEvent? AnimationEvent => _animator.OrNull()?.Get<AnimationEvent>();

    /// <summary>What the animation tells, in this order.</summary>
    protected abstract string[] Steps { get; }

    protected abstract void OnInvokeEvent(string key);

    /// <summary>Once, when it is over in whatever way.</summary>
    protected virtual void OnFinished() { }

    protected void SetRanks(int before, int now)
    {
        Show(_iconPrev, MasterElementType.RankIcon, before);
        Show(_iconPrevFrame, MasterElementType.RankFrame, before);
        Show(_iconCurrent, MasterElementType.RankIcon, now);
        Show(_iconCurrentFrame, MasterElementType.RankFrame, now);
        C.SetRankNumberName(_textRank, now);

        static void Show(IconLoader? icon, MasterElementType type, int rank)
        {
            if (icon.Exists()) icon.Load(new() { Type = type, Id = rank });
        }
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        if (AnimationEvent is { } steps) steps.OnInvokeEvent += OnStep;
    }

    protected override void OnEndShow()
    {
        base.OnEndShow();
        Close();
    }

    protected override void OnClose()
    {
        if (_animator.Exists()) _animator.Enabled = false; // Or it would tell them once more while the popup fades.
        while (AnimationEvent is { } steps && _told < Steps.Length)
        {
            var step = Steps[_told++];
            EventExtension.SafeInvoke(() => steps.OnEvent(step));
        }
        if (!_isFinished)
        {
            _isFinished = true;
            EventExtension.SafeInvoke(OnFinished);
        }
        base.OnClose();
    }

    private void OnStep(string key)
    {
        _told = Math.Max(_told, Array.IndexOf(Steps, key) + 1);
        OnInvokeEvent(key);
    }
}
