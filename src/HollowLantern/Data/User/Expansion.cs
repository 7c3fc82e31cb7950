using static MasterData.ContentsType;

namespace HollowLantern;

/// <summary>The second half of a place: once it is ready the player has it begun, and after half a day it opens.</summary>
/// <param name="Ready">What must be open to begin it.</param>
/// <param name="Target">What it opens.</param>
/// <param name="State">Where the save keeps the time at which it is finished; 0 before it has begun.</param>
public sealed record Expansion(ContentsType Ready, ContentsType Target, long State)
{
    public static readonly IReadOnlyList<Expansion> All =
    [
        new(TruthGardenExpansionReady, TruthGardenExpansion, UserState.ContentExpansionReady_TruthGarden),
        new(SecretAreaExpansionReady, SecretAreaExpansion, UserState.ContentExpansionReady_SecretArea),
        new(OracleExpansionReady, OracleExpansion, UserState.ContentExpansionReady_Oracle),
        new(NexusExpansionReady, NexusExpansion, UserState.ContentExpansionReady_Nexus),
        new(RagnarokExpansionReady, RagnarokExpansion, UserState.ContentExpansionReady_Ragnarok),
        new(DimensionExpansionReady, DimensionExpansion, UserState.ContentExpansionReady_Dimension),
        new(WarframeExpansionReady, WarframeExpansion, UserState.ContentExpansionReady_Warframe),
    ];

    public static Expansion? Of(ContentsType target) => All.FirstOrDefault(expansion => expansion.Target == target);

    public string NameKey => $"content_{Ready.ToSnakeCase()}";

    /// <summary>Opens it if it was begun and its time is over.</summary>
    /// <returns>Whether it has opened just now.</returns>
    public bool TryOpen()
    {
        var data = UserData.Data;
        if (!data.IsUnlockedContents(Ready) || data.IsUnlockedContents(Target)) return false;
        var end = data.GetNumberStateValue(State);
        return end != 0 && new Timestamp(end).IsOver && data.UnlockContents(Target) == ResultCode.Success;
    }
}
