/*
 * Turns a small text table into a lookup from stat name to sign, a sign being a glyph with a
 * lacquer. The table is parsed once, when the class is first used, and a mistake in it surfaces
 * there as a failed type initialiser, not as a wrong picture. Lookups then go through Of, which
 * falls back to a green arrow instead of failing. Upgrades takes the small toy of an upgrade from
 * here, and also asks for the glyph to keep the large toy from repeating it.
 */
using static Content.Art.Palette;

namespace Content.Art.Icons;

/// The sign of each stat, by the name of its kind: alone as the icon of a bonus, small on the upgrades that raise it.
public static class Stats
{
    /// <summary>
    /// One stat to a line: its name, the glyph and the name of a lacquer, parted by single spaces.
    /// The stat name must match, letter for letter and in the same case, the text that TableThings
    /// makes of a row's type; a misspelt one is never found and its stat shows the arrow. The lines
    /// are split at a bare line feed, so the source must keep such line ends, or the colour would
    /// carry a carriage return.
    /// </summary>
    private const string Table =
        """
        Gold Coins gold
        Power ArmFlex tangerine
        DefaultBulletRegen Autorenew leaf
        DefaultBulletMax DotsHexagon honey
        DefaultWeaponDmg Fire tangerine
        DefaultWeaponSpd Speedometer sky
        DefaultWeaponUpgrade Creation honey
        DefaultWeaponBounce Soccer rose
        DefaultWeaponEnhance Crown honey
        AllWeaponDmg Sword cherry
        AllWeaponSpd FastForward sky
        AllWeaponLevel Stairs grape
        BulletSpd RocketLaunch sky
        BulletDuration Timer mint
        BulletSize ArrowExpandAll leaf
        CriChance Target tangerine
        CriDmg SwordCross tangerine
        SuperCriChance Target rose
        SuperCriDmg SwordCross rose
        DoubleShotChance LayersTriple berry
        WeaponEnhanceBonus Hammer cherry
        WeaponEnhanceCostDown Hammer leaf
        TapBuff GestureTap tangerine
        TapBuffBonus GestureTap honey
        TapBuffMax GestureTap grape
        AutoTap Robot sky
        GoldBrickChance ToyBrick gold
        DiamondBrickChance DiamondStone sky
        RuneChance Clover mint
        Rune Octagram mint
        BlockHpDown ToyBrick cherry
        ResearchCostDown Flask leaf
        RankPowerDown Medal leaf
        SoulEnhanceMaxLevelUp Ghost grape
        DivineBeastHpDown Paw cherry
        PrestigeBonus Ghost rose
        MiningSpeed Pickaxe sky
        MiningTimeLimit Pickaxe mint
        FastMining Pickaxe honey
        SciencePoint Flask mint
        ScienceRank School berry
        FastSciencePoint Flask honey
        ForgeSpeed Anvil tangerine
        Ether CrystalBall grape
        MeditationTime Meditation mint
        MeditationSkillLevel Meditation grape
        Tachyon Flash sky
        FastEther CrystalBall honey
        DFuel Barrel berry
        TruthPathCellLevel Stairs leaf
        MeditationMysticGrade Meditation cherry
        TruthPathMysticGrade Stairs cherry
        DStone Hexagon berry
        ArtifactDrop Pyramid honey
        MapDrop Map tangerine
        RuinDrop Pillar mint
        LagrangeDrop Orbit grape
        DropControl Sack honey
        BattleHp Heart cherry
        BattleAtk Axe cherry
        BattleStat Shield berry
        EnhanceResearch Flask grape
        EnhanceSoulAltar CandelabraFire grape
        EnhanceDivineBeast Paw leaf
        EnhanceEternityCube Cube grape
        KeepResearch Flask sky
        KeepField Flag leaf
        KeepRank Medal honey
        SavePower ArmFlex mint
        SaveSoul Ghost mint
        ChallengeWallBlockHpDown Wall cherry
        ChallengeLicenceGold Certificate gold
        BlessingEnergy HandsPray honey
        BlessingAccelLevel HandsPray sky
        MiracleCrystal Creation mint
        MiracleCrystalConversionCapacity Creation leaf
        MiracleCrystalConversionTime Creation sky
        MiracleChance Creation rose
        MiracleValue Creation grape
        RevelationLight WhiteBalanceSunny honey
        DestinyEnergy Infinity rose
        QuantumPoint Atom berry
        QuantumRank Atom honey
        QuantumPointSpeed Atom sky
        TEngineModule Piston tangerine
        TEngineEnergy Engine tangerine
        TCrystal Rhombus tangerine
        RuneIncinerationSpeed Volcano cherry
        RuneIncinerationCapacity Volcano tangerine
        Ash Grain silver
        RankSpecialBonusUp TrophyAward honey
        RankSpecialBonusTime TrophyAward sky
        """;

    /// <summary>
    /// "CriDmg SwordCross tangerine" becomes the key CriDmg with the glyph SwordCross in the
    /// lacquer listed as tangerine. A stat listed twice makes ToDictionary throw, and a colour that
    /// Lacquers does not name makes First throw. The glyph is taken as it stands, with no check
    /// here that such a shape exists.
    /// </summary>
    public static readonly Dictionary<string, Sign> All = Table.Split('\n').Select(line => line.Split(' '))
        .ToDictionary(parts => parts[0], parts => new Sign(parts[1], Lacquers.First(l => l.Name == parts[2]).Lacquer));

    /// A stat that has no sign yet shows an arrow.
    public static Sign Of(string stat) => All.GetValueOrDefault(stat, new Sign("ArrowUpBold", Leaf));
}
