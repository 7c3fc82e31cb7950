namespace HollowLantern;

/// <summary>The store that the game comes from. This build comes without one: nothing is newer, and nobody asks for a review.</summary>
internal static class AppStore
{
    public enum UpdateAvailability { Unknown, UpdateNotAvailable, Available, InProgress }

    public static Task<UpdateAvailability> AskForUpdate() => Task.FromResult(UpdateAvailability.UpdateNotAvailable);
    public static Task Update() => Task.CompletedTask;
    public static Task Review() => Task.CompletedTask;
}
