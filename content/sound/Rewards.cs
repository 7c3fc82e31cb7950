using Content.Sound.Kit;

namespace Content.Sound;

/// <summary>Everything the player gets. Gold is the thumb piano, what is rare has bells.</summary>
public static class Rewards
{
    /// <summary>One tone up for each coin; they fit together in any order and to all music.</summary>
    private static readonly string[] Coins = ["c5", "d5", "e5", "g5", "a5", "c6", "d6", "e6"];

    /// <summary>The bells of each grade: the higher, the more of them.</summary>
    private static readonly (string Grade, double Apart, string Bells)[] Grades =
    [
        ("common", .10, "g5"),
        ("superior", .10, "g5 c6"),
        ("rare", .10, "g5 c6 e6"),
        ("heroic", .09, "g5 c6 e6 g6"),
        ("epic", .085, "g5 c6 e6 g6 b6"),
        ("legendary", .08, "c5 g5 c6 e6 g6 c7 e7"),
        ("mystic", .11, "d5 g#5 c6 f#6 b6 d7"),
        ("golden", .07, "c6 e6 g6 c7 g6 c7 e7 g7"),
    ];

    public static IEnumerable<Recording> All() =>
    [
        .. Coins.Select(static (tone, i) => new Recording($"reward/sfx_coin_{i + 1}", () => Play((0, Pluck(tone, .6).Damp(.22)), (.004, Bell(tone, .3, 24).Scale(.2)))) { Loudness = -31 }),
        new("reward/sfx_gem", () => Play((0, Bell("g6", .5)), (.06, Bell("d7", .6)), (0, Pluck("g5", .5)))) { Loudness = -27 },
        new("reward/sfx_reward", () => Play((0, Pluck("c5", .6)), (.09, Pluck("e5", .6)), (.18, Pluck("g5", .7)), (.27, Pluck("c6", .8)), (.29, Bell("g6", .4).Scale(.4)))) { Loudness = -24 },
        new("reward/sfx_upgrade", () => Play((0, Woods.Knock(300, .8, new(1))), (.05, Pluck("g5", .6).Damp(.25)), (.11, Pluck("c6", .6).Damp(.3)))) { Loudness = -27 },
        // What the altar's menus sell: a match and its flame, a thing taken from the cabinet, a lever that falls into place.
        new("reward/sfx_candle", () => Play((0, Woods.Block(540, .5, new(3))), (.02, Evening.Swish(.16, 2600, 1200, .3)), (.1, Pluck("e5", .5).Damp(.3)), (.16, Bell("b5", .3).Scale(.4)))) { Loudness = -28 },
        new("reward/sfx_heirloom", () => Play((0, Woods.Clack(280, 3, .7, new(6))), (.1, Pluck("c5", .55)), (.17, Pluck("g5", .6)), (.19, Bell("e6", .35).Scale(.45)))) { Loudness = -26 },
        new("reward/sfx_lever", () => Play((0, Woods.Block(430, .5, new(4))), (.11, Woods.Knock(190, .9, new(7))))) { Loudness = -27 },
        // The labs: a tone for each part of a globe that fills, the rank at its end, a flask that is set down.
        .. new[] { "c4", "d4", "e4", "g4", "a4", "c5", "d5", "e5" }.Select(static (tone, i) => new Recording($"reward/sfx_charge_{i + 1}", () => Play((0, Pluck(tone, .45).Damp(.2)), (.01, Woods.Block(300 + 40 * i, .2, new(i + 1))))) { Loudness = -31 }),
        new("reward/sfx_lab_rank", () => Play((0, Woods.Knock(230, .9, new(8))), (.05, Pluck("g5", .6)), (.12, Pluck("c6", .7)), (.14, Bell("e6", .35).Scale(.4)))) { Loudness = -25 },
        new("reward/sfx_flask", () => Play((0, Woods.Block(620, .45, new(9))), (.05, Bell("g6", .3).Scale(.35)), (.1, Pluck("d5", .4).Damp(.25)))) { Loudness = -28 },
        new("reward/sfx_order", () => Play((0, Woods.Knock(170, .8, new(10))), (.07, Pluck("e4", .5).Damp(.3)), (.12, Pluck("b3", .4)))) { Loudness = -28 },
        new("reward/sfx_lesson", () => Play((0, Woods.Clack(520, 2, .5, new(11))), (.09, Woods.Block(700, .3, new(12))), (.13, Pluck("a5", .4).Damp(.2)))) { Loudness = -28 },
        new("reward/sfx_gild", () => Play((0, Woods.Knock(280, .7, new(13))), (.04, Bell("c6", .35).Scale(.4)), (.09, Bell("e6", .3).Scale(.35)))) { Loudness = -28 },
        new("reward/sfx_rank_devil", () => Play((0, Woods.Knock(140, 1, new(14))), (.08, Pluck("e4", .7)), (.16, Pluck("b4", .7)))) { Loudness = -25 },
        new("reward/sfx_rank_ai", () => Play((0, Woods.Clack(430, 5, .7, new(15))), (.16, Pluck("a4", .6)), (.22, Pluck("e5", .7)))) { Loudness = -25 },
        new("reward/sfx_rank_cube", () => Play((0, Woods.Knock(200, .9, new(16))), (.06, Bell("g5", .5).Scale(.45)), (.13, Bell("c6", .5).Scale(.45)))) { Loudness = -25 },
        // The nexus: the core rings, and a plug falls into its socket.
        new("reward/sfx_rank_core", () => Play((0, Woods.Knock(160, .8, new(17))), (.05, Bell("a5", .5).Scale(.45)), (.12, Bell("e6", .5).Scale(.4)), (.2, Pluck("a6", .4)))) { Loudness = -25 },
        new("reward/sfx_connect", () => Play((0, Woods.Clack(360, 2, .7, new(18))), (.08, Pluck("d5", .5)), (.14, Pluck("a5", .5)), (.18, Bell("d6", .3).Scale(.35)))) { Loudness = -26 },
        // The stalls of a festival: a mallet, a hammer on hot stone, a step in the snow, a spade in the earth, the tongue of the wheel; and a friendly "next time".
        new("reward/sfx_mallet", () => Play((0, Woods.Knock(118, 1, new(19))), (.008, Woods.Knock(236, .7, new(20))), (.03, Woods.Block(410, .25, new(21))))) { Loudness = -25 },
        new("reward/sfx_anvil", () => Play((0, Woods.Knock(250, .9, new(22))), (.004, Bell("e6", .5).Scale(.5)), (.012, Bell("b6", .3).Scale(.3)))) { Loudness = -27 },
        new("reward/sfx_snow", () => Play((0, Evening.Swish(.09, 2200, 3400, .4)), (.07, Evening.Swish(.08, 1500, 2300, .3)), (.02, Woods.Knock(170, .25, new(23))))) { Loudness = -30 },
        new("reward/sfx_spade", () => Play((0, Evening.Swish(.12, 700, 1900, .5)), (.05, Woods.Knock(150, .8, new(24))), (.19, Evening.Swish(.1, 1400, 600, .3)))) { Loudness = -27 },
        new("reward/sfx_clack", () => Play((0, Woods.Block(760, .7, new(25))), (.004, Woods.Knock(380, .4, new(26))))) { Loudness = -31 },
        new("reward/sfx_next_time", () => Play((0, Pluck("e5", .5).Damp(.3)), (.13, Pluck("c5", .45).Damp(.35)), (.26, Pluck("d5", .5).Damp(.5)))) { Loudness = -27 },
        // A few strokes on the anvil; the rest of the work is silent.
        new("reward/sfx_forge", () => Play([.. new[] { 0, .34, .68 }.SelectMany(static (at, i) => new[] { (at, Woods.Knock(260, .8, new(i + 1))), (at + .01, Bell("e6", .3).Scale(.35)) })])) { Loudness = -29 },
        // The hammer, and one tone up for each step in a row.
        .. new[] { "g4", "a4", "c5", "d5", "e5", "g5" }.Select(static (tone, i) => new Recording($"reward/sfx_enhance_{i + 1}", () => Play((0, Woods.Knock(320 + 20 * i, .7, new(i + 1))), (.03, Pluck(tone, .55).Damp(.22)))) { Loudness = -28 }),
        new("reward/sfx_level_up", () => Play((0, Pluck("g4", .6)), (.08, Pluck("c5", .6)), (.16, Pluck("e5", .7)), (.24, Pluck("g5", .7)), (.36, Pluck("c6", .85)), (.36, Pluck("e5", .6)))) { Loudness = -24 },
        new("reward/sfx_rank_up", RankUp) { Loudness = -22 },
        new("reward/sfx_card_flip", () => Play((0, Evening.Swish(.11, 1500, 3800, .35)), (.1, Woods.Block(620, .4, new(2))))) { Loudness = -29 },
        // Something in the box wants to get out.
        new("reward/sfx_box_shake", () => Play((0, Woods.Knock(210, .8, new(1))), (.1, Woods.Knock(250, .6, new(2))), (.19, Woods.Knock(205, .8, new(3))), (.3, Woods.Block(480, .4, new(4))))) { Loudness = -26 },
        new("reward/sfx_box_open", () => Play((0, Woods.Clack(330, 4, .8, new(5))), (.12, Pluck("g4", .5)), (.19, Pluck("d5", .55)), (.26, Pluck("g5", .6)), (.33, Pluck("d6", .7)), (.36, Bell("g6", .4).Scale(.4)))) { Loudness = -24 },
        .. Grades.Select(static grade => new Recording($"reward/sfx_grade_{grade.Grade}", () => Ring(grade.Apart, grade.Bells)) { Loudness = -26 }),
        new("reward/sfx_grade_eternal", Peal) { Loudness = -22 },
    ];

    private static Tape Ring(double apart, string bells)
    {
        var tones = bells.Split(' ');
        // The thumb piano begins, so that also bells have a body of wood.
        return Room.Square.Play(.25, [(0, Pluck(tones[0], .4).Scale(.5)), .. tones.Select((tone, i) => (i * apart, Bell(tone, .55 + .05 * i)))]);
    }

    /// <summary>A slow peal from beyond the roofs, and the small bells answer.</summary>
    private static Tape Peal() => Room.Square.Play(.5,
        (0, Great("c4", 1)), (.95, Great("g3", .9)), (1.9, Great("a3", .9)), (2.85, Great("e3", 1)),
        (3.3, Bell("e6", .4).Scale(.5)), (3.45, Bell("g6", .45).Scale(.5)), (3.6, Bell("c7", .5).Scale(.5)), (3.75, Bell("e7", .5).Scale(.5)));

    /// <summary>The first leap of the title's theme, with the whole band.</summary>
    private static Tape RankUp()
    {
        var start = 0.0;
        Tone[] call = [.. new[] { ("g4", .16), ("c5", .16), ("e5", .16), ("g5", .32), ("e5", .16), ("c6", 1.1) }.Select(note =>
        {
            var tone = new Tone(start, note.Item2, Pitch.Of(note.Item1)!.Value, .75, start > 0);
            start += note.Item2;
            return tone;
        })];
        return Room.Square.Play(.3,
            (0, Clarinet.Play(call, new(1)).Scale(.5)), (0, Drums.Foot(.3, new(2))), (.48, Drums.Foot(.25, new(3))), (.96, Drums.Foot(.45, new(4))), (.96, Drums.Tap(.5, new(5)).Scale(.5)),
            (.96, Pluck("c4", .7)), (.98, Pluck("g4", .7)), (1.0, Pluck("e5", .7)), (1.02, Pluck("g5", .7)), (1.04, Bell("c7", .5).Scale(.4)), (1.2, Bell("g7", .4).Scale(.3)));
    }

    private static Tape Play(params (double At, float[] Track)[] tracks) => Room.Box.Play(.3, tracks);

    private static float[] Pluck(string tone, double force) => Tines.Pluck(Pitch.Of(tone)!.Value, force, new Dice(tone[0] + tone[^1]));

    private static float[] Bell(string tone, double force, double higher = 0) => Bells.Small(Pitch.Of(tone)!.Value + higher, force);

    private static float[] Great(string tone, double force) => Bells.Great(Pitch.Of(tone)!.Value, force);
}
