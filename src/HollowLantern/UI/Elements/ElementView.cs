using Engine;

namespace HollowLantern;

/// <summary>
/// Shows an element: its tile, icon and frame, its texts and marks. A tap tells what it is. Any part may be missing.
/// </summary>
public partial class ElementView : UIComponent
{
    public enum ButtonModeType
    {
        /// <summary>A tap only selects.</summary>
        None = 0,

        /// <summary>A tap also explains the element.</summary>
        Default = 1,
    }

    /// <summary>The picture whose material shows a grade.</summary>
    public sealed class GradeFxInfo
    {
        public Image? Image;
    }

    /// <summary>What is seen with some kinds of elements only.</summary>
    public sealed class ObjectInfo
    {
        public MasterElementType[] Types = [];
        public SceneObject?[] Objects = [];
    }

    [Field] private IconSizeType _sizeType = IconSizeType.Normal;
    [Field] private bool _isInteractable = true;
    [Field] private CanvasGroup? _canvasGroup;
    [Field] private IconLoader? _background, _icon, _frame;
    [Field] private ElementViewPaddingAsset? _iconPadding;
    [Field] private GradeFxInfo? _backgroundFx, _frameFx;
    [Field] private ElementViewGradeFxAsset? _gradeFx;
    [Field] private Selectable? _button;
    [Field] private ButtonModeType _buttonMode = ButtonModeType.Default;
    [Field] private ToggleValue<DirectionType> _tooltipDirection;

    [Field] private Image? _imageGradePlus;
    [Field] private Sprite? _spriteGradePlus, _spriteGradePlus2;
    [Field] private ObjectInfo[] _objectInfos = [];
    [Field] private ToggleComponent? _toggleEmpty, _toggleDimmed, _toggleLocked, _toggleSelected, _toggleEquipped, _toggleCompleted;
    [Field] private WiredEvent<ElementView> _onSelect;
    [Field] private ElementInfo _info;

    /// <summary>Hears of each tap. What it throws reaches whoever tapped.</summary>
    public event Action<ElementView>? OnSelect;

    /// <summary>When above 0, levels are shown with it: "Lv. 7/10". Counts from the next redraw.</summary>
    public int LevelMax { get; set; }

    public ElementInfo Info
    {
        get => _info;
        set
        {
            _info = value;
            Refresh();
        }
    }

    public IconSizeType SizeType
    {
        get => _sizeType;
        set
        {
            _sizeType = value;
            Refresh();
        }
    }

    /// <summary>Whether it takes taps, if there is something to tap at.</summary>
    public bool IsInteractable
    {
        get => _isInteractable;
        set
        {
            _isInteractable = value;
            E.SetInteractable(_button, value && _info.IsValid && IsTooltipExist());
        }
    }

    public bool IsDimmed { get => _info.IsDimmed; set => E.SetToggle(_toggleDimmed, _info.IsDimmed = value); }
    public bool IsLocked { get => _info.IsLocked; set => E.SetToggle(_toggleLocked, _info.IsLocked = value); }
    public bool IsSelected { get => _info.IsSelected; set => E.SetToggle(_toggleSelected, _info.IsSelected = value); }
    public bool IsEquipped { get => _info.IsEquipped; set => E.SetToggle(_toggleEquipped, _info.IsEquipped = value); }
    public bool IsCompleted { get => _info.IsCompleted; set => E.SetToggle(_toggleCompleted, _info.IsCompleted = value); }

    public void Set(IconSizeType sizeType, ElementInfo info)
    {
        (_sizeType, _info) = (sizeType, info);
        Refresh();
    }

    /// <summary>Draws everything anew.</summary>
    public void Refresh()
    {
        var id = _info.ToElementId();
        if (_canvasGroup.Exists()) _canvasGroup.Alpha = _info.IsValid ? 1f : 0f;
        ShowPictures(id);
        IsInteractable = _isInteractable;
        ShowTexts(id);
        ShowGradePlus();
        foreach (var info in _objectInfos) E.SetActive(info.Objects, info.Types.AsSpan().Contains(_info.Type));

        E.SetToggle(_toggleEmpty, _info.IsEmpty);
        E.SetToggle(_toggleDimmed, _info.IsDimmed);
        E.SetToggle(_toggleLocked, _info.IsLocked);
        E.SetToggle(_toggleSelected, _info.IsSelected);
        E.SetToggle(_toggleEquipped, _info.IsEquipped);
        E.SetToggle(_toggleCompleted, _info.IsCompleted);
    }

    public void OnClickButton()
    {
        if (_info.IsValid && _buttonMode == ButtonModeType.Default) ShowInfo();
        OnSelect?.Invoke(this);
        _onSelect.Invoke(this);
    }

    /// <summary>Lets the amount fly from here to where it is counted.</summary>
    /// <param name="isAnimatingValueAdded">The amount is in the air already.</param>
    public void PlayCurrencyAnimation(bool isAnimatingValueAdded) =>
        UIManager.Instance.PlayCurrencyAnimation(_info, new UIProjectile.TargetInfo(null, UIProjectile.TargetInfo.MiddleOf(Transform)), isAnimatingValueAdded);

    /// <summary>For developers.</summary>
    public void DebugInfo() => L.Log(LogCategory.UI, J.Encode(_info));
    public void Test_Padding() => ApplyPadding();
    public void Test_CurrencyAnimation() => PlayCurrencyAnimation(false);

    protected override void OnStart() => Refresh();

    private void ShowPictures(ElementId id)
    {
        if (_gradeFx.Exists())
        {
            _gradeFx.Apply(_backgroundFx, id);
            _gradeFx.Apply(_frameFx, id);
        }
        E.LoadIcon(_background, _sizeType, id);
        if (!_info.IsValid) ShowTextId(false);
        E.LoadIcon(_icon, _sizeType, id, _info.IsValid ? _onIconLoaded ??= sprite => ShowTextId(!sprite.Exists()) : null);
        E.LoadIcon(_frame, _sizeType, id);
        ApplyPadding();
    }

    private void ApplyPadding()
    {
        if (_iconPadding.Exists() && _icon.Exists()) _iconPadding.Apply(_icon.ImageRectTransform, _info.Type);
    }

    private void ShowGradePlus()
    {
        if (!_imageGradePlus.Exists()) return;
        var count = _info.Grade.GetPlusGrade();
        if (count > 0)
        {
            _imageGradePlus.Sprite = count > 1 ? _spriteGradePlus2 : _spriteGradePlus;
            _imageGradePlus.SetNativeSize();
        }
        _imageGradePlus.Enabled = count > 0;
    }
}
