/*
 * Passes the names of enumeration values to the string helpers, and steps through the week, where
 * Saturday and numbers outside the week lead to Sunday.
 */
namespace QuenAsset;

public static class EnumExtension
{
    /// <inheritdoc cref="StringExtension.ToSnakeCase"/>
    public static string ToSnakeCase<T>(this T value) where T : struct, Enum => value.ToString().ToSnakeCase();

    /// <inheritdoc cref="StringExtension.Nicify"/>
    public static string Nicify<T>(this T value) where T : struct, Enum => value.ToString().Nicify();

    /// <summary>The following day.</summary>
    public static DayOfWeek Next(this DayOfWeek day) => day is >= DayOfWeek.Sunday and < DayOfWeek.Saturday ? day + 1 : DayOfWeek.Sunday;
}
