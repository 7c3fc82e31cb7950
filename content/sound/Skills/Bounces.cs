using Content.Sound.Kit;

namespace Content.Sound.Skills;

/// <summary>What leaps from target to target.</summary>
public static class Bounces
{
    public static IEnumerable<Recording> All() =>
    [
        new("skill/sfx_temari_ball", () => Room.Box.Play(.3, (0, Tines.Pluck(Pitch.Of("d5")!.Value, .5, new(1)).Damp(.25)), (.09, Tines.Pluck(Pitch.Of("a5")!.Value, .4, new(2)).Damp(.25)))) { Loudness = -33 },
        new("skill/sfx_temari_tap", () => Room.Box.Play(.1, (0, Woods.Pop(240, 380, .04)))) { Loudness = -39 },
    ];
}
