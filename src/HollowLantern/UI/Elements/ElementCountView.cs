using Engine;

namespace HollowLantern;

/// <summary>An element with its name and a plain count, as a row of an <see cref="ElementCountPanel"/>.</summary>
public partial class ElementCountView : ScrollComponent<ElementCountView.ViewData>
{
    public struct ViewData
    {
        public ElementInfo Info;
        public int Count;
    }

    [Field] private ElementView? _view;
    [Field] private LocalizationText? _textName, _textCount;

    /// <summary>On for a draw inside a draw, which has odds of its own.</summary>
    [Field] private ToggleComponent? _toggleSubGacha;

    public override void Refresh()
    {
        E.SetInfo(_view, Data.Info);
        ElementTexts.ShowName(_textName, Data.Info.ToElementId());
        E.SetText(_textCount, ElementTexts.PlainCount(Data.Count));
        E.SetToggle(_toggleSubGacha, Data.Info.Type == MasterElementType.Gacha);
    }

    public void OnClickSubGachaInfo() => UIGachaInfo.Open(Data.Info.GameMode, Data.Info.Tag ?? "");
}
