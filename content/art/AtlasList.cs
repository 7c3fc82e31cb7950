using Content.Art.Skin;

namespace Content.Art;

/// <summary>All atlases. What is seen together shares one, so that it is drawn together.</summary>
public static class AtlasList
{
    public static readonly Atlas[] All =
    [
        new("Skin", () => [.. Buttons.All(), .. Panels.All(), .. Gauges.All(), .. Controls.All(), .. Messages.All(), .. Plain.All()]),
    ];
}
