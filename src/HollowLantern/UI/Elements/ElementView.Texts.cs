using Engine;
using static MasterData.MasterElementType;

namespace HollowLantern;

/// <summary>The name, and the small numbers around an icon.</summary>
public partial class ElementView
{
    /// <summary>Names the element where its icon is missing.</summary>
    [Field] private LocalizationText? _textId;
    [Field] private LocalizationText? _textName, _textLevel, _textEnhance, _textCount;

    /// <summary>Gives the name the colour of the grade.</summary>
    [Field] private GradeColorAsset? _nameColors;

    /// <summary>Amounts without the "x" before them.</summary>
    [Field] private bool _disableCountPrefix;

    /// <summary>What the amount lies on; it goes when there is none to tell.</summary>
    [Field] private SceneObject? _countChip;

    private Action<Sprite?>? _onIconLoaded;
    private Func<string>? _levelWords, _countWords;

    private void ShowTexts(ElementId id)
    {
        ElementTexts.ShowName(_textName, id);
        if (_nameColors.Exists()) E.SetColor(_textName, _nameColors.Get(id.Grade));
        var (level, enhance) = (_info.Level, _info.Enhance);
        var isHighCard = _info.Type == Card && _info.Grade > MasterExtendedGradeType.LegendaryPlus2;
        if (_textLevel.Exists())
        {
            if (isHighCard || _info.Type == Weapon || level <= 0) _textLevel.SetText(null);
            else _textLevel.SetLocalizeFunction(_levelWords ??= () => ElementTexts.Level(_info.Level, LevelMax));
        }
        E.SetText(_textEnhance, _info.Type == Weapon ? ElementTexts.Plus(level - 1) : isHighCard ? ElementTexts.Plus(enhance) : ElementTexts.Stars(enhance));
        var count = ElementTexts.Count(_info.TotalCount, !_disableCountPrefix);
        if (count is null) E.SetText(_textCount, null);
        else E.SetLocalizeFunction(_textCount, _countWords ??= () => ElementTexts.Count(_info.TotalCount, !_disableCountPrefix) ?? "");
        E.SetActive(_countChip, count is not null);
    }

    private void ShowTextId(bool isShown)
    {
        if (!_textId.Exists()) return;
        _textId.SetText(isShown ? $"{_info.Type}\n{_info.Id}{(_info.SubId >= 1 ? $":{_info.SubId}" : "")}" : null);
        _textId.Enabled = isShown;
    }
}
