/*
 * Loads each skill template and looks for bullets without damage that would still flash, bullet
 * fields left empty, and sub-skills that lead back to themselves. Run joins the faults that a
 * skill tells of itself with those of BulletFaults and CircleFaults, and gives each the path of
 * its template. The templates must be in the app's resources before it runs, since sub-skills and
 * bullets are loaded from there by name.
 */
using System.Reflection;
using Engine;
using HollowLantern;

namespace Content.Templates;

/// <summary>Finds skills that would do nothing, or the wrong thing, though each of their values can be read.</summary>
internal static class SkillCheck
{
    private const string Folder = "Game/Skill/Prefab/";

    /// <summary>
    /// The way of CircleFaults starts with the skill's own short name, the path without its folder,
    /// because SubSkills name each other like that.
    /// </summary>
    public static IEnumerable<Fault> Run(Application app, IEnumerable<string> paths) =>
        from path in paths
        where path.StartsWith(Folder, StringComparison.Ordinal)
        let skill = app.Resources.Load<Template>(path, log: false)?.Root.Get<GameSkill>()
        where skill is not null
        from fault in skill.Faults().Concat(BulletFaults(app, skill)).Concat(CircleFaults(app, skill, [path[Folder.Length..]]))
        select new Fault(path, 1, $"{skill.GetType().Name}: {fault}");

    private static IEnumerable<string> BulletFaults(Application app, GameSkill skill)
    {
        foreach (var field in FieldsOf(skill.GetType()))
        {
            // Bullets are found by attribute, not by the field's name, so a new skill class is
            // covered once its field is marked. The field may hold one id or several.
            if (field.GetCustomAttribute<FieldAttribute>()?.Names != "bullet") continue;
            string[] bullets = field.GetValue(skill) switch { string id => [id], IEnumerable<string> ids => [.. ids], _ => [] };
            if (bullets.Length == 0) yield return $"{field.Name} names no bullet";
            // The attribute names the field that holds the damage of these bullets. If that block
            // strikes, none of them can flash in vain; without a block each is looked at.
            var block = field.GetCustomAttribute<StrikesAttribute>()?.BulletParams;
            if (block is not null && Strikes(FieldsOf(skill.GetType()).First(other => other.Name == block).GetValue(skill))) continue;
            foreach (var id in bullets.Where(id => Flashes(app, id))) yield return InVain(id);
        }
        // Clips carry bullets of their own. An id that stands both in the list and alone is told
        // once, thanks to Distinct.
        foreach (var clip in skill.Plan.Where(static clip => !clip.Params.Atk.IsEnabled))
            foreach (var id in clip.BulletIdList.Append(clip.BulletId).Distinct().Where(id => Flashes(app, id))) yield return InVain(id);
    }

    /// <summary>
    /// A bullet that can't be loaded counts as not flashing, since null doesn't match the pattern.
    /// </summary>
    private static bool Flashes(Application app, string bullet) =>
        app.Resources.Load<Template>("Game/Bullet/Prefab/" + bullet, log: false)?.Root.Get<GameBullet>() is { NoHitWhenZeroAtk: false };

    private static string InVain(string bullet) =>
        $"\"{bullet}\" deals no damage here, but would flash and sound at every brick: give it an atk, or noHitWhenZeroAtk=\"true\"";

    /// <summary>Skills that begin where bullets of others break must not lead back to themselves.</summary>
    private static IEnumerable<string> CircleFaults(Application app, GameSkill skill, string[] way)
    {
        // The way holds only the skills between the first one and here, and each branch gets its
        // own copy. So a skill reached by two branches is no fault, while a, b, a is. Stopping at
        // the first repeat is what ends the recursion.
        foreach (var next in skill.Plan.SelectMany(static clip => clip.SubSkills))
        {
            if (way.Contains(next)) yield return $"its subSkills go round in a circle: {string.Join(", ", way)}, {next}";
            else if (app.Resources.Load<Template>(Folder + next, log: false)?.Root.Get<GameSkill>() is { } sub)
                foreach (var fault in CircleFaults(app, sub, [.. way, next])) yield return fault;
        }
    }

    /// <summary>Whether a block gives damage, for weapons of every grade.</summary>
    private static bool Strikes(object? block) => block switch
    {
        GameBulletParams one => one.Atk.IsEnabled,
        GameSkill.GradeBulletParamSet all => all.Params.Length > 0 && all.Params.All(static item => item.Value.Atk.IsEnabled),
        _ => false,
    };

    private static IEnumerable<FieldInfo> FieldsOf(Type type)
    {
        // GetFields doesn't return the private fields of base classes, so each class is asked for
        // its own, up to but without Component.
        for (var at = type; at is not null && at != typeof(Component); at = at.BaseType!)
            foreach (var field in at.GetFields(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly)) yield return field;
    }
}
