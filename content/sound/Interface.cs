using Content.Sound.Kit;

namespace Content.Sound;

/// <summary>What the controls say: soft knocks on wood, two of them where something opens or closes. Keys have a touch of steel, so that nobody takes them for a brick.</summary>
public static class Interface
{
    public static IEnumerable<Recording> All() =>
    [
        new("ui/sfx_button", () => Play((0, Knock(330, .7)), (.006, Tines.Pluck(91, .5, new(2)).Damp(.03)))) { Loudness = -27 },
        new("ui/sfx_tab", () => Play((0, Knock(430, .6)), (.006, Tines.Pluck(88, .35, new(2)).Damp(.03)))) { Loudness = -28 },
        new("ui/sfx_tick", () => Play((0, Woods.Block(940, .5, new(3))))) { Loudness = -33 },
        // Once a second while a clock runs out.
        new("ui/sfx_last_seconds", () => Play((0, Woods.Block(620, .8, new(11))), (.01, Knock(210, .8)))) { Loudness = -25 },
        new("ui/sfx_toggle_on", () => Play((0, Knock(420, .5)), (.07, Knock(560, .7)))) { Loudness = -29 },
        new("ui/sfx_toggle_off", () => Play((0, Knock(520, .5)), (.07, Knock(390, .7)))) { Loudness = -29 },
        new("ui/sfx_open", () => Play((0, Knock(240, .5)), (.01, Evening.Swish(.16, 900, 2600, .2)), (.085, Knock(360, .75)))) { Loudness = -26 },
        new("ui/sfx_close", () => Play((0, Knock(340, .5)), (0, Evening.Swish(.13, 2400, 800, .17)), (.075, Knock(225, .75)))) { Loudness = -27 },
        // A board slides on its rails and comes to rest.
        new("ui/sfx_page", () => Play((0, Knock(300, .35)), (0, Evening.Swish(.19, 1100, 1900, .3)), (.15, Knock(380, .6)))) { Loudness = -28 },
        new("ui/sfx_toast", () => Play((0, Tines.Pluck(76, .5, new(4)).Damp(.3)), (.09, Tines.Pluck(81, .45, new(5)).Damp(.5)))) { Loudness = -28 },
        // The lantern spirit looks out: a chirp on a small block of wood.
        new("ui/sfx_chirp", () => Play((0, Woods.Block(1180, .35, new(7))), (.075, Woods.Block(1570, .45, new(8))))) { Loudness = -32 },
        // No is a dull double knock that falls.
        new("ui/sfx_error", () => Play((0, Knock(196, .9)), (.11, Knock(147, 1)))) { Loudness = -26 },
    ];

    private static Tape Play(params (double At, float[] Track)[] tracks) => Room.Box.Play(.3, tracks);

    private static float[] Knock(double hertz, double force) => Woods.Knock(hertz, force, new Dice((int)hertz));
}
