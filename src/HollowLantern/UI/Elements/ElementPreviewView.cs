using Engine;

namespace HollowLantern;

/// <summary>An element as it is, or in its place what it would become.</summary>
public sealed class ElementPreviewView : UIComponent
{
    [Field] private ElementView? _view, _preview;

    /// <summary>What a template plays when the element has come in.</summary>
    [Field] private WiredEvent _onFx;

    /// <summary>The owner's own.</summary>
    public int Index { get; set; }
    public ElementInfo Info { get; set; }

    /// <summary>The last argument tells whether it was the preview that was tapped. What it throws reaches whoever tapped.</summary>
    public event Action<ElementPreviewView, ElementView, bool>? OnSelect;

    public void Set(ElementInfo info, bool isPreview)
    {
        Info = info;
        if (!isPreview) E.SetInfo(_view, info);
        E.SetActive(_view, !isPreview);
        E.SetInfo(_preview, info);
        E.SetActive(_preview, isPreview);
    }

    public void PlayFx() => _onFx.Invoke();

    protected override void OnCreate()
    {
        if (_view.Exists()) _view.OnSelect += view => OnSelect?.Invoke(this, view, false);
        if (_preview.Exists()) _preview.OnSelect += view => OnSelect?.Invoke(this, view, true);
    }
}
