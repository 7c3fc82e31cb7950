using Engine;

namespace HollowLantern;

/// <summary>One clip of a skill's plan: which bullets, how often, from where, at whom, and how they spread.</summary>
public sealed class BulletBehaviour
{
    /// <summary>What is meant for weapons below their first star, and what for those from it on.</summary>
    [Flags]
    public enum SpecialGradeType { None = 0, Normal = 1, Special1 = 2, All = -1 }

    public enum SequenceType { Random = 0, Sequential = 1, PingPong = 2 }

    /// <summary>One bullet after the other of the list for each volley, or for each bullet.</summary>
    public enum SequenceModeType { PerFiring = 0, PerBullet = 1 }

    public enum FirePositionModeType { Default = 0, OuterField = 1 }
    public enum FirePositionPostProcessType { None = 0, AdjustByTargetPosition = 1, AddFromTargetPosition = 2 }
    public enum AxisType { Both = 0, X = 1, Y = 2 }
    public enum AimModeType { Center = 0, FirePosition = 1, RandomPosition = 2, Search = 100 }

    public sealed class SequenceSetting
    {
        public SequenceType Type;
        public SequenceModeType Mode;

        /// <summary>Below 0 it begins anywhere.</summary>
        public int StartIndex;
    }

    /// <summary>Any value of a range: the same for the whole shot, or with a negative seed another one each time.</summary>
    public sealed class ValueSetting
    {
        public int Seed;
        public MinMaxFloat Range;
    }

    /// <summary>A part of a length of the field, and units added to it.</summary>
    public sealed class FullValueSetting
    {
        public ValueSetting Ratio = new(), Value = new();
    }

    /// <summary>A place at an angle (0 is up, counter-clockwise) and a distance.</summary>
    public sealed class DistanceSetting
    {
        public ValueSetting Angle = new();
        public FullValueSetting Distance = new();
    }

    public sealed class OffsetSetting
    {
        /// <summary>Counts the angle from the way of the shot's first bullet.</summary>
        public bool UseDirection;
        public ValueSetting Angle = new();
        public FullValueSetting Distance = new();
    }

    /// <summary>What differs from one bullet of a volley to the next.</summary>
    public sealed class DiffSetting
    {
        public ValueSetting Rotation = new();
        public FullValueSetting FirePositionX = new(), FirePositionY = new();
        public DistanceSetting AimPoint = new();
        public OffsetSetting Offset = new();
    }

    public SpecialGradeType SpecialGrade = SpecialGradeType.All;

    /// <summary>Fired when there is no list.</summary>
    [Field(Names = "bullet")] public string BulletId = "";
    [Field(Names = "bullet")] public string[] BulletIdList = [];
    public SequenceSetting BulletIdSequenceSetting = new();
    public Invocator Invocator = new();

    /// <summary>Bullets of a volley.</summary>
    public ParameterValue Count = new("1");
    public GameBulletParams Params = new();
    public GameBulletRandomParam RandomParam = new();

    public FirePositionModeType FirePositionMode;

    /// <summary>Without a word about it, anywhere along the line.</summary>
    public FullValueSetting FirePositionX = new() { Ratio = new() { Range = new(0f, 1f) } }, FirePositionY = new();
    public bool ApplyFirePositionOffset = true;
    public FirePositionPostProcessType FirePositionPostProcess;
    public AxisType FirePositionPostProcessAxis;

    /// <summary>Volleys and clips with the same seed aim at one place; below 0 each bullet has its own.</summary>
    public int AimSeed;
    public AimModeType AimMode;
    public GameTargetSearch Search = new();
    public DistanceSetting AimPoint = new();
    public bool ClampTargetPosition = true;
    public OffsetSetting Offset = new();
    public FullValueSetting NoiseX = new(), NoiseY = new();

    /// <summary>Which bullet the spread is centred on: 0 the first, 0.5 the middle, 1 the last.</summary>
    public float DiffCenter = 0.5f;

    /// <summary>By a bullet's place from that centre, and by its plain number.</summary>
    public DiffSetting Diff = new(), NextDiff = new();

    /// <summary>Skills that begin where its bullets break.</summary>
    [Field(Names = "skill")] public string[] SubSkills = [];

    [NotField] public bool IsValid { get; private set; }
    [NotField] public bool IsSubSkillExist { get; private set; }

    public void Init()
    {
        BulletId = BulletId?.Trim()!;
        IsValid = !string.IsNullOrEmpty(BulletId) && Count.Get().IntValue > 0;
        IsSubSkillExist = SubSkills is { Length: > 0 };
    }

    /// <summary>For one player: several shots may play the same plan, each with a clock of its own.</summary>
    public BulletBehaviour Copy()
    {
        var copy = (BulletBehaviour)MemberwiseClone();
        copy.Invocator = Invocator.Copy();
        copy.Init();
        return copy;
    }
}
