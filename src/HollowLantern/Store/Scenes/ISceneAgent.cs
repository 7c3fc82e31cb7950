namespace HollowLantern;

/// <summary>Who brings the scenes, as far as <see cref="MediationAdsService"/> needs it. Its events come on the main thread.</summary>
public interface ISceneAgent
{
    event Action? Started;

    /// <summary>There is something to show now, or no more.</summary>
    event Action<bool>? AvailableChanged;
    event Action<string, SceneInfo?>? Failed;
    event Action<SceneInfo?>? Opened;
    event Action<SceneInfo?>? Clicked;
    event Action<SceneInfo?>? Rewarded;
    event Action<SceneInfo?>? Closed;
    event Action<string>? SegmentNamed;
    event Action<SceneImpression?>? Seen;

    bool HasConsent { set; }

    /// <summary>Whether those who bring the scenes to it log everything.</summary>
    bool IsVerbose { set; }

    /// <summary>The game waits while a scene is shown.</summary>
    bool PausesGame { set; }
    string? UserId { set; }
    SceneSegment Segment { set; }
    bool IsAvailable { get; }

    void Tell(string key, string value);

    /// <summary>How the player's data may be used, for a country and a state; 0 finds them out.</summary>
    void LimitData(IReadOnlyList<string> options, int country, int state);
    void Start(string? key);
    void CheckSetup();
    void OnPause(bool isPaused);
    bool IsCapped(string? placementId);
    void Show();
    void Show(string placementId);
}

/// <summary>Where a scene came from, and what it earned.</summary>
public sealed record SceneInfo(string? Network, string? Unit, string? InstanceId, string? InstanceName, double? Revenue);

public sealed record SceneImpression(SceneInfo Scene, double? LifetimeRevenue);

/// <summary>What kind of player watches.</summary>
public readonly record struct SceneSegment(string? Name, int Level, int Paying, long CreationDate, double PaidTotal);
