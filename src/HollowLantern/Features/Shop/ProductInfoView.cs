using Engine;

namespace HollowLantern;

/// <summary>A line of what comes with a product.</summary>
public sealed class ProductInfoView : ScrollComponent<ProductInfoView.ViewData>
{
    /// <param name="Type">What was paid for and what comes with it are told apart.</param>
    public readonly record struct ViewData(ElementInfo Info, MasterCurrencyType Type);

    [Field] private ElementView _view = null!;
    [Field] private LocalizationText _textName = null!, _textCount = null!;

    public override void Refresh()
    {
        E.SetInfo(_view, Data.Info);
        _textName.SetText(Data.Info.GetName(Data.Type));
        _textCount.SetText($"x{Data.Info.TotalCount.DisplayCount()}");
    }
}
