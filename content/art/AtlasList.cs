using Content.Art.Battle;
using Content.Art.Skin;
using Content.Art.Stage;
using Content.Art.Theme;
using Content.Art.Title;

namespace Content.Art;

/// <summary>All atlases. What is seen together shares one, so that it is drawn together.</summary>
public static class AtlasList
{
    public static readonly Atlas[] All =
    [
        new("Skin", () => [.. Buttons.All(), .. Panels.All(), .. Gauges.All(), .. Controls.All(), .. Messages.All(), .. Plain.All(), .. FlatGlyphs.All()]),
        new("Stage", () => [.. Theatre.All(), .. Hangings.All()]),
        new("Battle", () => [.. FieldBricks.All(), .. Flights.All()]),
        new("Theme", Grounds.All),
        new("Title", TitleScreen.All),
    ];
}
