namespace QuenAsset;

public enum CurveDirection
{
    Forward = 0,

    /// <summary>The forward way played backwards: the end's shape comes first.</summary>
    Reverse = 1,

    /// <summary>From the end to the start with the shape of the forward way.</summary>
    Mirror = 2,
}
