using Engine;

namespace HollowLantern;

/// <summary>Shows elements side by side, as copies of one view that are kept for the next showing.</summary>
public partial class ElementPanel : UIComponent
{
    public enum AnimationType { AllAtOnce = 0, OneByOne = 1 }

    public record struct OptionData
    {
        public AnimationType AnimationType;

        /// <summary>Leaves out what there is none of.</summary>
        public bool SkipEmptyElement;

        /// <summary>Shows an amount as so many icons, up to nine.</summary>
        public bool DoNotStack;

        /// <summary>Marks every icon so; off leaves them as they are.</summary>
        public bool SetDimmed, SetLocked, SetCompleted;
    }

    private const int MaxIconPerElement = 9;

    [Field] private ElementView _view = null!;

    /// <summary>For calls that bring none.</summary>
    [Field] private OptionData _options;

    private readonly List<ElementInfo> _iconInfos = [];
    private FlexibleList<ElementView> _views = null!;
    private bool _isInit;

    /// <summary>Raised once, at the end of the showing; whoever wants to hear of the next one asks again.</summary>
    public event Action? OnEndShow;

    public void SetElements(IEnumerable<ElementInfo>? infos, OptionData? options = null)
    {
        var chosen = options ?? _options;
        Take(infos, chosen);
        if (_iconInfos.Count > 0 && chosen.AnimationType == AnimationType.OneByOne) _animationRoutine = Main.StartSafeCoroutine(Reveal());
        else ShowAll();
    }

    /// <summary>Makes some of the tiles for a long showing. To be called once a frame, until it says that all are there.</summary>
    public bool MakeCopies(int count)
    {
        const int AtOnce = 6;
        Init();
        _views.Begin();
        var next = Math.Min(count, _views.List.Count + AtOnce);
        while (_views.ActiveIndex < next) _ = _views.Next;
        return next == count;
    }

    /// <summary>Makes room for what will be shown next.</summary>
    public void Prepare(IEnumerable<ElementInfo>? infos, OptionData? options = null)
    {
        Take(infos, options ?? _options);
        MakeRoom();
    }

    /// <summary>Shows one element, always at once.</summary>
    public void SetElement(ElementInfo info, OptionData? options = null)
    {
        Begin();
        AddIconInfos(info, options ?? _options);
        ShowAll();
    }

    /// <summary>Destroys the copies, and whatever else stands beside the template.</summary>
    public void ResetViews()
    {
        _isInit = false;
        var parent = _view.Object.Parent!;
        foreach (var child in parent.Children.ToArray())
        {
            if (child != _view.Object) Scene.Destroy(child);
        }
    }

    /// <summary>Lets all that it holds fly to where it is counted, also what is still to appear.</summary>
    /// <param name="isAnimatingValueAdded">The amounts are in the air already.</param>
    public void PlayCurrencyAnimation(bool isAnimatingValueAdded)
    {
        if (!_isInit) return;
        // Copies beyond these are left from an earlier showing, and have flown.
        for (var i = 0; i < _iconInfos.Count; i++)
        {
            var from = i < _views.List.Count ? _views.List[i].Transform : Transform;
            UIManager.Instance.PlayCurrencyAnimation(_iconInfos[i], new UIProjectile.TargetInfo(null, UIProjectile.TargetInfo.MiddleOf(from)), isAnimatingValueAdded);
        }
    }

    protected override void OnCreate() => Init();

    protected override void OnDisable()
    {
        StopReveal();
        EndShow();
    }

    private void Init()
    {
        if (_isInit) return;
        _isInit = true;
        _view.Object.SetActive(false);
        _views = new(_view, static copy => copy.Object.SetActive(false));
    }

    private void Begin()
    {
        StopReveal();
        Init();
        _isSkip = false;
        Newest = null;
        _iconInfos.Clear();
    }

    private void Take(IEnumerable<ElementInfo>? infos, in OptionData options)
    {
        Begin();
        if (infos is IReadOnlyList<ElementInfo> list)
        {
            for (var i = 0; i < list.Count; i++) AddIconInfos(list[i], options);
        }
        else
        {
            foreach (var info in infos ?? []) AddIconInfos(info, options);
        }
    }

    private void AddIconInfos(ElementInfo info, in OptionData options)
    {
        if (!info.IsValid || options.SkipEmptyElement && info.IsEmpty) return;
        info.IsDimmed |= options.SetDimmed;
        info.IsLocked |= options.SetLocked;
        info.IsCompleted |= options.SetCompleted;
        if (!options.DoNotStack)
        {
            _iconInfos.Add(info);
            return;
        }
        var total = info.TotalCount;
        var count = total > MaxIconPerElement ? MaxIconPerElement : total.ToInt();
        info.PaidCount = LargeNumber.Zero;
        for (var i = 1; i <= count; i++) _iconInfos.Add(info with { FreeCount = i < count ? LargeNumber.One : total - (count - 1) });
    }

    private void ShowAll()
    {
        _views.Begin();
        foreach (var info in _iconInfos) Place(info);
        _views.End();
        EndShow();
    }

    private void Place(in ElementInfo info)
    {
        var view = _views.Next;
        view.Info = info;
        view.Object.SetActive(true);
    }

    private void EndShow()
    {
        var onEnd = OnEndShow;
        OnEndShow = null;
        onEnd?.Invoke();
    }
}
