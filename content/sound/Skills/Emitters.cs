/*
 * Describes recordings as layers of struck, plucked and swished tracks, each with its start
 * offset, which a room mixes into a Tape when the recording's function is called. Short sounds use
 * Play; the crystal, the gate and the cloud call Room.Square themselves to set their own first
 * argument.
 */
using Content.Sound.Kit;

namespace Content.Sound.Skills;

/// <summary>What stands or drifts and fires.</summary>
public static class Emitters
{
    /// <summary>
    /// The cloud's eleven booms roll unevenly, because i % 3 * .01 shifts them: they start at 0,
    /// .085, .17, then .225. Their force falls from .62 to .12, and would drop below zero from a
    /// fourteenth boom on. The wheel's eight knocks grow instead, from .25 to .53.
    /// </summary>
    public static IEnumerable<Recording> All() =>
    [
        new("skill/sfx_paper_umbrella", () => Play((0, Evening.Swish(.2, 500, 1100, .35)), (0, Pluck("e5", .4)), (.22, Woods.Pop(520, 700, .04).Scale(.5)), (.31, Woods.Pop(610, 820, .04).Scale(.4)), (.36, Pluck("b5", .3)))) { Loudness = -34 },
        new("skill/sfx_storm_mallet", () => Play((0, Woods.Block(220, .8, new(31))), (.04, Drums.Rim(.4, new(32))), (.06, Bells.Small(Pitch.Of("g5")!.Value, .25)))) { Loudness = -33 },
        new("skill/sfx_mallet_knock", () => Play((0, Woods.Knock(250, .5, new(33)).Damp(.08)))) { Loudness = -39 },
        new("skill/sfx_dream_crystal", () => Room.Square.Play(.8, (0, Bells.Small(Pitch.Of("d6")!.Value, .25)), (.09, Bells.Small(Pitch.Of("a6")!.Value, .2)), (.18, Bells.Small(Pitch.Of("f#6")!.Value, .2)))) { Loudness = -35 },
        new("skill/sfx_fire_wheel", () => Play([(0, Evening.Swish(.7, 300, 1500, .5)), .. Enumerable.Range(0, 8).Select(static i => (i * .07, Woods.Knock(110 + 6 * i, .25 + .04 * i, new(34 + i)).Damp(.06)))])) { Loudness = -33 },
        new("skill/sfx_moon_gate", () => Room.Square.Play(1, (0, Bells.Great(Pitch.Of("a4")!.Value, .6).Damp(.8)), (.12, Tines.Pluck(Pitch.Of("e5")!.Value, .35, new(43)).Damp(.5)), (.24, Tines.Pluck(Pitch.Of("a5")!.Value, .3, new(44)).Damp(.5)))) { Loudness = -34 },
        new("skill/sfx_thunder_cloud", () => Room.Square.Play(1.1, [.. Enumerable.Range(0, 11).Select(static i => (i * .075 + i % 3 * .01, Drums.Boom(.62 - .05 * i, new(45 + i))))])) { Loudness = -33 },
    ];

    private static Tape Play(params (double At, float[] Track)[] tracks) => Room.Box.Play(.25, tracks);

    /// <summary>
    /// Damps at .25, which is why the moon gate calls Tines.Pluck itself for its .5.
    /// </summary>
    private static float[] Pluck(string tone, double force) => Tines.Pluck(Pitch.Of(tone)!.Value, force, new Dice(tone[0])).Damp(.25);
}
