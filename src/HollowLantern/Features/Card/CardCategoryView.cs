using Engine;

namespace HollowLantern;

/// <summary>The name above a rack: a grade, or the mode whose cards follow.</summary>
public sealed class CardCategoryView : ScrollComponent<CardCategoryView.ViewData>
{
    public record struct ViewData(MasterGameModeType GameMode, MasterStandardGradeType Grade);

    [Field] private CardCategoryAsset _asset = null!;
    [Field] private Image? _image;
    [Field] private LocalizationText? _textTitle;

    /// <summary>Gives the name the colour of its grade.</summary>
    [Field] private GradeColorAsset? _colors;

    public override void Refresh()
    {
        if (_image.Exists())
        {
            _image.Sprite = _asset.Get(Data.GameMode, Data.Grade).Sprite;
            _image.Enabled = _image.Sprite.Exists();
        }
        if (_colors.Exists()) E.SetColor(_textTitle, _colors.Get(Data.Grade.ToExtended()));
        if (Data.GameMode == MasterGameModeType.None) E.SetTextKey(_textTitle, Localization.GetNameKey(Data.Grade));
        else E.SetText(_textTitle, Data.GameMode.ToString());
    }
}
