using Content.Art.Battle;
using Content.Art.Icons;
using Content.Art.Skin;
using Content.Art.Stage;
using Content.Art.Theme;
using Content.Art.Title;

namespace Content.Art;

/// <summary>All atlases. What is seen together shares one, so that it is drawn together.</summary>
public static class AtlasList
{
    private static readonly Things Things = TableThings.Of(Balance.BalanceList.Make());

    public static readonly Atlas[] All =
    [
        new("Skin", () => [.. Buttons.All(), .. Panels.All(), .. Gauges.All(), .. Controls.All(), .. Messages.All(), .. Plain.All(), .. Marks.All(), .. Digits.All(), .. Symbols.All()]),
        new("Stage", () => [.. Theatre.All(), .. Hangings.All()]),
        new("Battle", () => [.. FieldBricks.All(Things), .. Flights.All()], "Game/atlas_entity") { Data = (Things.Bricks, Things.Events) },
        new("Theme", Grounds.All),
        new("Title", TitleScreen.All),
        new("Icons", () => [.. Backgrounds.All(), .. Currencies.All(Things), .. Goods.All(Things)], "Icon/atlas_icon") { Sources = "Icons", Data = Things },
        new("Icons2", () => [.. Cards.All(Things.Cards), .. Relics.All(Things)], "Icon/atlas_icon_2") { Sources = "Icons", Data = Things },
        new("IconsUpgrade", () => Upgrades.Research(Things.Research), "Icon/atlas_icon_upgrade") { Sources = "Icons", Data = Things },
        new("IconsUpgrade2", () => Upgrades.Others(Things), "Icon/atlas_icon_upgrade_2") { Sources = "Icons", Data = Things },
        new("IconsRank", () => Ranks.All(Things), "Icon/atlas_icon_rank") { Sources = "Icons", Data = Things },
        new("IconsSingle", () => Shelves.All(Things)) { Sources = "Icons", Data = Things },
    ];
}
