namespace HollowLantern;

/// <summary>A set of teams, one bit each. The empty one stands for all.</summary>
public readonly record struct GameTeamMask(int Value)
{
    public static readonly GameTeamMask Empty = default;

    public static GameTeamMask Get(int team) => 1 << (team - 1);

    /// <summary>Every team but this one.</summary>
    public static GameTeamMask GetAllOpposite(int team) => ~Get(team).Value & int.MaxValue;

    public bool Contain(int team) => Value == 0 || (Value & Get(team).Value) != 0;

    public static implicit operator GameTeamMask(int value) => new(value);
    public static implicit operator int(GameTeamMask mask) => mask.Value;
}
