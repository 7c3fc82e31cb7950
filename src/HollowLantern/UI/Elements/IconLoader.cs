using Engine;

namespace HollowLantern;

/// <summary>
/// Shows the icon of an element, or the tile behind it, or its frame. Asked for what it shows already it does nothing, so
/// it may be asked at every redraw.
/// </summary>
public partial class IconLoader : Component
{
    public enum ActivationMode
    {
        ImageEnable = 0,

        /// <summary>Without a picture the whole object goes, and with it its place in a layout.</summary>
        ObjectActive = 1,
    }

    [Field] private Image? _image;
    [Field] private bool _isBackground, _isFrame;
    [Field] private ActivationMode _activationMode;

    /// <summary>A picture that comes late fades in.</summary>
    [Field] private bool _isSmoothChange = true;

    /// <summary>Leaves the picture's transparency to others.</summary>
    [Field] private bool _keepAlpha;

    /// <summary>Equal to no element.</summary>
    private static readonly ElementId Nothing = new() { Id = -1 };

    private ElementId _elementId = Nothing;
    private IconSizeType _sizeType;
    private Request? _request;
    private bool _isInit;

    public RectTransform? ImageRectTransform => _image.OrNull()?.Rect;

    public void Load(ElementId elementId, Action<Sprite?>? onLoad = null) => Load(IconSizeType.Normal, elementId, onLoad);

    /// <param name="onLoad">Hears of the picture, or null when there is none; never when another element is asked for before it comes.</param>
    public void Load(IconSizeType sizeType, ElementId elementId, Action<Sprite?>? onLoad = null)
    {
        if (elementId.EqualWithoutIndex(_elementId) && sizeType == _sizeType)
        {
            if (_request is { IsOpen: true }) _request.Add(onLoad);
            else onLoad?.Invoke(_sprite);
            return;
        }
        Init();
        (_elementId, _sizeType, _loadingFrame) = (elementId, sizeType, 2);
        // One that is still open answers some day, and must not be taken for this one.
        if (_request is not { IsOpen: false }) _request = new(this);
        var request = _request;
        request.Open(onLoad);
        var resources = ResourceManager.Instance;
        if (_isBackground) resources.LoadIconBackground(sizeType, elementId, request.Answer);
        else if (_isFrame) resources.LoadIconFrame(sizeType, elementId, request.Answer);
        else resources.LoadIcon(sizeType, elementId, request.Answer);
        if (request.IsOpen && request == _request) Enabled = true; // Counts the frames until the old picture goes.
    }

    /// <summary>Shows a picture of the owner's own, or none; what was asked for before is forgotten.</summary>
    /// <param name="forced">At once, whatever the loader does usually.</param>
    public void SetSprite(Sprite? sprite, bool forced = false)
    {
        (_elementId, _request) = (Nothing, null);
        Show(sprite, forced);
    }

    public void Init()
    {
        if (_isInit) return;
        _isInit = true;
        if (_image.Exists() && _image.Enabled) _sprite = _image.Sprite;
        _alpha = _sprite.Exists() ? 1f : 0f;
        Enabled = false;
    }

    protected override void OnCreate() => Init();

    /// <summary>A question to the resources; used again once it is answered.</summary>
    private sealed class Request
    {
        private readonly IconLoader _loader;
        private Action<Sprite?>? _onLoad;

        public Request(IconLoader loader) => (_loader, Answer) = (loader, Take);

        public Action<Sprite?> Answer { get; }
        public bool IsOpen { get; private set; }

        public void Open(Action<Sprite?>? onLoad) => (IsOpen, _onLoad) = (true, onLoad);

        public void Add(Action<Sprite?>? onLoad)
        {
            if (_onLoad != onLoad) _onLoad += onLoad;
        }

        private void Take(Sprite? sprite)
        {
            IsOpen = false;
            if (_loader._request != this || !_loader.Exists()) return;
            var onLoad = _onLoad;
            _onLoad = null;
            _loader.Show(sprite, _loader._loadingFrame > 0);
            onLoad?.Invoke(sprite);
        }
    }
}
