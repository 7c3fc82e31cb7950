/*
 * Chooses what to run from the words on the command line, in three stages. The RunAsChild methods
 * look first, because a process started by a subject must do its own small task and nothing else.
 * Then come the subjects that take words of their own, and last the table of those that take none,
 * where several can be named at once.
 */
using Bench;
using HollowLantern.Tests.Data.Payloads;

// Some subjects start this program again, to be killed or to do something for the first time.
if (KilledWrites.RunAsChild(args) || PayloadBench.RunAsChild(args) || OpeningBench.RunAsChild(args) || KilledGames.RunAsChild(args)) return;

// Some take words of their own: which weapons to measure, how many hours, whose boards.
switch (args)
{
    // The first word alone decides, and the rest may be empty: "skills" passes an empty array,
    // "skills comet" passes one name. Such a subject can't be combined with others, as the program
    // ends after it.
    case ["skills", .. var weapons]: SkillBench.Run(weapons); return;
    case ["killed", .. var lives]: KilledGames.Run(lives); return;
    case ["heard", .. var saves]: HeardBench.Run(saves); return;
    case ["visits", .. var seed]: VisitBench.Run(seed); return;
    case ["soak", .. var hours]: SoakBench.Run(hours); return;
    case ["boards", .. var saves]: BoardBench.Run(saves); return;
    case ["balance", .. var weapons]: BalanceBench.Run(weapons); return;
}

// dotnet run --project bench -c Release -- <subject>
var subjects = new Dictionary<string, Action>
{
    ["overlap"] = OverlapBench.Run,
    ["bullets"] = BulletBench.Run,
    ["challenges"] = ChallengeBench.Run,
    ["template"] = TemplateBench.Run,
    ["particles"] = ParticleBench.Run,
    ["tweens"] = TweenBench.Run,
    ["scene"] = BusyScene.Run,
    ["interface"] = InterfaceBench.Run,
    ["screens"] = ScreenBench.Run,
    ["lobby"] = LobbyBench.Run,
    ["openings"] = OpeningBench.Run,
    ["tour"] = TourBench.Run,
    ["festival"] = FestivalBench.Run,
    ["books"] = BookBench.Run,
    ["marks"] = MarkBench.Run,
    ["list"] = ListBench.Run,
    ["artifacts"] = ArtifactBench.Run,
    ["rewards"] = RewardBench.Run,
    ["products"] = ProductBench.Run,
    ["start"] = StartBench.Run,
    ["numbers"] = NumberBench.Run,
    ["sound"] = SoundBench.Run,
    ["master"] = MasterBench.Run,
    ["save"] = SaveBench.Run,
    ["upload"] = UploadBench.Run,
    ["operations"] = OperationBench.Run,
    ["status"] = StatusBench.Run,
    ["payload"] = PayloadBench.Run,
    ["texts"] = TextBench.Run,
    ["play"] = PlayBench.Short,
    ["day"] = PlayBench.Long,
    ["idle"] = IdleBench.Run,
    ["kills"] = KillBench.Run,
    ["skillfight"] = SkillBench.Busy,
    ["hits"] = SkillBench.Hits,
    ["hour"] = HourBench.Run,
    ["rush"] = HourBench.RunCrowded,
    ["beginning"] = BalanceBench.RunBeginning,
    ["altar"] = AltarBench.Run,
};
// Without words the whole table is run. The subjects of the switch above aren't in it, so they run
// only when asked for by name.
foreach (var name in args.Length > 0 ? args : [.. subjects.Keys])
{
    // An unknown name is reported on the error output and the loop goes on with the next. A
    // subject of the switch ends up here too when it isn't the first word, as in "play skills".
    if (subjects.TryGetValue(name, out var run)) run();
    else Console.Error.WriteLine($"There is no subject \"{name}\", only {string.Join(", ", subjects.Keys)}.");
}
