using System.Globalization;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>What the labs have each evening, and which systems make science, power and gold grow most.</summary>
internal sealed class LabBook
{
    private static readonly (MasterUpgradeType Type, string Name)[] _sums = [(MasterUpgradeType.SciencePoint, "science"), (MasterUpgradeType.Power, "power"), (MasterUpgradeType.Gold, "gold"), (MasterUpgradeType.AllWeaponDmg, "damage"), (MasterUpgradeType.PrestigeBonus, "soul"),
        (MasterUpgradeType.DStone, "stones"), (MasterUpgradeType.QuantumPoint, "quantum points"), (MasterUpgradeType.Ash, "ash"), (MasterUpgradeType.DestinyEnergy, "destiny"), (MasterUpgradeType.MiracleCrystal, "crystals"), (MasterUpgradeType.RevelationLight, "light"), (MasterUpgradeType.BlessingEnergy, "blessing"), (MasterUpgradeType.MiningSpeed, "mining"), (MasterUpgradeType.RuneChance, "runes"), (MasterUpgradeType.Ether, "ether")];

    private readonly List<string> _lines = [];

    public IEnumerable<string> Describe() => _lines;

    /// <param name="damage">The most of a second on this day.</param>
    public void Look(UserData.IReadOnlyGameData data, double clock, LargeNumber damage)
    {
        if (!UserData.Data.IsUnlockedContents(ContentsType.Science)) return;
        var machines = M.Data.InnovationList.Count(row => C.GetDataIdType(row.Id) == DataIdType.Innovation && data.InnovationUpgrades.ContainsKey(row.Id));
        _lines.Add($"day {clock / 86400,3:0}: rank {data.Rank} on field {data.Field}, science rank {data.ScienceRank}, {machines} machines, devil order {data.DevilOrderRank}, war AI {data.WarAIRank}, golden cube {data.GoldenCubeRank}, {UserData.Data.Rune} runes, "
            + $"{data.Ether} ether, {UserData.Data.Gem.TotalCount} gems, science points 10^{Digits(data.SciencePoint)}; so far power 10^{Digits(data.PowerTotalAllTime)}, damage 10^{Digits(damage)}, soul 10^{Digits(data.SoulTotalAllTime)}, gold 10^{Digits(data.GoldTotalAllTime)}");

        UpgradeStatus status = new(MasterGameModeType.Main, UpgradeStatus.ContentType.All, UpgradeStatus.TemporaryType.None, isInfoIncluded: true);
        status.Refresh();
        foreach (var (type, name) in _sums)
        {
            if (status.UpgradesInfoMap?.GetValueOrDefault(type) is not { } infos) continue;
            var parts = infos.Where(static info => info.Indent == 0).GroupBy(static info => info.Category)
                .Select(static group => (group.Key, Digits: group.Sum(static info => Digits(info)))).Where(static part => part.Digits >= 0.1).OrderByDescending(static part => part.Digits);
            _lines.Add($"         {name} 10^{status.Get(type).Log10().ToDouble():0.0}: {string.Join(", ", parts.Take(8).Select(static part => $"{part.Key} {part.Digits:0.0}"))}");
        }
    }

    private static string Digits(LargeNumber value) => (value > LargeNumber.Zero ? value.Log10().ToDouble() : 0).ToString("0.0", CultureInfo.InvariantCulture);

    private static double Digits(UpgradeStatus.BonusInfo info) => info.ValueType switch
    {
        MasterUpgradeValueType.Percent => info.Value.ToMultiplier().Log10().ToDouble(),
        MasterUpgradeValueType.Multiply => info.Value.Log10().ToDouble(),
        _ => 0,
    };
}
