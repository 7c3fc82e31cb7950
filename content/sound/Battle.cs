using Content.Sound.Kit;

namespace Content.Sound;

/// <summary>
/// The battle is heard for hours and many times a second: everything is short, dry and soft, and no two stages of a
/// brick sound alike.
/// </summary>
public static class Battle
{
    /// <summary>The weaker a brick, the higher it rings.</summary>
    private static readonly double[] Stages = [392, 466, 554, 659, 784];

    public static IEnumerable<Recording> All() =>
    [
        new("battle/sfx_fire_ball", () => Play((0, Woods.Pop(300, 520, .05)))) { Loudness = -36 },
        new("battle/sfx_fire_dart", () => Play((0, Woods.Pop(620, 900, .03).Scale(.5)), (0, Evening.Swish(.09, 2600, 4600, .35)))) { Loudness = -37 },
        new("battle/sfx_fire_spinner", () => Play((0, Woods.Pop(420, 640, .02).Scale(.3)), (0, Whir(.22, 34)))) { Loudness = -36 },
        new("battle/sfx_fire_bomb", () => Play((0, Woods.Pop(170, 300, .08)), (0, Woods.Knock(230, .6, new(1))))) { Loudness = -33 },
        new("battle/sfx_fire_pot", () => Play((0, Woods.Pop(170, 300, .08).Scale(.7)), (.01, Evening.Swish(.16, 500, 1500, .5)))) { Loudness = -34 },
        new("battle/sfx_blast", () => Play((0, Woods.Knock(88, .9, new(3))), (.012, Woods.Clack(190, 4, .5, new(4))), (0, Evening.Swish(.22, 300, 900, .6)))) { Loudness = -31 },
        new("battle/sfx_blast_ember", () => Play((0, Woods.Pop(150, 240, .09)), (.01, Evening.Swish(.3, 700, 2600, .7)), (.05, Woods.Clack(900, 5, .16, new(5))))) { Loudness = -32 },
        new("battle/sfx_fire_beam", () => Play((0, Hum("a5", .2)))) { Loudness = -36 },
        .. Stages.Select(static (hertz, i) => new Recording($"battle/sfx_hit_{i + 1}", () => Play((0, Woods.Block(hertz, .6, new(i))))) { Loudness = -33 }),
        new("battle/sfx_hit_critical", () => Play((0, Woods.Block(523, .9, new(7))), (0, Woods.Block(784, .8, new(8))), (.045, Woods.Block(1047, .7, new(9))))) { Loudness = -29 },
        new("battle/sfx_bounce", () => Play((0, Woods.Knock(610, .4, new(1)).Damp(.03)))) { Loudness = -38 },
        .. Enumerable.Range(1, 3).Select(static i => new Recording($"battle/sfx_break_wood_{i}", () => Play((0, Woods.Clack(430 + 45 * i, 4, .9, new(20 + i))))) { Loudness = -29 }),
        new("battle/sfx_break_gold", () => Play((0, Woods.Clack(420, 3, .7, new(31))), (.03, Pluck("e5")), (.08, Pluck("g5")), (.13, Pluck("c6")))) { Loudness = -27 },
        new("battle/sfx_break_gem", () => Play((0, Woods.Clack(520, 3, .7, new(32))), (.03, Bells.Small(91, .4).Scale(.5)), (.08, Bells.Small(98, .4).Scale(.5)))) { Loudness = -27 },
        new("battle/sfx_break_chest", () => Play((0, Woods.Knock(170, 1, new(33))), (.02, Woods.Clack(300, 6, .9, new(34))), (.1, Pluck("c5")), (.16, Pluck("g5")))) { Loudness = -26 },
        new("battle/sfx_break_monster", () => Play((0, Woods.Knock(120, 1, new(35))), (.03, Woods.Clack(250, 7, 1, new(36))), (.12, Woods.Knock(95, .9, new(37))))) { Loudness = -25 },
        new("battle/sfx_wall_thud", () => Play((0, Woods.Knock(82, 1, new(38)).Damp(.16)), (.012, Woods.Clack(210, 3, .35, new(39))))) { Loudness = -30 },
    ];

    private static Tape Play(params (double At, float[] Track)[] tracks) => Room.Box.Play(.2, tracks);

    private static float[] Pluck(string tone) => Tines.Pluck(Pitch.Of(tone)!.Value, .5, new Dice(tone[0])).Damp(.3);

    /// <summary>Blades that cut the air some times a second.</summary>
    private static float[] Whir(double seconds, double cuts)
    {
        var track = Evening.Swish(seconds, 900, 1900, 1);
        for (var i = 0; i < track.Length; i++) track[i] *= (float)(.55 + .45 * Math.Sin(2 * Math.PI * cuts * i / Tape.Rate));
        return track;
    }

    private static float[] Hum(string tone, double seconds) =>
        Clarinet.Play([new(0, seconds, Pitch.Of(tone)!.Value, .5)], new(1)).Mix(Evening.Swish(seconds, 1200, 3000, .1), 1);
}
