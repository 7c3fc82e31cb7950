/*
 * Holds the values with which a skill overrides its bullets' template, and writes them into a
 * Property. Text in the short form goes through Read, which splits it into names and values, picks
 * the value for the grade and hands it to Switch, which checks and stores it; any other form is
 * read field by field. Set then copies the parameters whose Get gives a value. Atk is not among
 * them, since the attack takes it.
 */
using System.Globalization;
using Engine;

namespace HollowLantern;

/// <summary>
/// What a skill changes about its bullets. Whatever is switched off stays as their template has it. In templates short,
/// "atk @bt_egg_atk, spd 900", or as an element with its fields.
/// </summary>
public sealed class GameBulletParams : IWritten<GameBulletParams>
{
    /// <summary>Belongs to the attack, which takes it by <see cref="GameAttackInfo.SetBulletParams"/>.</summary>
    public ToggleParameter Atk = new("1.0+e0");
    public ToggleParameter LifeTime = new("5"), FireDelay = new("0"), Spd = new("500"), Accel = new("0"), Range = new("100");
    public ToggleParameter Rotation = new("0"), RotationAccel = new("0"), BounceOnFieldEdge = new("false"), CustomTick = new("0");

    public void Set(GameBullet.Property property)
    {
        Set(LifeTime, ref property.LifeTime);
        Set(FireDelay, ref property.FireDelay);
        Set(Spd, ref property.Spd);
        Set(Accel, ref property.Accel);
        if (Range.Get()?.VectorValue is { } range) property.Range = new(range.X, range.Y);
        Set(Rotation, ref property.Rotation);
        Set(RotationAccel, ref property.RotationAccel);
        if (BounceOnFieldEdge.Get() is { } bounce) property.BounceOnFieldEdge = bounce.BoolValue;
        Set(CustomTick, ref property.CustomTick);
    }

    private static void Set(in ToggleParameter parameter, ref float value)
    {
        // When Get gives null, the value already in the property stays.
        if (parameter.Get() is { } changed) value = changed.FloatValue;
    }

    static GameBulletParams IWritten<GameBulletParams>.Read(Given given) =>
        given.IsText(out _) ? Read(given, BulletBehaviour.SpecialGradeType.None) : given.ReadFields<GameBulletParams>();

    /// <summary>The short form, with the values that one grade has.</summary>
    internal static GameBulletParams Read(Given given, BulletBehaviour.SpecialGradeType grade)
    {
        var made = new GameBulletParams();
        var parts = given.Text.Split(',', StringSplitOptions.TrimEntries);
        for (var i = 0; i < parts.Length; i++)
        {
            // An empty text or a comma at the end leaves a part without a value, which is rejected
            // here.
            if (parts[i].Split(' ', 2, StringSplitOptions.TrimEntries) is not [var name, { Length: > 0 } value])
                throw new FieldException($"\"{parts[i]}\" is no name with a value, as in \"atk 2, spd 900\"");
            if (i + 1 < parts.Length && parts[i + 1].StartsWith("then ", StringComparison.Ordinal)) value += ", " + parts[++i];
            var choices = GameSkill.ReadGrades(given, value);
            if (choices.Length > 1 && grade == BulletBehaviour.SpecialGradeType.None)
            {
                // Without a grade, several values are accepted only when the text starts with @,
                // and then the first one counts.
                if (value[0] != '@') throw new FieldException($"\"{value}\": these parameters are the same for all grades");
                choices = choices[..1];
            }
            // Special1 takes the last choice, other grades the first; with a single choice both
            // are the same. A name given twice keeps its later value.
            made.Switch(name, (grade == BulletBehaviour.SpecialGradeType.Special1 ? choices[^1] : choices[0]).Given);
        }
        return made;
    }

    private void Switch(string name, Given value)
    {
        // A value with @ passes unchecked. Others must be readable in full: "100/50" passes for
        // range, "100/" doesn't, because each part has to be a number.
        if (value.Text is not ['@', ..] && !IsReadable(name, value.Text)) throw new FieldException($"\"{value.Text}\" is no value for {name}");
        var parameter = value.Read<ToggleParameter>();
        switch (name)
        {
            case "atk": Atk = parameter; break;
            case "lifeTime": LifeTime = parameter; break;
            case "fireDelay": FireDelay = parameter; break;
            case "spd": Spd = parameter; break;
            case "accel": Accel = parameter; break;
            case "range": Range = parameter; break;
            case "rotation": Rotation = parameter; break;
            case "rotationAccel": RotationAccel = parameter; break;
            case "bounceOnFieldEdge": BounceOnFieldEdge = parameter; break;
            case "customTick": CustomTick = parameter; break;
            default: throw new FieldException($"bullets have no \"{name}\"; there are atk, lifeTime, fireDelay, spd, accel, range, rotation, rotationAccel, bounceOnFieldEdge, customTick");
        }
    }

    /// <summary>What can't be read would be 0 in the battle.</summary>
    private static bool IsReadable(string name, string text) => name == "bounceOnFieldEdge"
        ? bool.TryParse(text, out _)
        : text.Split('/').All(static part => float.TryParse(part, NumberStyles.Float, CultureInfo.InvariantCulture, out _));
}
