using Engine;

namespace HollowLantern;

/// <summary>The clockwork player learns in three phases: he reads, he thinks, he moves a piece.</summary>
public sealed class LearningPhases : GameContentsUI
{
    public const int Count = 3;

    /// <summary>"1" to "3"; "0" without a lesson.</summary>
    [Field] private ToggleGroupComponent _togglePhase = null!;

    /// <summary>Which phase runs, and how many of its seconds are over.</summary>
    public static (int Phase, double Seconds, double Length) At(double learning)
    {
        var length = M.Data.WarAISetting.LearningTime / (double)Count;
        var phase = Math.Clamp((int)(learning / length), 0, Count - 1);
        return (phase + 1, learning - phase * length, length);
    }

    protected override void OnUpdate()
    {
        if (GameData is not { } data) return;
        var phase = data.WarAILearningTarget == 0 ? "0" : $"{At(data.WarAILearning).Phase}";
        if (_togglePhase.Value != phase) _togglePhase.Value = phase;
    }
}
