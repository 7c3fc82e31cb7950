using HollowLantern;

namespace Content.Saves;

/// <summary>Calls whatever the save can do by its name, for scripts.</summary>
public static class SaveOperation
{
    /// <summary>Where operations are looked for, in this order.</summary>
    private static object[] Owners => [UserData.Data.MainGame, UserData.Data, UserData.Data.Shop, UserData.Data.Mission, UserData.Data.Event, UserData.Data.Preset];

    /// <returns>How it ended, and what it gave.</returns>
    /// <exception cref="FormatException">Nothing in the save is called so, or takes such words.</exception>
    public static string Call(string name, string[] words) =>
        Owners.Select(owner => SpokenCall.Try(owner, name, words)).FirstOrDefault(answer => answer is not null)
        ?? throw new FormatException($"The save has no operation {name} for \"{string.Join(' ', words)}\".");
}
