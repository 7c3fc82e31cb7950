using Engine;
using static MasterData.MasterStandardGradeType;

namespace HollowLantern;

/// <summary>A value for each grade that the truth garden draws. From the first mystic point on the common one makes room for the mystic.</summary>
public sealed class GradeValues : UIComponent
{
    private static readonly MasterStandardGradeType[] _grades = [Common, Rare, Epic, Legendary, Mystic];

    /// <summary>From common to mystic.</summary>
    [Field] private List<GradeValue> _values = [];

    /// <param name="valueOf">What is written for a grade; nothing takes it away.</param>
    public void Set(bool hasMystic, Func<MasterStandardGradeType, string> valueOf)
    {
        for (var i = 0; i < _values.Count; i++) _values[i].Set(_grades[i] == (hasMystic ? Common : Mystic) ? "" : valueOf(_grades[i]));
    }

    /// <summary>How likely each grade is, by its weight. One that can't come is left out of the sum.</summary>
    public void SetOdds(bool hasMystic, Func<MasterStandardGradeType, decimal> weightOf)
    {
        var total = weightOf(Rare) + weightOf(Epic) + weightOf(Legendary) + weightOf(hasMystic ? Mystic : Common);
        Set(hasMystic, grade => total <= 0m ? "-" : $"{weightOf(grade) / total * 100m:0.###}%");
    }
}

/// <summary>One of <see cref="GradeValues"/>.</summary>
public sealed class GradeValue : UIComponent
{
    [Field] private LocalizationText _textValue = null!;

    internal void Set(string value)
    {
        Object.SetActive(value.Length > 0);
        _textValue.SetText(value);
    }
}
