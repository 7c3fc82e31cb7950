using Engine;
using HollowLantern;
using MasterData;

namespace Gallery.Pages;

/// <summary>A page with a save of its own, which nobody plays: whatever is done there is gone with it.</summary>
public abstract class PlaygroundPage : Component
{
    private UserData _played = null!;

    protected override void OnCreate()
    {
        M.Load(force: false);
        _played = UserData.Data;
        UserData.Data = UserData.CreateTestData();
    }

    protected override void OnDestroy() => UserData.Data = _played;
}
