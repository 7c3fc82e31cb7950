using static Content.Art.Palette;

namespace Content.Art.Skin;

/// Signs for tools, tabs and notes, each in three makes: "Glyph/lock" is flat and white, to be tinted; "Tab/lock" is
/// lacquered, for ivory keys; "Toy/lock" has a wooden rim and stands on anything.
public static class Symbols
{
    private const float Flat = 40, Size = 48;

    /// Lacquer, then names of the icon set. In paths they are written in snake case.
    private const string Table =
        """
        cherry CloseThick Delete Heart Alert ExclamationThick CandelabraFire Target Bomb Power Stop Skull HeartBroken Logout
        tangerine Fire ChevronDoubleUp Hammer Anvil Bullhorn Map Flag TrendingUp Lantern Campfire Kite Calculator
        honey ArrowUpBold Star StarOutline Crown Bell Flash Key Trophy Lightbulb WhiteBalanceSunny Candle Coins Cash Medal Creation Finance Gift PiggyBank
        leaf CheckBold PlusThick PartyPopper Leaf Clover Paw Refresh Autorenew Play ArrowRightBold SwapHorizontalBold SwapVerticalBold Sync Earth Puzzle CloudUpload ContentSave ViewGrid
        mint Flask FlaskEmpty Compass Sprout Telescope Water Filter Tune Recycle Battery Home ArmFlex Translate OrbitVariant
        sky Storefront Cart Information Help Magnify MagnifyPlus MagnifyMinus Snowflake DiamondStone CloudDownload Email EmailOpen Chat FastForward SkipNext Rewind Wifi Speedometer Rocket Umbrella
        berry Shield ShieldHalfFull Atom Cog Wrench Cube Layers ChartBar ChartLine Counter Monitor Bookmark Account AccountGroup Login Infinity
        grape CardsPlaying Cards AutoFix BookOpenPageVariant Book MoonWaningCrescent WeatherNight Eye EyeOff CrystalBall Music MusicOff Ghost Dice5 Lock LockOpen Timer TimerSand ClockOutline
        rose TreasureChest Ticket CalendarMonth Fan FlowerTulip Butterfly ShareVariant Pin LinkVariant Brush Candy
        silver Sword SwordCross BowArrow MagicStaff Axe Robot ChessKnight Magnet Newspaper ScriptText Pencil ContentCopy ContentPaste
        plum Menu DotsHorizontal DotsVertical FormatListBulleted Sort Grid Wall Pause MinusThick Multiplication Equal Percent Lamp Undo Restore ExitToApp
        plum ChevronLeft ChevronRight ChevronUp ChevronDown ChevronDoubleLeft ChevronDoubleRight ChevronDoubleDown ArrowLeftBold ArrowDownBold TrendingDown
        plum DragHorizontalVariant VolumeHigh VolumeOff Vibrate BellOff WifiOff Fullscreen
        """;

    public static IEnumerable<Picture> All()
    {
        foreach (var words in Table.Split('\n').Select(line => line.Split(' ')))
        {
            var lacquer = Lacquers.First(l => l.Name == words[0]).Lacquer;
            foreach (var name in words[1..])
            {
                var path = "/" + Glyphs.SnakeCase(name);
                yield return new Picture("Glyph" + path, Flat, Flat, c => c.Flat(name, Flat / 2, Flat / 2, Flat, White));
                yield return new Picture("Tab" + path, Size, Size, c => c.Toy(name, Size / 2, Size / 2, Size - 2, lacquer, 0, 0));
                yield return new Picture("Toy" + path, Size, Size, c => c.Toy(name, Size / 2, Size / 2 - 1, Size * .84f, lacquer));
            }
        }
    }
}
