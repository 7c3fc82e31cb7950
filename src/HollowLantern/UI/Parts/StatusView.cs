using Engine;

namespace HollowLantern;

/// <summary>A thing and what is to be said of it.</summary>
public sealed class StatusView : UIComponent
{
    [Field] private ElementView? _view;
    [Field] private LocalizationText? _text;

    public void Set(ElementInfo info, string text)
    {
        E.SetInfo(_view, info);
        E.SetText(_text, text);
    }
}
