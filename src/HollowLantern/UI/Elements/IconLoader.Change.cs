using Engine;

namespace HollowLantern;

/// <summary>From one picture to the next: at once when it was at hand, else the old one fades out and the new one in.</summary>
public partial class IconLoader
{
    private Sprite? _sprite;
    private float _alpha;
    private int _loadingFrame;

    /// <summary>What the picture's own transparency is while it fades.</summary>
    private float? _ownAlpha;

    private bool WritesAlpha => !_isSmoothChange && !_keepAlpha;

    private void Show(Sprite? sprite, bool forced)
    {
        if (!this.Exists()) return;
        Init();
        (_sprite, _loadingFrame) = (sprite.OrNull(), 0);
        if (!forced && _isSmoothChange && _activationMode == ActivationMode.ImageEnable)
        {
            Enabled = true;
            return;
        }
        EndFade();
        if (_activationMode == ActivationMode.ObjectActive)
        {
            if (_image.Exists()) _image.Sprite = _sprite;
            Object.SetActive(_sprite is not null);
            return;
        }
        _alpha = _sprite is null ? 0f : 1f;
        if (!_image.Exists()) return;
        (_image.Sprite, _image.Enabled) = (_sprite, _sprite is not null);
        if (WritesAlpha) _image.Color = _image.Color with { A = _alpha };
    }

    protected override void OnUpdate()
    {
        if (!_image.Exists())
        {
            Enabled = false;
            return;
        }
        if (_loadingFrame > 0 && --_loadingFrame == 0)
        {
            Show(null, false);
            if (!Enabled) return;
        }
        var duration = GlobalResource.Instance?.CommonData.UIData.IconLoaderAlphaChangeDuration ?? 0f;
        var step = duration > 0f ? App.Clock.UnscaledDelta / duration : 1f;
        var isComing = _sprite is not null && _image.Sprite == _sprite;
        _alpha = Math.Clamp(_alpha + (isComing ? step : -step), 0f, 1f);
        if (!isComing && _alpha <= 0f) _image.Sprite = _sprite;
        _image.Enabled = _image.Sprite.Exists();
        if (_sprite is null ? _alpha <= 0f : isComing && _alpha >= 1f) EndFade();
        else Fade();
    }

    private void Fade()
    {
        _ownAlpha ??= _image!.Color.A;
        _image!.Color = _image.Color with { A = _ownAlpha.Value * _alpha };
    }

    private void EndFade()
    {
        if (_ownAlpha is { } own && _image.Exists()) _image.Color = _image.Color with { A = own };
        _ownAlpha = null;
        Enabled = _loadingFrame > 0;
    }
}
