using Engine;

namespace HollowLantern;

/// <summary>Waits for something that the whole game hears of.</summary>
public sealed class TutorialEventStep : TutorialStep
{
    public enum EventType { None = 0, OnCloseReward = 10 }

    [Field] private EventType _event;

    public override void Activate(int tutorialId)
    {
        base.Activate(tutorialId);
        if (_event != EventType.OnCloseReward) return;
        MainManager.Instance.OnCloseUIReward -= OnEvent;
        MainManager.Instance.OnCloseUIReward += OnEvent;
    }

    public override void Deactivate()
    {
        base.Deactivate();
        MainManager.Instance.OnCloseUIReward -= OnEvent;
    }
}
