using static MasterData.MasterElementType;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern;

// The truth garden.
public sealed partial class UpgradeStatus
{
    /// <summary>An owned node gives all it has.</summary>
    private void AddTruthTree(UserData.IReadOnlyGameData game)
    {
        foreach (var (id, _) in All(game.TruthTreeUpgrades))
        {
            if (!M.Data.TryGetTruthTree(id, out var row)) continue;
            for (var i = 0; i < row.TypeListLength; i++)
            {
                AddBonus(
                    row.TypeList(i), row.SafeGetValueTypeList(i), row.SafeGetValueList(i),
                    TruthTreeUpgrade, row.Circle * 100 + row.Number, $"{Text("tree_of_truth")}: {row.Circle}-{row.Number}");
            }
        }
    }

    private void AddMeditations(UserData.IReadOnlyGameData game)
    {
        var enlighten = M.Data.TryGetEnlighten(game.EnlightenLevel, out var level) ? level.Bonus : 1;
        foreach (var (id, bonus) in All(game.MeditationBonuses))
        {
            if (!M.Data.TryGetMeditation(id, out var row)) continue;
            AddBonus(row.Type, row.ValueType, Raised(bonus, enlighten), MeditationUpgrade, id * 10, $"{Text("meditation")}");
            if (enlighten > 1) Explain(row.Type, Multiply, enlighten, MeditationUpgrade, id * 10 + 1, $"{Text("enlighten")}");
        }
    }

    private void AddTruthPath(UserData.IReadOnlyGameData game)
    {
        var ascension = M.Data.TryGetAscension(game.AscensionLevel, out var level) ? level.Bonus : 1;
        foreach (var (id, bonus) in All(game.TruthPathBonuses))
        {
            if (!M.Data.TryGetTruthPath(id, out var row) || IsHarmful(row.ValueType, bonus)) continue;
            AddBonus(row.Type, row.ValueType, Raised(bonus, ascension), TruthPath, id * 10, $"{Text("path_of_truth")}");
            if (ascension > 1) Explain(row.Type, Multiply, ascension, TruthPath, id * 10 + 1, $"{Text("ascension")}");
        }
    }

    private static LargeNumber Raised(LargeNumber bonus, int factor) => factor > 1 ? bonus * factor : bonus;

    /// <summary>Whether a bonus that is still growing would lower its stat.</summary>
    private static bool IsHarmful(MasterUpgradeValueType valueType, LargeNumber value) => valueType switch
    {
        Add or Percent => value < LargeNumber.Zero,
        Multiply or Divide => value < LargeNumber.One,
        _ => false,
    };

    private void AddTruthUpgrades(UserData.IReadOnlyGameData game)
    {
        foreach (var (id, upgrade) in All(game.TruthUpgrades))
        {
            if (upgrade.Level < 1 || !M.Data.TryGetTruthUpgrade(id, out var row)) continue;
            for (var i = 0; i < row.TypeListLength; i++)
            {
                AddBonus(row.TypeList(i), row.SafeGetValueTypeList(i), row.GetValue(i, upgrade.Level), TruthUpgrade, row.Id, $"{Text("truth_upgrade")}: {Name(row.Name)}");
            }
        }
    }
}
