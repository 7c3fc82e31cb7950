using HollowLantern;
using MasterData;

namespace Content.Simulation;

/// <summary>What the labs have each evening, and which systems make science, power and gold grow most.</summary>
internal sealed class LabBook
{
    private static readonly (MasterUpgradeType Type, string Name)[] _sums = [(MasterUpgradeType.SciencePoint, "science"), (MasterUpgradeType.Power, "power"), (MasterUpgradeType.Gold, "gold"), (MasterUpgradeType.AllWeaponDmg, "damage"), (MasterUpgradeType.PrestigeBonus, "soul"),
        (MasterUpgradeType.DStone, "stones"), (MasterUpgradeType.QuantumPoint, "quantum points"), (MasterUpgradeType.Ash, "ash"), (MasterUpgradeType.DestinyEnergy, "destiny"), (MasterUpgradeType.MiracleCrystal, "crystals"), (MasterUpgradeType.RevelationLight, "light"), (MasterUpgradeType.BlessingEnergy, "blessing"), (MasterUpgradeType.MiningSpeed, "mining"), (MasterUpgradeType.RuneChance, "runes"), (MasterUpgradeType.Ether, "ether")];

    private readonly List<string> _lines = [];

    public IEnumerable<string> Describe() => _lines;

    public void Look(UserData.IReadOnlyGameData data, double clock)
    {
        if (!UserData.Data.IsUnlockedContents(ContentsType.Science)) return;
        var machines = M.Data.InnovationList.Count(row => C.GetDataIdType(row.Id) == DataIdType.Innovation && data.InnovationUpgrades.ContainsKey(row.Id));
        _lines.Add($"day {clock / 86400,3:0}: rank {data.Rank} on field {data.Field}, science rank {data.ScienceRank}, {machines} machines, devil order {data.DevilOrderRank}, war AI {data.WarAIRank}, golden cube {data.GoldenCubeRank}, {UserData.Data.Rune} runes, "
            + $"science 10^{data.SciencePoint.Log10().ToDouble():0.0}, soul 10^{data.Soul.Log10().ToDouble():0.0}, power 10^{data.Power.Log10().ToDouble():0.0}, gold 10^{data.Gold.Log10().ToDouble():0.0}, {data.Ether} ether, {UserData.Data.Gem.TotalCount} gems");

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

    private static double Digits(UpgradeStatus.BonusInfo info) => info.ValueType switch
    {
        MasterUpgradeValueType.Percent => info.Value.ToMultiplier().Log10().ToDouble(),
        MasterUpgradeValueType.Multiply => info.Value.Log10().ToDouble(),
        _ => 0,
    };
}
