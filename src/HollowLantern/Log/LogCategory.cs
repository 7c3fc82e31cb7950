namespace HollowLantern;

[Flags]
public enum LogCategory
{
    None = 0,
    System = 1,
    Data = 2,
    Resource = 4,
    UI = 8,
    Game = 16,
    Service = 32,
    Event = 64,
    All = -1,
}
