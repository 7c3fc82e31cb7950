using System.Reflection;
using Engine;
using HollowLantern;

namespace Content.Templates;

/// <summary>Finds skills that would do nothing, or the wrong thing, though each of their values can be read.</summary>
internal static class SkillCheck
{
    public static IEnumerable<Fault> Run(Application app, IEnumerable<string> paths) =>
        from path in paths
        where path.StartsWith("Game/Skill/Prefab/", StringComparison.Ordinal)
        let skill = app.Resources.Load<Template>(path, log: false)?.Root.Get<GameSkill>()
        where skill is not null
        from fault in skill.Faults().Concat(BulletFaults(app, skill))
        select new Fault(path, 1, $"{skill.GetType().Name}: {fault}");

    private static IEnumerable<string> BulletFaults(Application app, GameSkill skill)
    {
        foreach (var field in FieldsOf(skill.GetType()))
        {
            if (field.GetCustomAttribute<FieldAttribute>()?.Names != "bullet") continue;
            string[] bullets = field.GetValue(skill) switch { string id => [id], IEnumerable<string> ids => [.. ids], _ => [] };
            if (bullets.Length == 0) yield return $"{field.Name} names no bullet";
            var block = field.GetCustomAttribute<StrikesAttribute>()?.BulletParams;
            if (block is not null && Strikes(FieldsOf(skill.GetType()).First(other => other.Name == block).GetValue(skill))) continue;
            foreach (var id in bullets)
                if (app.Resources.Load<Template>("Game/Bullet/Prefab/" + id, log: false)?.Root.Get<GameBullet>() is { NoHitWhenZeroAtk: false })
                    yield return $"\"{id}\" deals no damage here, but would flash and sound at every brick: give it an atk{(block is null ? "" : $" in {block}")}, or noHitWhenZeroAtk=\"true\"";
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
        for (var at = type; at is not null && at != typeof(Component); at = at.BaseType!)
            foreach (var field in at.GetFields(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly)) yield return field;
    }
}
