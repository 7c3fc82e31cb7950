using System.Collections;
using Engine;
using static HollowLantern.BulletBehaviour;

namespace HollowLantern;

// Values that follow the weapon's special grade. In templates "5", "3, then 5" from the first star on, or "@bt_egg_cnt" for
// two rows of the table of parameters: that one and "bt_egg_cnt_l".
public abstract partial class GameSkill
{
    /// <summary>The value for the weapon's grade; an empty one when there is none.</summary>
    private protected GenericValue Value(GradeParameterSet? set) => set?.Get(_specialGradeFlag)?.Get() ?? GenericValue.Empty;

    public readonly record struct GradeParameter(SpecialGradeType SpecialGrade, ParameterValue Value);

    /// <summary>A value for each grade. It lists its texts, so that the content check can look up names among them.</summary>
    public sealed class GradeParameterSet : IWritten<GradeParameterSet>, IEnumerable<string>
    {
        public GradeParameter[] Parameters = [];

        public ParameterValue? Get(SpecialGradeType grade) => Best(Parameters, grade, static item => item.SpecialGrade)?.Value;

        static GradeParameterSet IWritten<GradeParameterSet>.Read(Given given) =>
            new() { Parameters = Array.ConvertAll(ReadGrades(given, given.Text), static part => new GradeParameter(part.Grade, part.Given.Read<ParameterValue>()!)) };

        public IEnumerator<string> GetEnumerator() => Parameters.Select(static item => item.Value.TableKey ?? item.Value.Value.Value ?? "").GetEnumerator();
        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
    }

    public readonly record struct GradeBulletParam(SpecialGradeType SpecialGrade, GameBulletParams Value);

    /// <summary>What a skill changes about its bullets, for each grade: "atk @bt_egg_atk, spd 900, then 1100".</summary>
    public sealed class GradeBulletParamSet : IWritten<GradeBulletParamSet>
    {
        public GradeBulletParam[] Params = [];

        public GameBulletParams? Get(SpecialGradeType grade) => Best(Params, grade, static item => item.SpecialGrade)?.Value;

        static GradeBulletParamSet IWritten<GradeBulletParamSet>.Read(Given given) => new()
        {
            Params =
            [
                new(SpecialGradeType.Normal, GameBulletParams.Read(given, SpecialGradeType.Normal)),
                new(SpecialGradeType.Special1, GameBulletParams.Read(given, SpecialGradeType.Special1)),
            ],
        };
    }

    /// <summary>The item for the highest grade up to this one; the later of two that are equal.</summary>
    private static T? Best<T>(T[]? items, SpecialGradeType grade, Func<T, SpecialGradeType> gradeOf) where T : struct
    {
        var (best, found) = (SpecialGradeType.None, default(T?));
        foreach (var item in items ?? [])
            if (gradeOf(item) is var own && own <= grade && own >= best) (best, found) = (own, item);
        return found;
    }

    /// <summary>A text for all grades, or one for those below the first star and one for those from it on.</summary>
    internal static (SpecialGradeType Grade, Given Given)[] ReadGrades(Given given, string text)
    {
        const string Then = ", then ";
        text += " "; // So that a "then" without anything behind it is seen.
        var cut = text.IndexOf(Then, StringComparison.Ordinal);
        var (normal, special) = cut >= 0 ? (text[..cut].Trim(), text[(cut + Then.Length)..].Trim()) : text is ['@', ..] ? (text.Trim(), text.Trim() + "_l") : (text.Trim(), null);
        if (normal.Length == 0 || special?.Length == 0) throw new FieldException($"\"{text}\" lacks a value for a grade: \"3, then 5\"");
        return special is null
            ? [(SpecialGradeType.None, given.With(normal))]
            : [(SpecialGradeType.Normal, given.With(normal)), (SpecialGradeType.Special1, given.With(special))];
    }
}
