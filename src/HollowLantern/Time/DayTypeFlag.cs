namespace HollowLantern;

/// <summary>Days of the week, in the order of calendars that begin with Sunday.</summary>
[Flags]
public enum DayTypeFlag
{
    None = 0,
    Sun = 1,
    Mon = 2,
    Tue = 4,
    Wed = 8,
    Thu = 16,
    Fri = 32,
    Sat = 64,
    All = -1,
}
