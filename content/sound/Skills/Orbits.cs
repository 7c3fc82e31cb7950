/*
 * Gives four recordings, each mixed only when its function is called: two through Play with its
 * fixed .25, two through Room.Square with 1.
 */
using Content.Sound.Kit;

namespace Content.Sound.Skills;

/// <summary>What goes round a middle.</summary>
public static class Orbits
{
    /// <summary>
    /// The egg's pops start at 0, .11 and .22, and its plucks, though listed after them, fall
    /// between and behind at .05 and .27. The ring's plucks weaken by .04 each, from .4 to .32,
    /// before the bell.
    /// </summary>
    public static IEnumerable<Recording> All() =>
    [
        new("skill/sfx_glass_pinwheel", () => Play((0, Evening.Swish(.5, 900, 2600, .45)), (.02, Bells.Small(Pitch.Of("b5")!.Value, .2)), (.1, Bells.Small(Pitch.Of("e6")!.Value, .16)))) { Loudness = -34 },
        new("skill/sfx_painted_egg", () => Play((0, Woods.Pop(300, 440, .05)), (.11, Woods.Pop(340, 500, .05)), (.22, Woods.Pop(380, 560, .05)), (.05, Pluck("c5", .3)), (.27, Pluck("g5", .35)))) { Loudness = -34 },
        new("skill/sfx_ring_of_wishes", () => Room.Square.Play(1, (0, Pluck("a4", .4)), (.08, Pluck("d5", .36)), (.16, Pluck("f#5", .32)), (.24, Bells.Small(Pitch.Of("a5")!.Value, .2)))) { Loudness = -34 },
        new("skill/sfx_star_orrery", () => Room.Square.Play(1, (0, Woods.Clack(900, 2, .3, new(91))), (.05, Bells.Small(Pitch.Of("e5")!.Value, .3)), (.19, Bells.Small(Pitch.Of("b5")!.Value, .22)), (.33, Bells.Small(Pitch.Of("g#5")!.Value, .2)))) { Loudness = -34 },
    ];

    private static Tape Play(params (double At, float[] Track)[] tracks) => Room.Box.Play(.25, tracks);

    /// <summary>
    /// For "f#5" the seed comes from the f alone; the sharp changes just the pitch.
    /// </summary>
    private static float[] Pluck(string tone, double force) => Tines.Pluck(Pitch.Of(tone)!.Value, force, new Dice(tone[0])).Damp(.25);
}
