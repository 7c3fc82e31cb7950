using Engine;

namespace HollowLantern;

/// <summary>What all screens share.</summary>
public sealed class CommonData : DataAsset
{
    [NullError] public CommonButtonData ButtonData = null!;
    [NullError] public CommonTextIconData TextIconData = null!;
    [NullError] public CommonColorCodeData ColorCodeData = null!;
    [NullError] public CommonUIData UIData = null!;
    [NullError] public CommonUIFxData UIFxData = null!;
}

/// <summary>How buttons feel.</summary>
public sealed class CommonButtonData : DataAsset
{
    [Field] public FromToCurve CurveTouchDown;
    [Field] public FromToCurve CurveTouchUp;
    [Field] public FromToCurve CurveClick;

    /// <summary>Under the mouse; it goes back the same way.</summary>
    [Field] public FromToCurve CurveHover;

    /// <summary>Seconds after which a press is a long one.</summary>
    [Field] public float LongClickDuration = 0.35f;

    /// <summary>Words on a key that is grey because the player can't pay.</summary>
    [Field] public Color OffWords;

    /// <summary>What a button sounds like that says nothing else.</summary>
    [Field(Names = "sound")] public string DefaultSfx = "ui/sfx_button";
}

/// <summary>The named colours of text markup.</summary>
public sealed class CommonColorCodeData : DataAsset
{
    public readonly record struct ColorData(string Key, Color Color);

    [Field] public ColorData[] DataList = [];
}

public sealed class CommonUIData : DataAsset
{
    /// <summary>What an amount turns to that doesn't suffice, where the label has no colour of its own for that.</summary>
    [Field] public Color CurrencyAlertColor;

    /// <summary>Seconds in which an icon fades in or out as a whole; at once when not above 0.</summary>
    [Field] public float IconLoaderAlphaChangeDuration = 0.22f;
}

public sealed class CommonUIFxData : DataAsset
{
    [Field] public CommonUIFxElementData ElementData = new();
}

/// <summary>How long each won thing holds up the next one.</summary>
public sealed class CommonUIFxElementData
{
    public readonly record struct DelayInfo(MasterStandardGradeType Grade, float Delay);

    public DelayInfo[] DelayInfos = [];

    /// <summary>Seconds for a grade: its own, else those of grade None.</summary>
    public float GetDelay(MasterStandardGradeType itemGrade)
    {
        var usual = 0f;
        var isUsualFound = false;
        foreach (var info in DelayInfos)
        {
            if (info.Grade == itemGrade) return info.Delay;
            if (info.Grade == MasterStandardGradeType.None && !isUsualFound) (usual, isUsualFound) = (info.Delay, true);
        }
        return usual;
    }
}
