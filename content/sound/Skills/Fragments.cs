/*
 * Builds recordings whose sound is mixed on demand from bells, wood, drums and swishes. Several
 * come in pairs, a fuller sound followed by the one for its breaking or striking, which has a
 * loudness 3 to 7 lower. Keep that distance when changing either of a pair. Tracks may be listed
 * in any order, since the offset beside each sets its start.
 */
using Content.Sound.Kit;

namespace Content.Sound.Skills;

/// <summary>What breaks into pieces.</summary>
public static class Fragments
{
    /// <summary>
    /// The chandelier drops four bells .07 apart, the last at .21, over a clack that is listed last
    /// but starts at 0. Its break scatters five bells only .025 apart, all begun by .1, and damps
    /// them at .12 instead of .3. The noon sun climbs d4, a4, d5, f#5 in even steps of .25.
    /// </summary>
    public static IEnumerable<Recording> All() =>
    [
        new("skill/sfx_chestnut_burr", () => Play((0, Woods.Pop(160, 420, .12)), (.1, Woods.Pop(190, 480, .11).Scale(.7)), (.2, Woods.Pop(220, 540, .1).Scale(.5)))) { Loudness = -34 },
        new("skill/sfx_burr_crack", () => Play((0, Woods.Knock(150, .6, new(31)).Damp(.08)), (.01, Woods.Clack(980, 3, .4, new(32))))) { Loudness = -38 },
        new("skill/sfx_moon_shield", () => Play((0, Bell("a5", .45)), (.02, Bell("e6", .3)), (0, Woods.Clack(1400, 1, .2, new(33))))) { Loudness = -34 },
        new("skill/sfx_shield_break", () => Play((0, Bell("d6", .2).Damp(.08)), (.03, Bell("a6", .15).Damp(.06)))) { Loudness = -41 },
        new("skill/sfx_crystal_chandelier", () => Play([.. new[] { "a6", "f#6", "d6", "b5" }.Select(static (tone, i) => (.07 * i, Bell(tone, .25).Damp(.3))), (0, Woods.Clack(700, 5, .25, new(34)))])) { Loudness = -34 },
        new("skill/sfx_chandelier_break", () => Play([.. new[] { "d7", "b6", "f#6", "a6", "e6" }.Select(static (tone, i) => (.025 * i, Bell(tone, .2).Damp(.12)))])) { Loudness = -38 },
        new("skill/sfx_puppeteer_hand", () => Play((0, Woods.Clack(620, 3, .4, new(35))), (.05, Evening.Swish(.25, 500, 1900, .5)), (.42, Drums.Tap(.6, new(36))), (.5, Drums.Tap(.4, new(37))))) { Loudness = -33 },
        new("skill/sfx_flint_moon", () => Play((0, Woods.Knock(300, .5, new(38))), (.03, Evening.Swish(.35, 1800, 700, .5)))) { Loudness = -34 },
        new("skill/sfx_flint_strike", () => Play((0, Woods.Clack(1900, 2, .4, new(39)).Damp(.04)), (0, Evening.Swish(.08, 3200, 4400, .24)))) { Loudness = -41 },
        new("skill/sfx_noon_sun", () => Room.Square.Play(1.4, (0, Tines.Pluck(Pitch.Of("d4")!.Value, .4, new(40))), (.25, Tines.Pluck(Pitch.Of("a4")!.Value, .4, new(41))), (.5, Tines.Pluck(Pitch.Of("d5")!.Value, .4, new(42))), (.75, Tines.Pluck(Pitch.Of("f#5")!.Value, .4, new(43))))) { Loudness = -33 },
        new("skill/sfx_sun_burst", () => Play((0, Drums.Foot(.5, new(44))), (0, Bell("a5", .35)), (0, Evening.Swish(.3, 900, 3200, .4)))) { Loudness = -36 },
        new("skill/sfx_first_lantern", () => Room.Square.Play(1.8, (0, Bells.Great(Pitch.Of("d3")!.Value, .6).Damp(1.4)), (.2, Bell("a5", .3)), (.7, Bell("d6", .25)), (1.2, Bell("f#6", .2)))) { Loudness = -32 },
    ];

    private static Tape Play(params (double At, float[] Track)[] tracks) => Room.Box.Play(.25, tracks);

    /// <summary>
    /// Takes no dice and does not damp, so a caller that wants a short bell adds its own Damp, as
    /// the shield's break does with .08 and .06.
    /// </summary>
    private static float[] Bell(string tone, double force) => Bells.Small(Pitch.Of(tone)!.Value, force);
}
