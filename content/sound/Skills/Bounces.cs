/*
 * Lists recordings for skills, each with a name, a function that mixes it and a loudness. Building
 * the list makes no sound: tones are struck and mixed when a recording's function is called. Mixes
 * start their tracks at the given offsets and go through the shared Play, except the storm bell,
 * which picks another room and its own setting.
 */
using Content.Sound.Kit;

namespace Content.Sound.Skills;

/// <summary>What leaps from target to target.</summary>
public static class Bounces
{
    /// <summary>
    /// The beetle is six clacks .055 apart: the last starts at .275 with 1450 instead of 1250, and
    /// seed 14. Other seeds here avoid 9 to 14, so no two clacks share one.
    /// </summary>
    public static IEnumerable<Recording> All() =>
    [
        new("skill/sfx_temari_ball", () => Play((0, Pluck("d5", .5)), (.09, Pluck("a5", .4)))) { Loudness = -33 },
        new("skill/sfx_temari_tap", () => Play((0, Woods.Pop(240, 380, .04)))) { Loudness = -39 },
        new("skill/sfx_firefly_spark", () => Play((0, Bells.Small(Pitch.Of("e6")!.Value, .3)), (.05, Bells.Small(Pitch.Of("b6")!.Value, .25)), (0, Evening.Swish(.18, 2400, 5200, .2)))) { Loudness = -34 },
        new("skill/sfx_koi_streamer", () => Play((0, Woods.Pop(180, 300, .05).Scale(.5)), (0, Evening.Swish(.34, 400, 1300, .6)), (.06, Woods.Pop(210, 460, .09)), (.17, Woods.Pop(260, 560, .07).Scale(.6)))) { Loudness = -34 },
        new("skill/sfx_koi_snap", () => Play((0, Woods.Clack(880, 2, .5, new(3))))) { Loudness = -40 },
        new("skill/sfx_harvest_pumpkin", () => Play((0, Drums.Boom(.7, new(4))), (.08, Woods.Knock(165, .6, new(5))), (.17, Woods.Knock(196, .5, new(6))))) { Loudness = -33 },
        new("skill/sfx_pumpkin_thud", () => Play((0, Woods.Knock(140, .5, new(7)).Damp(.07)))) { Loudness = -39 },
        new("skill/sfx_storm_bell", () => Room.Square.Play(1.2, (0, Bells.Great(Pitch.Of("d4")!.Value, .7).Damp(.9)), (0, Woods.Knock(98, .5, new(8))))) { Loudness = -32 },
        new("skill/sfx_clockwork_beetle", () => Play([.. Enumerable.Range(0, 6).Select(static i => (i * .055, Woods.Clack(1250 + 40 * i, 1, .4, new(9 + i))))])) { Loudness = -35 },
        new("skill/sfx_beetle_tick", () => Play((0, Woods.Clack(1500, 1, .3, new(20)).Damp(.02)))) { Loudness = -44 },
    ];

    private static Tape Play(params (double At, float[] Track)[] tracks) => Room.Box.Play(.25, tracks);

    /// <summary>
    /// The seed is the letter's character code, 100 for "d5", so a tone is plucked from the same
    /// seed each time. A name that Pitch.Of answers with null throws at Value, and only once the
    /// recording is mixed.
    /// </summary>
    private static float[] Pluck(string tone, double force) => Tines.Pluck(Pitch.Of(tone)!.Value, force, new Dice(tone[0])).Damp(.25);
}
