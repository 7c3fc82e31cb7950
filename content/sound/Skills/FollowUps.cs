/*
 * Holds the mixes of several skill sounds, some written out track by track, others computed from
 * an index so that rhythm and force follow a formula. Each is a function that runs only when its
 * recording is rendered, through Play or, for the volcano, straight through Room.Square.
 */
using Content.Sound.Kit;

namespace Content.Sound.Skills;

/// <summary>What leaves something where it ends.</summary>
public static class FollowUps
{
    /// <summary>
    /// The bee's force rises from .2 to .32 at its fifth and sixth tones and falls back to .2 at
    /// the tenth, by Math.Min(i, 9 - i). The keg slows down: i * i * .006 puts its blocks at 0,
    /// .086, .184, .294 and .416, each gap .012 longer than the last.
    /// </summary>
    public static IEnumerable<Recording> All() =>
    [
        // Two neighbouring tones, quickly in turn.
        new("skill/sfx_honey_bee", () => Play([.. Enumerable.Range(0, 10).Select(static i => (i * .042, Tines.Pluck(Pitch.Of(i % 2 == 0 ? "b4" : "c5")!.Value, .2 + .03 * Math.Min(i, 9 - i), new(60 + i)).Damp(.06)))])) { Loudness = -34 },
        new("skill/sfx_hive_pop", () => Play((0, Woods.Pop(150, 420, .07)), (.03, Drums.Tap(.4, new(71))))) { Loudness = -37 },
        new("skill/sfx_cherry_basket", () => Play((0, Woods.Pop(260, 420, .05)), (.03, Pluck("g5", .35)), (.1, Woods.Pop(330, 520, .05)), (.13, Pluck("e5", .35)), (.2, Woods.Pop(400, 640, .05)), (.23, Pluck("c5", .4)))) { Loudness = -34 },
        new("skill/sfx_small_tap", () => Play((0, Woods.Pop(200, 310, .035)))) { Loudness = -41 },
        new("skill/sfx_powder_keg", () => Play([.. Enumerable.Range(0, 5).Select(static i => (i * .08 + i * i * .006, Woods.Block(130 + i % 2 * 24, .5 - .05 * i, new(72 + i))))])) { Loudness = -33 },
        new("skill/sfx_small_blast", () => Play((0, Drums.Boom(.6, new(78))), (0, Evening.Swish(.16, 700, 200, .4)))) { Loudness = -38 },
        new("skill/sfx_night_rocket", () => Play((0, Drums.Rim(.7, new(79))), (0, Evening.Swish(.7, 500, 3600, .7)), (.3, Bells.Small(Pitch.Of("c6")!.Value, .07)))) { Loudness = -34 },
        new("skill/sfx_clay_volcano", () => Room.Square.Play(.8, (0, Drums.Boom(.8, new(80))), (.1, Drums.Boom(.5, new(81))), (.18, Woods.Pop(140, 260, .14)), (.34, Woods.Pop(160, 310, .12)), (.48, Woods.Pop(180, 360, .1).Scale(.7)))) { Loudness = -33 },
    ];

    private static Tape Play(params (double At, float[] Track)[] tracks) => Room.Box.Play(.25, tracks);

    /// <summary>
    /// Only the letter seeds the dice, so g5 and g4 would share a seed.
    /// </summary>
    private static float[] Pluck(string tone, double force) => Tines.Pluck(Pitch.Of(tone)!.Value, force, new Dice(tone[0])).Damp(.25);
}
