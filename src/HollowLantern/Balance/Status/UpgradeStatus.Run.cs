using static MasterData.MasterElementType;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern;

// What a run is made of: ranks, researches and cards.
public sealed partial class UpgradeStatus
{
    private void AddRank(UserData.IReadOnlyGameData game)
    {
        if (!M.Data.TryGetRank(game.Rank, out var row)) return;
        AddBonus(MasterUpgradeType.Gold, Multiply, C.ParseLargeNumberWithCache(row.GoldBonus), Rank, 0, $"{C.GetRankNumberName(game.Rank, true)}");
    }

    private void AddRankSpecialBonuses(UserData.IReadOnlyGameData game)
    {
        var factor = Get(MasterUpgradeType.RankSpecialBonusUp, LargeNumber.One);
        for (var i = 0; i < game.RankSpecialBonuses.Count; i++)
        {
            var bonus = game.RankSpecialBonuses[i];
            if (bonus.Type == 0) continue;
            AddBonus(
                (MasterUpgradeType)bonus.Type, (MasterUpgradeValueType)bonus.ValueType, bonus.Value * factor,
                RankSpecialBonus, bonus.Rank * 10000 + bonus.Type, $"{Text("special_bonus")}: {Localization.SafeFormat("rank_n", bonus.Rank)}");
        }
    }

    private void AddResearches(UserData.IReadOnlyGameData game)
    {
        foreach (var (id, research) in All(game.Researches))
        {
            if (research.Level < 1 || !M.Data.TryGetUpgrade(id, out var row)) continue;
            var index = row.Sort * 100;
            var percent = WarAIPercent(game, id);
            for (var i = 0; i < row.TypeListLength; i++)
            {
                var type = row.TypeList(i);
                var value = Boosted(id, row.GetValue(i, research.Level) * (1.0 + percent * 0.01));
                AddBonus(type, row.ValueType, value, Research, index, $"{Text("research")}: {ResearchName(row)}");
                if (percent > 0.0) Explain(type, Percent, percent, Research, index + 1, $"{Text("war_ai")}: {Text("research")}");
                ExplainBoosts(type, id, Research, index + 2);
            }
        }
    }

    private static string ResearchName(MasterUpgrade row) => row.IsTierBasic ? Localization.SafeFormat("tier_n", row.Tier) : Name(row.Name);

    /// <summary>What the war AI adds to a research, or to a level of the soul altar.</summary>
    private static double WarAIPercent(UserData.IReadOnlyGameData game, int target) =>
        game.GetWarAIUpgradeData(target).Level is var level and > 0 && M.Data.TryGetWarAI(target, out var row) ? row.Bonus * level : 0.0;

    private void AddCards(UserData.IReadOnlyGameData game)
    {
        foreach (var (id, card) in All(game.Cards))
        {
            if (!card.IsHave || !M.Data.TryGetCard(id, out var row)) continue;
            for (var i = 0; i < row.TypeListLength; i++)
            {
                AddBonus(row.TypeList(i), row.ValueType, row.GetValue(i, card.Level), Card, row.Sort, $"{Text("card")}: {Name(row.Name)}");
            }
        }
    }

    private void AddPrestigeBonus(UserData.IReadOnlyGameData game)
    {
        if (game.PrestigeBonusPoint > 0 || UserData.Data.IsUnlockedContents(ContentsType.Dimension))
        {
            AddBonus(MasterUpgradeType.PrestigeBonus, Multiply, 2.0, PrestigeBonusPoint, 0);
        }
    }
}
