using MasterData;

namespace Content.Tables.Rules;

/// <summary>Cards, divine beasts, the soul altar and licences.</summary>
public static class Collections
{
    public static void Check(Checker check, MasterTables t)
    {
        Cards(check, t);
        Beasts(check, t);

        check.Ladder(t.SoulAltar);
        check.Rising(t.SoulAltar, row => row.Cost ?? 0);
        check.Each(t.SoulAltar, row => [row.Level < 1000, row.Cost >= 1, row.TypeList.Count > 0]);
        check.Ladder(t.Licence);
        check.Rising(t.Licence, row => row.Gold ?? 0);
        check.Each(t.Licence, row => [row.Gold > 0]);
    }

    private static void Cards(Checker check, MasterTables t)
    {
        check.Kinds(t.Card, DataIdType.Card);
        check.Each(t.Card, row =>
        [
            row.Name is not null, row.TypeList.Count > 0, row.Grade is >= MasterStandardGradeType.Common and <= MasterStandardGradeType.Mystic,
            row.ValueUpMulList.TrueForAll(up => up > 0),
        ]);
        check.Must(t.Card, "give more with each level", row => row.ValueUpAddList.Zip(row.ValueUpMulList).All(up => up is not (0, 1)));
        for (var grade = MasterStandardGradeType.Common; grade <= MasterStandardGradeType.Legendary; grade++)
        {
            if (t.Card.TrueForAll(row => row.Grade != grade || row.IsUltimate))
            {
                check.Faults.Add($"Card: must have a card of grade {grade} that is not ultimate, for the draws");
            }
        }

        check.Ladder(t.CardLevel);
        check.Each(t.CardLevel, row =>
        [
            row.CountNormal >= 1, row.SpellBookNormal >= 1, row.CountHeroic >= 1, row.SpellBookHeroic >= 1, row.CountEpic >= 1, row.SpellBookEpic >= 1,
            row.CountLegendary >= 1, row.SpellBookLegenday >= 1, row.MysticMold >= 1, row.MysticToken >= 1, row.MysticPrismCard >= 1,
        ]);
        if (t.CardLevel.Count < M.ProfileIcon_Card_UnlockLevel)
        {
            check.Faults.Add($"CardLevel: must reach level {M.ProfileIcon_Card_UnlockLevel}, where a card gives an icon");
        }
        check.Ladder(t.UltimateCardLevel);
        check.Each(t.UltimateCardLevel, row =>
        [
            row.CountNormal >= 1, row.SpellBookNormal >= 1, row.CountHeroic >= 1, row.SpellBookHeroic >= 1, row.CountEpic >= 1, row.SpellBookEpic >= 1,
            row.CountLegendary >= 1, row.SpellBookLegenday >= 1,
        ]);
    }

    private static void Beasts(Checker check, MasterTables t)
    {
        var exMax = t.DivineBeastSetting?.ExMax ?? 0;
        check.Kinds(t.DivineBeast, DataIdType.DivineBeast);
        check.Names(t.DivineBeast, row => row.Field, t.Field);
        check.Rising(t.DivineBeast, row => row.Field);
        check.Each(t.DivineBeast, row =>
        [
            row.Name is not null, row.TypeList.Count > 0, row.HpMultiplier > 0, row.HpLevelPow > 0, row.Rune >= 1, row.SpellBook >= 1, row.BattleHp > 0,
            row.BattleAtk > 0, row.ExBonus.Count >= exMax, row.ExBonus.TrueForAll(bonus => bonus >= 1),
        ]);
        if (t.DivineBeast.Count < M.TempleOfChaosDeckSize) check.Faults.Add($"DivineBeast: must have {M.TempleOfChaosDeckSize} rows, to fill the deck of chaos");
        check.Ladder(t.DivineBeastLevel);
        check.Each(t.DivineBeastLevel, row => [row.TracePiece >= 1, row.Rune > 0, row.SpellBook > 0, row.Hp > 0, row.BattleHp > 0, row.BattleAtk > 0]);
        check.One(t.DivineBeastSetting, s =>
        [
            s.CatchTime > 0, s.HpRatio > 0, s.ExMax == 5, s.ExPoint.Count >= s.ExMax && s.ExPoint.TrueForAll(point => point >= 1), s.ExPointChargeBlessing >= 1,
            s.ExPointChargeRuinShard >= 1, s.ExStar.Count >= 3 && s.ExStar.TrueForAll(star => star >= 1),
            s.ExRuinStone.Count >= s.ExMax && s.ExRuinStone.Skip(3).All(stone => stone >= 1), s.ExBattleBonus >= 1, s.Ex4BattleBonus >= 1,
        ]);
    }
}
