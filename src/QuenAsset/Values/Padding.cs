/*
 * Does arithmetic on margins side by side, each operator returning a new value. Subtraction is
 * built from negation and addition, and a factor on the left is passed to the operator with the
 * factor on the right.
 */
using Newtonsoft.Json;

namespace QuenAsset;

/// <summary>Four margins.</summary>
[JsonObject(MemberSerialization.OptIn)]
public record struct Padding(
    [property: JsonProperty("l")] float Left,
    [property: JsonProperty("r")] float Right,
    [property: JsonProperty("t")] float Top,
    [property: JsonProperty("b")] float Bottom)
{
    public static Padding operator +(Padding a, Padding b) => new(a.Left + b.Left, a.Right + b.Right, a.Top + b.Top, a.Bottom + b.Bottom);
    public static Padding operator -(Padding a, Padding b) => a + -b;
    public static Padding operator -(Padding a) => new(-a.Left, -a.Right, -a.Top, -a.Bottom);
    public static Padding operator *(Padding a, int n) => new(a.Left * n, a.Right * n, a.Top * n, a.Bottom * n);
    public static Padding operator *(int n, Padding a) => a * n;
    /// <summary>
    /// The sides are floats, so 3 / 2 gives 1.5. Dividing by 0 doesn't throw: it gives infinity, or
    /// NaN for a side of 0.
    /// </summary>
    public static Padding operator /(Padding a, int n) => new(a.Left / n, a.Right / n, a.Top / n, a.Bottom / n);

    public override readonly string ToString() => $"Padding ({Left}, {Right}, {Top}, {Bottom})";
}
