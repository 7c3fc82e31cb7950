/*
 * Assembles recordings from single strokes and from runs made by index, spread into one list of
 * tracks beside the fixed ones. The room mixes that list when the recording's function is called:
 * Box through Play, or Square where a mix sets its own first argument.
 */
using Content.Sound.Kit;

namespace Content.Sound.Skills;

/// <summary>What comes in showers.</summary>
public static class Volleys
{
    /// <summary>
    /// The top's nine taps begin at .08, after the block, and end at .44 while their force fades
    /// from .26 to .1; they use seeds 94 to 102, so a longer run would reach the sword's 104. The
    /// mirror's four plucks all start at 0 and sound as one chord.
    /// </summary>
    public static IEnumerable<Recording> All() =>
    [
        new("skill/sfx_oil_lamp", () => Play((0, Evening.Swish(.22, 500, 1200, .4)), (0, Woods.Knock(300, .35, new(92))), (.1, Pluck("f5", .3)))) { Loudness = -34 },
        new("skill/sfx_lamp_clink", () => Play((0, Bells.Small(Pitch.Of("g6")!.Value, .2).Damp(.08)), (.02, Evening.Swish(.2, 900, 300, .3)))) { Loudness = -40 },
        new("skill/sfx_spinning_top", () => Play([(0, Woods.Block(260, .5, new(93))), .. Enumerable.Range(0, 9).Select(static i => (.08 + i * .045, Drums.Tap(.26 - .02 * i, new(94 + i))))])) { Loudness = -34 },
        new("skill/sfx_wishing_meteor", () => Room.Square.Play(.9, [(0, Evening.Swish(.6, 3800, 1200, .5)), .. new[] { "b6", "g6", "e6", "d6", "b5" }.Select(static (tone, i) => (i * .06, Bells.Small(Pitch.Of(tone)!.Value, .16)))])) { Loudness = -35 },
        new("skill/sfx_prism_mirror", () => Room.Square.Play(1, [.. new[] { "c5", "e5", "g5", "b5" }.Select(static tone => (0d, Tines.Pluck(Pitch.Of(tone)!.Value, .35, new Dice(tone[0])).Damp(.6)))])) { Loudness = -33 },
        new("skill/sfx_dawn_sword", () => Room.Square.Play(.8, (0, Evening.Swish(.16, 2600, 900, .5)), (0, Woods.Knock(420, .2, new(105))), (.14, Woods.Block(170, .6, new(104))), (.14, Bells.Small(Pitch.Of("a5")!.Value, .3)), (.2, Bells.Small(Pitch.Of("e6")!.Value, .15)))) { Loudness = -34 },
    ];

    private static Tape Play(params (double At, float[] Track)[] tracks) => Room.Box.Play(.25, tracks);

    private static float[] Pluck(string tone, double force) => Tines.Pluck(Pitch.Of(tone)!.Value, force, new Dice(tone[0])).Damp(.25);
}
