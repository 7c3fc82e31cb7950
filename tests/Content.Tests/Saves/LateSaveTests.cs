using Content.Commands;
using Content.Saves;
using Content.Tables;
using HollowLantern;
using MasterData;
using QuenAsset;
using static HollowLantern.UpgradeStatus;
using static MasterData.MasterElementType;

namespace Content.Tests.Saves;

/// <summary>The bonuses of a player who owns everything, from the real tables.</summary>
[Collection(LoadedTables.Name)]
public sealed class LateSaveTests : IDisposable
{
    private readonly UserData _before = UserData.Data;

    public LateSaveTests()
    {
        M.UseSource(() => TableSource.Read(Repository.Folder).Tables.ToBytes());
        M.Load(force: true);
        LateSave.Play();
    }

    public void Dispose() => (UserData.Data, MainManager.Instance.LiveBuffEvents, MainManager.Instance.LiveMainEvents) = (_before, [], []);

    private static readonly MasterElementType[] _sources =
    [
        None, PrismPass, PrestigeBonusPoint, Tachyon, Research, Card, SoulUpgrade, SoulAltar, Innovation, DevilOrderUpgrade, TruthTreeUpgrade,
        MeditationUpgrade, MysticCube, EternityCube, TruthPath, Exploration, TruthUpgrade, DimensionUpgrade, OracleBlessing, OracleRevelation,
        OracleDestiny, Nexus, QuantumCore, QuantumUpgrade, NetworkHub, Ragnarok, DimensionalSystem, Rank, ScienceRank, WarAIRank, GoldenCubeRank,
        EpicUpgrade, EpicWeaponUpgrade, CommonUpgrade, DoomRank, RankSpecialBonus, Booster, Challenge, ConsumableItem, Membership, SurpriseBuff, EventBuff, DivineBeast,
        BuffEvent,
    ];

    private static UpgradeStatus Status(bool isInfoIncluded) => new(MasterGameModeType.Main, ContentType.All, TemporaryType.All, isInfoIncluded);

    [Fact]
    public void Every_source_tells_of_itself_and_no_line_changes_a_sum()
    {
        var (plain, told) = (Status(false), Status(true));
        Assert.Equal(plain.Upgrades, told.Upgrades);
        Assert.Equal(plain.TargetEnhances, told.TargetEnhances);
        IReadOnlyDictionary<int, LargeNumber>[] Factors(UpgradeStatus status) =>
            [status.WeaponDmgBonus, status.WeaponEnhanceCostDown, status.BlockGoldBonus, status.BlockHpBonus, status.DivineBeastHpBonus, status.DivineBeastBattleStatBonus];
        Assert.All(Factors(plain).Zip(Factors(told)), pair => Assert.Equal(pair.First, pair.Second));
        Assert.All(Factors(plain), Assert.NotEmpty);
        Assert.Null(plain.UpgradesInfoMap);

        var infos = told.UpgradesInfoMap!.Values.Concat(told.WeaponDmgBonusInfoMap!.Values).SelectMany(infos => infos).ToList();
        Assert.Equal(_sources.Order(), infos.Select(info => info.Category).Distinct().Order());
        Assert.DoesNotContain(infos, info => info.Name?.Contains('_') == true); // a key without a text
    }

    [Fact]
    public void What_a_snapshot_leaves_out_gives_nothing()
    {
        var infos = new UpgradeStatus(MasterGameModeType.Main, ContentType.None, TemporaryType.None, isInfoIncluded: true).UpgradesInfoMap!.Values.SelectMany(infos => infos);
        Assert.Equal([Booster, Challenge, ConsumableItem, SurpriseBuff, DivineBeast, BuffEvent], _sources.Except(infos.Select(info => info.Category)).Where(source => source is not (SoulUpgrade or EpicWeaponUpgrade)));
    }

    [Theory]
    [InlineData(5001)]
    [InlineData(5002)]
    public void The_lines_of_a_weapon_multiply_to_its_bonus(int id)
    {
        var (status, row) = (Status(true), M.Data.GetWeapon(id));
        List<WeaponBonusInfo> infos = [];
        var total = status.GetWeaponTotalBonus(id, 250, row, infos);
        Assert.Equal(status.GetWeaponTotalBonus(id, 250, row), total);
        var product = infos.Aggregate(LargeNumber.One, (product, info) => product * (info.Bonus ?? LargeNumber.One));
        Assert.Equal(1, (product / total).ToDouble(), 1e-9);
        Assert.All(infos.Where(info => info.Indent > 0), info => Assert.NotEmpty(info.Infos!));
    }

    [Theory]
    [InlineData("late", "gold", 0)]
    [InlineData("late", "5001", 0)]
    [InlineData("late", "BattleStat", 1)] // two stats in one
    [InlineData("late", "99", 1)]
    [InlineData("missing", "gold", 1)]
    public void The_command_answers(string save, string stat, int result) => Assert.Equal(result, StatCommand.Run(Repository.Folder, save, stat));

    /// <summary>Beyond that, the stage would be full of bullets, and who fires what could no longer be seen.</summary>
    [Fact]
    public void Nobody_fires_more_than_ten_times_as_fast_and_more_than_twice_at_once()
    {
        var status = Status(false);
        Assert.InRange(status.Get(MasterUpgradeType.AllWeaponSpd, 1.0), 4, 10);
        Assert.InRange(status.Get(MasterUpgradeType.DoubleShotChance, 0.0), 30, 100);
    }

    /// <summary>It runs after every successful command.</summary>
    [Fact]
    public void A_refresh_leaves_nothing_behind()
    {
        var (status, row) = (Status(false), M.Data.GetWeapon(5001));
        void Ask()
        {
            status.Refresh();
            status.GetWeaponTotalBonus(5001, 250, row);
        }

        Assert.Equal(0, Garbage.Of(Ask));
    }
}
