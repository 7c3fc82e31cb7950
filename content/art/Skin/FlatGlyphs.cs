using static Content.Art.Palette;

namespace Content.Art.Skin;

/// Flat signs for tools and tabs, white, to be tinted: cream on plum, lacquer on ivory. Their names are those of the
/// icon set in lower case: ChevronLeft is "Glyph/chevron_left".
public static class FlatGlyphs
{
    private const float Size = 40;

    private const string Names =
        """
        CloseThick CheckBold PlusThick MinusThick Multiplication Equal Percent Infinity ExclamationThick Help Information Alert
        ChevronLeft ChevronRight ChevronUp ChevronDown ChevronDoubleLeft ChevronDoubleRight ChevronDoubleUp ChevronDoubleDown
        ArrowLeftBold ArrowRightBold ArrowUpBold ArrowDownBold SwapHorizontalBold SwapVerticalBold Undo Restore Refresh Sync
        Menu DotsHorizontal DotsVertical DragHorizontalVariant FormatListBulleted ViewGrid Magnify MagnifyPlus MagnifyMinus Filter Sort
        Cog Tune Wrench Translate VolumeHigh VolumeOff Music MusicOff Vibrate Bell BellOff Monitor Speedometer Battery Wifi WifiOff
        Play Pause Stop FastForward SkipNext Rewind Power ExitToApp Login Logout Fullscreen
        Lock LockOpen Key Eye EyeOff Pin Bookmark Star StarOutline Heart Crown Trophy Medal Flag Target
        Home Storefront Cart Gift Ticket CalendarMonth ClockOutline TimerSand Email EmailOpen Bullhorn Newspaper PartyPopper
        Account AccountGroup Chat LinkVariant ShareVariant ContentCopy ContentPaste Delete Pencil ContentSave CloudUpload CloudDownload
        Sword SwordCross Shield ShieldHalfFull Fire Flash Water Leaf Snowflake WeatherNight WhiteBalanceSunny Skull Bomb BowArrow MagicStaff
        BookOpenPageVariant Book Flask FlaskEmpty Hammer Anvil Wall Grid Map Compass Paw Kite Fan
        Cards CardsPlaying Dice5 TreasureChest DiamondStone Candle CandelabraFire Lamp Lantern ChessKnight Puzzle Atom OrbitVariant Earth Rocket Telescope
        ChartBar ChartLine TrendingUp TrendingDown Finance Counter Layers Creation AutoFix Robot Autorenew
        """;

    public static IEnumerable<Picture> All() =>
        Names.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Select(name =>
            new Picture("Glyph/" + Glyphs.SnakeCase(name), Size, Size, c => c.Flat(name, Size / 2, Size / 2, Size, White)));
}
