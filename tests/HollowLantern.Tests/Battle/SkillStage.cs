using System.Numerics;

namespace HollowLantern.Tests.Battle;

/// <summary>Fires a skill that the test describes: "carrier" are its toys, and what they fire is "bt".</summary>
public abstract class SkillStage : BulletStage
{
    protected const int Starless = 1, Starred = 101;

    private readonly HashSet<int> _seen = [];

    /// <summary>Each "bt", with the place that it breaks at.</summary>
    protected List<Shot> Fired { get; } = [];

    protected override MasterTables Tables()
    {
        var tables = base.Tables();
        tables.WeaponSetting = new() { StandardPower = 1, SpecialGradeEnhances = [100, 200, 300] };
        return tables;
    }

    protected void Begin(string template, int level = Starless, string carrier = "")
    {
        AddXml("Game/Bullet/Prefab/carrier", carrier);
        AddXml("Game/Bullet/Prefab/bt", "<GameBullet id='bt' type='point' deadTime='0'><properties range='10 0' spd='3000'/></GameBullet>");
        AddXml("Game/Skill/Prefab/sk", template);
        Game.CreateSkill(new() { Id = 5007, Level = level }, "sk", HollowLantern.Game.PlayerTeam, null, null, 0f);
    }

    /// <summary>Plays on, and answers when something was fired, in seconds since the first shot.</summary>
    protected List<float> Watch(float seconds, float frame = 1 / 60f)
    {
        var times = new List<float>();
        for (var time = 0f; time < seconds; time += frame)
        {
            Play(seconds: frame);
            foreach (var bullet in Game.Bullets)
            {
                if (bullet.Id != "bt" || !bullet.IsValid || !_seen.Add(bullet.SequenceId)) continue;
                var shot = new Shot { From = bullet.AttackInfo.FirePosition, Way = bullet.AttackInfo.Direction };
                bullet.OnBulletBreak += broken => shot.To = PlaceOf(broken);
                Fired.Add(shot);
                times.Add(time);
            }
        }
        return times.ConvertAll(time => time - times[0]);
    }

    protected sealed class Shot
    {
        public Vector2 From, To, Way;
    }
}
