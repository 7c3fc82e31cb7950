/*
 * Turns the arguments of the program into a record that can't be changed afterwards. Read goes
 * from left to right, and each option replaces the record by a copy with one property set, so the
 * last of two equal options wins. What isn't given stays false, null or (0, 0), which tells it
 * apart from any value that Read accepts. The first argument that doesn't fit ends the reading
 * with a FormatException.
 */
using System.Globalization;

namespace HollowLantern.Desktop;

/// <summary>What the program was started with.</summary>
public sealed record CommandLine
{
    /// <summary>
    /// Written by hand, apart from the switch in Read: an option added there must be listed here
    /// too, since the messages of Read send the player to --help.
    /// </summary>
    public const string Help = """
        Hollow Lantern

          --headless            play without a window
          --for SECONDS         end after so much game time; without a window after 20
          --speed FACTOR|max    how fast time goes; without a window as fast as it can
          --size 1600x900       how large the window, or the picture without one, is
          --picture FILE.png    write what is seen at the end
          --data FOLDER         keep saves and preferences there
          --service FOLDER      keep the online service there; two games can share one
          --language CODE       ko, en, es, ja, zh-Hans or zh-Hant
          --seed NUMBER         begin chance with a number, so that two runs are alike
          --run "COMMANDS"      do things, one after the other, separated by ;
          --console             open the testers' window for commands; F1 opens and closes it
          --gallery             show the parts that the game is built of, page by page
          --help                this list
          rv-hollow-lantern:... open what a link names, in the running game if there is one

        Commands: tap PATH; wait SECONDS; picture FILE.png; quit; help for all others
        """;

    /// <summary>
    /// Read compares this without regard to case and keeps the whole argument, scheme included, as
    /// the Address.
    /// </summary>
    private const string AddressScheme = "rv-hollow-lantern:";

    /// <summary>
    /// The keys are matched with their case, so "zh-hans" is refused. They are also what the
    /// message about a wrong language lists.
    /// </summary>
    private static readonly Dictionary<string, LanguageType> Languages = new()
    {
        ["ko"] = LanguageType.Korean, ["en"] = LanguageType.English, ["es"] = LanguageType.Spanish,
        ["ja"] = LanguageType.Japanese, ["zh-Hans"] = LanguageType.ChineseSimplified, ["zh-Hant"] = LanguageType.ChineseTraditional,
    };

    public bool IsHelp { get; init; }
    public bool IsHeadless { get; init; }
    public bool IsGallery { get; init; }
    public bool HasConsole { get; init; }

    /// <summary>Seconds of game time.</summary>
    public double? Length { get; init; }

    /// <summary>Seconds of game time in a true one; infinite is as fast as the machine goes.</summary>
    public double? Speed { get; init; }

    /// <summary>Width and height; 0 leaves it to the program.</summary>
    public (int Width, int Height) Size { get; init; }

    public string? Picture { get; init; }
    public string? Data { get; init; }
    public string? Service { get; init; }
    public string? Language { get; init; }
    /// <summary>
    /// The lookup can't miss after Read, which lets only keys of Languages through. A record made
    /// elsewhere with another Language would throw here.
    /// </summary>
    public LanguageType? GameLanguage => Language is null ? null : Languages[Language];
    public int? Seed { get; init; }

    /// <summary>A link into the game, as the system hands it over.</summary>
    public string? Address { get; init; }
    /// <summary>
    /// Kept as one text. Names of commands aren't looked at while reading, so a wrong one shows
    /// only when CommandRunner comes to it.
    /// </summary>
    public string? Commands { get; init; }

    /// <summary>Reads the arguments; throws a <see cref="FormatException"/> that tells the player what is wrong.</summary>
    public static CommandLine Read(string[] arguments)
    {
        var line = new CommandLine();
        // Value moves this index too, so that a value isn't taken for an option: with "--seed 7
        // --headless" it goes 0, 1, 2.
        for (var i = 0; i < arguments.Length; i++)
        {
            var name = arguments[i];
            // Once Value has been called, arguments[i] is the value itself. That is why --speed
            // and --language read it again that way; a second call of Value would swallow the next
            // argument.
            line = name switch
            {
                "--help" => line with { IsHelp = true },
                "--headless" => line with { IsHeadless = true },
                "--gallery" => line with { IsGallery = true },
                "--console" => line with { HasConsole = true },
                "--for" => line with { Length = Positive(Value()) },
                "--speed" => line with { Speed = Value() is "max" ? double.PositiveInfinity : Positive(arguments[i]) },
                "--size" => line with { Size = TwoNumbers(Value()) },
                "--picture" => line with { Picture = Value() },
                "--data" => line with { Data = Value() },
                "--service" => line with { Service = Value() },
                "--language" => line with { Language = Languages.ContainsKey(Value()) ? arguments[i] : throw Wrong(string.Join(", ", Languages.Keys)) },
                "--seed" => line with { Seed = int.TryParse(Value(), CultureInfo.InvariantCulture, out var seed) ? seed : throw Wrong("a whole number") },
                "--run" => line with { Commands = Value() },
                _ when name.StartsWith(AddressScheme, StringComparison.OrdinalIgnoreCase) => line with { Address = name },
                _ => throw new FormatException($"There is no argument \"{name}\"; --help lists them."),
            };

            // Steps on to the next argument and returns it, or throws if the option was the last
            // one.
            string Value() => ++i < arguments.Length ? arguments[i] : throw new FormatException($"{name} needs a value; --help tells which.");
            // The invariant culture reads "0.5" alike on every machine. Zero, negative numbers,
            // NaN and anything from 1e9 up are refused, so an infinite speed comes only from
            // "max".
            double Positive(string text) => double.TryParse(text, CultureInfo.InvariantCulture, out var number) && number is > 0 and < 1e9 ? number : throw Wrong("a number above 0");
            (int, int) TwoNumbers(string text) => text.Split('x') is [var first, var second] && Side(first) is { } width && Side(second) is { } height ? (width, height) : throw Wrong("two numbers like 1600x900");
            // Null makes TwoNumbers refuse the whole size: "1600x900" gives (1600, 900), but
            // "1600x50" fails as 50 is below 100. So a 0 in Size can only mean that none was
            // given.
            int? Side(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out var side) && side is >= 100 and <= 8000 ? side : null;
            // Quotes arguments[i], so it must be called after Value: "--seed x" then gives: --seed
            // takes a whole number, not "x".
            FormatException Wrong(string expected) => new($"{name} takes {expected}, not \"{arguments[i]}\".");
        }
        return line;
    }
}
