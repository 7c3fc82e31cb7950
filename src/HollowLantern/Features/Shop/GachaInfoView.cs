using Engine;

namespace HollowLantern;

/// <summary>One of the things that a draw may give.</summary>
public sealed class GachaInfoView : ScrollComponent<GachaInfoView.ViewData>
{
    /// <param name="Chance">In percent.</param>
    /// <param name="Gradient">Takes the colour's place.</param>
    public readonly record struct ViewData(ElementInfo Info, decimal Chance, Sprite? Sprite, Color Color, Gradient? Gradient);

    [Field] private ElementView? _view;
    [Field] private LocalizationText? _textName, _textChance;
    [Field] private Image? _bg;
    [Field] private GradientEffect? _gradient;

    /// <summary>On for a draw inside the draw.</summary>
    [Field] private ToggleComponent? _toggleSubGacha;

    private Func<string>? _words;

    public override void Refresh()
    {
        E.SetInfo(_view, Data.Info);
        E.SetLocalizeFunction(_textName, _words ??= Words);
        E.SetText(_textChance, $"{Math.Round(Data.Chance, 3, MidpointRounding.AwayFromZero):0.000}%");
        if (_bg.Exists())
        {
            if (Data.Sprite.Exists()) _bg.Sprite = Data.Sprite;
            _bg.Color = Data.Gradient is null ? Data.Color : Color.White;
        }
        if (_gradient.Exists()) (_gradient.Gradient, _gradient.Enabled) = (Data.Gradient, Data.Gradient is not null);
        E.SetToggle(_toggleSubGacha, Data.Info.Type == MasterElementType.Gacha);
    }

    public void OnClickSubGachaInfo() => UIGachaInfo.Open(Data.Info.GameMode, Data.Info.Tag ?? "");

    private string Words()
    {
        var (name, count) = (Data.Info.GetName() ?? "", Data.Info.TotalCount);
        return count > LargeNumber.One ? $"{name} x{count.Display()}" : name;
    }
}
