/*
 * Finds a shape for a data name by looking its words up in two tables, one of objects and one of
 * animals. Both are parsed once by Read into the list of shapes, in table order, and a dictionary
 * from word to shape. Object and Animal ask Find for a match and, when there is none, take a shape
 * by order modulo the length of a list. The same name, order and list therefore give the same
 * shape from build to build, as long as the tables stay as they are.
 */
namespace Content.Art.Icons;

/// Which shape shows a word. A name is read from its end, for "reed_bow" is a bow; two words together may mean something
/// of their own. What no word tells gets the next shape of the list, so that nothing is ever blank.
public static class Words
{
    /// <summary>
    /// The shape comes first on a line, then the words that lead to it, all parted by single
    /// spaces. A word may stand only once in this table, or Read throws. Two words joined by an
    /// underscore, as "powder_drum", are matched as a pair. The order of the lines counts too: the
    /// two-argument Object picks unknown names by position, so a new line can change pictures that
    /// have nothing to do with it.
    /// </summary>
    private const string Objects =
        """
        BowArrow bow arrow archer quiver
        Fire fire ember flame hearth pot burn blaze inferno
        Shuriken shuriken petal spinner ninja
        MagicStaff wand staff scepter comet sceptre
        Drum drum drummer
        Bomb bomb powder_drum powder mine grenade blast
        Fan fan pinwheel propeller bellows
        Kite kite glider
        Sword sword blade sabre saber rapier
        Anchor anchor harbour harbor quay
        Flash flash bolt lightning spark thunder storm shock
        Snowflake snow snowflake frost ice winter blizzard
        Water water dew rain drop tide tear
        AxeBattle axe hatchet cleaver
        Spear spear lance javelin pike harpoon
        Hammer hammer mallet maul
        Gavel ram
        Bell bell chime toll
        Leaf leaf sage herb reed
        Feather feather quill plume wing
        Trumpet trumpet horn fanfare
        Sickle sickle scythe reaper
        StarShooting meteor falling
        Boomerang boomerang return
        Campfire campfire camp bonfire kindling
        Pickaxe pickaxe pick mining dig
        HardHat miner
        FlowerTulip tulip flower bloom blossom garden
        MoonWaningCrescent moon crescent lunar night dusk
        WhiteBalanceSunny sun dawn solar noon day
        Star star stellar
        Skull skull bone death grave
        SwordCross duel war battle clash
        WeatherTornado tornado whirl cyclone vortex spiral
        WeatherWindy wind gale breeze gust
        Rocket rocket firework
        Umbrella umbrella parasol
        Knife knife dagger dirk
        Shield shield guard ward wall aegis
        GuitarAcoustic guitar lute song
        Needle needle pin sting thorn spindle thread
        Magnet magnet iron pull
        Scissors scissors shears
        SawBlade cut edge saw lathe
        Key key unlock
        Lock lock seal vault
        Crown crown king royal queen
        Heart heart love life
        Eye eye sight vision watch
        Clover clover luck lucky fortune
        Butterfly butterfly moth
        Infinity infinity knot endless eternal loop
        Compass compass wanderer journey
        Map map atlas chart
        Hourglass hourglass time sand age hour
        CrystalBall crystal oracle fate destiny
        Mushroom mushroom spore fungus
        Candle candle wax matches
        CandelabraFire candelabra altar
        Lantern lantern light
        OilLamp lamp oil wick
        BookOpenPageVariant book tome grimoire lore study
        ScriptText scroll writ decree paper letter
        Music music note melody tune
        Metronome rhythm beat
        HandClap applause cheer clap
        DramaMasks mask theatre actor stage comedy
        TeddyBear teddy toy doll puppet
        ChessKnight knight rider cavalry
        ChessRook tower rook keep bastion
        ChessPawn pawn soldier recruit
        ChessBishop bishop
        Dice5 dice chance gamble
        CardsPlaying card cards deck
        Ring ring band
        Necklace necklace pendant amulet charm
        Mirror mirror reflection glass
        DiamondStone diamond gem jewel
        Telescope telescope stargazer lookout
        Flask flask potion elixir brew alchemy
        FlaskRoundBottom still
        BottleTonic bottle tonic vial
        Sack sack bag pouch purse
        TreasureChest chest treasure hoard trove
        Gift gift present surprise
        Balloon balloon
        Airballoon airship
        SailBoat boat ship sail voyage
        ShipWheel wheel helm captain
        Tree tree wood forest grove oak
        PineTree pine fir
        Sprout sprout seedling growth
        Seed seed
        Volcano volcano lava magma eruption
        Waterfall waterfall cascade fall
        Waves wave sea ocean flood
        Terrain mountain peak hill
        Cloud cloud sky mist fog
        Earth earth world globe planet
        Castle castle fortress palace
        Gate gate door portal
        Lighthouse lighthouse beacon
        WaterWell well spring fountain
        Pillar pillar column temple ruin
        Pyramid pyramid
        Ladder ladder climb
        Cog cog gear machine clockwork
        Wrench wrench tinker
        Atom atom quantum particle
        Brain brain mind wisdom thought memory
        ArmFlex strength might power force titan
        FootPrint footprint step trail
        Target target precision
        Trophy trophy champion victory
        Medal medal honour honor
        Flag flag banner
        Abacus abacus count sum
        ScaleBalance scale balance justice
        Anvil anvil forge smith
        Whistle whistle
        Violin violin fiddle
        Cake cake feast
        Candy candy sweet sugar
        Cupcake cupcake muffin
        FoodApple apple fruit
        Pumpkin pumpkin gourd
        Corn corn maize
        Barley wheat barley grain rice harvest
        Kettle kettle tea
        Coffee coffee cup
        Ghost ghost spirit phantom soul
        Robot robot golem automaton
        YinYang yin harmony duality
        Puzzle puzzle piece riddle
        Tent tent
        Weight weight anvilweight heavy
        Binoculars binoculars scout aim
        Backpack backpack traveler traveller
        Broom broom sweep
        Paw paw beast claw
        Cone top
        EggEaster egg
        Barrel barrel keg
        Chandelier chandelier
        Orbit orrery orbit
        FruitCherries cherry cherry_basket twin
        Basket basket
        Hand hand
        Virus burr
        Volleyball ball
        Home guild hall house
        Storefront stall market
        Brush brush varnish paint
        Pencil pencil chalk
        Cup clay
        ToyBrick brick
        Stamper stamp press
        WaterPump pump
        Turbine turbine water_wheel
        Hook hook winch
        Engine engine
        Magnify lens
        Bullhorn siren
        FerrisWheel carousel
        Printer printer
        Projector projector
        FleurDeLis rune
        """;

    /// <summary>
    /// Built like the objects, but with a dictionary of its own, so a word may stand in both: "ram"
    /// is a Gavel for Object and a Ram for Animal.
    /// </summary>
    private const string Animals =
        """
        Owl owl
        Cat cat lynx kitten
        Lion lion tiger
        Turtle turtle
        Fish fish koi carp salmon
        Rabbit rabbit hare bunny
        Bee bee wasp
        Moth moth
        Butterfly butterfly
        Snail snail
        Bird bird sparrow robin finch swallow phoenix crane hawk eagle raven crow
        DogSide dog hound
        Fox fox
        Wolf wolf
        Elephant elephant mammoth
        Duck duck goose swan
        Horse horse pony mare stag deer
        Dolphin dolphin whale
        Penguin penguin
        Pig pig boar
        Ram ram goat
        Sheep sheep lamb
        Dragon dragon wyrm
        Snake snake serpent
        Spider spider
        Panda panda bear
        Kangaroo kangaroo
        Unicorn unicorn
        Jellyfish jellyfish squid octopus
        Bat bat
        Ladybug ladybug beetle scarab
        Donkey donkey mule
        Rodent mouse rat hamster squirrel
        Shark shark
        Koala koala
        Tortoise tortoise
        Cow cow ox bull
        Turkey turkey rooster hen peacock
        """;

    /// <summary>
    /// Parsed on first use of the class, so a word listed twice breaks every lookup and not only
    /// its own.
    /// </summary>
    private static readonly (string[] Shapes, Dictionary<string, string> ByWord) ObjectList = Read(Objects), AnimalList = Read(Animals);

    /// Every shape that a word can lead to.
    public static IEnumerable<string> Shapes => [.. ObjectList.Shapes, .. AnimalList.Shapes];

    /// <summary>
    /// Without a list of its own the caller gets the object shapes as fallback: an unknown name
    /// with order 3 becomes MagicStaff, the fourth line.
    /// </summary>
    public static string Object(string name, int order) => Object(name, order, ObjectList.Shapes);

    /// The shape that a word of the name tells, or one of the given ones.
    public static string Object(string name, int order, string[] others) => Find(ObjectList.ByWord, name) ?? Find(AnimalList.ByWord, name) ?? others[order % others.Length];

    /// <summary>
    /// Looks at animals only, so objects in the name are passed over. With 38 lines, an unknown
    /// name of order 39 gets index 1, the Cat. The order must not be negative, for the remainder
    /// would be negative too and no index.
    /// </summary>
    public static string Animal(string name, int order) => Find(AnimalList.ByWord, name) ?? AnimalList.Shapes[order % AnimalList.Shapes.Length];

    /// <summary>
    /// Gives null when no word is known, which lets the callers chain the object table, the animal
    /// table and the fallback with ??. Since each table is searched through the whole name before
    /// the next is asked, Object makes "bow_owl" a BowArrow, although the owl stands last. Matching
    /// is by exact case, and the tables hold lower-case words.
    /// </summary>
    private static string? Find(Dictionary<string, string> shapes, string name)
    {
        // An empty name gives one empty word, which matches nothing and ends in null.
        var words = name.Split('_');
        // From the last word back to the first, so a number at the end does no harm: in
        // "reed_bow_2" the "2" finds nothing and "bow" is next.
        for (var i = words.Length - 1; i >= 0; i--)
        {
            var word = words[i];
            // The pair must be tried before the single word, or "water_wheel" would stop at
            // "wheel" and show a ShipWheel instead of a Turbine.
            if (i > 0 && shapes.TryGetValue(words[i - 1] + "_" + word, out var shape)) return shape;
            // The word as written goes first, so "compass" and "glass" are found whole; only then
            // is a final s taken off, which turns "arrows" into "arrow". Other plurals need an
            // entry of their own, as "matches" has. Pairs get no such help: "powder_drums" ends as
            // a Drum.
            if (shapes.TryGetValue(word, out shape) || (word.EndsWith('s') && shapes.TryGetValue(word[..^1], out shape))) return shape;
        }
        return null;
    }

    /// <summary>
    /// Returns the shapes in the order of the lines, for the picks by number, and the map from word
    /// to shape, for the picks by name.
    /// </summary>
    private static (string[], Dictionary<string, string>) Read(string text)
    {
        // Split at a bare line feed, so with other line ends the last word of a line would keep a
        // carriage return and not be found.
        var lines = text.Split('\n').Select(line => line.Split(' ')).ToArray();
        // "Bell bell chime toll" adds Bell to the shapes and three entries, bell, chime and toll,
        // to the map. The shape's own name is no key unless it is repeated among the words.
        return ([.. lines.Select(line => line[0])], lines.SelectMany(line => line[1..].Select(word => (word, line[0]))).ToDictionary(pair => pair.word, pair => pair.Item2));
    }
}
