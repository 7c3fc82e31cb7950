using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>
/// Dives with the dimension techs that he has, as a sensible player would: fires, buys, looks into the diving bell every few
/// seconds, and goes deeper as soon as there is power for it.
/// </summary>
public sealed class Diver
{
    /// <summary>Seconds between two looks into the diving bell.</summary>
    private const int BellEvery = 10;

    private readonly ReckonedBattle _battle;

    /// <summary>The battle's own player.</summary>
    public Diver(ReckonedBattle battle) => _battle = battle;

    /// <param name="rank">Of the main game.</param>
    /// <param name="techs">How many of the dimension techs he has, from the middle outwards.</param>
    public Diver(ReckonedBattle battle, int rank, int techs) : this(battle)
    {
        var main = (UserData.GameData)UserData.Data.MainGame;
        main.SetRank(rank);
        for (var open = 1; open <= rank; open++)
        {
            if (!M.Data.TryGetRank(open, out var row)) continue;
            foreach (var name in row.ForEachUnlockContents())
                if (Enum.TryParse<ContentsType>(name?.Replace("_", ""), ignoreCase: true, out var contents)) UserData.Data.UnlockContents(contents);
        }
        main.SetDimensionRank(M.Data.DimensionWarpSetting.MaxRank);
        foreach (var tech in M.Data.DimensionTechList.Take(techs)) main.DimensionTechUpgrade(tech.Id, skipEvent: true);
    }

    /// <summary>A whole dive.</summary>
    /// <param name="trial">0 for records.</param>
    /// <param name="onMinute">Hears how far it is.</param>
    /// <returns>The seconds until the trial's goal was met; none if it wasn't.</returns>
    public int? Dive(int trial, Action<int, ChallengeDiveGame>? onMinute = null)
    {
        UserData.Data.ReadyGame(MasterGameModeType.Challenge_Dive, isNewGame: true);
        var dive = new ChallengeDiveGame();
        _battle.Enter(dive);
        dive.Begin(trial);
        var data = (UserData.GameData)dive.GameData;
        data.SetBullet(M.Data.DefaultValues.BulletMax);
        if (dive.Constraints.TryGetValue(MasterGameConstraintType.FixedField, out var field))
        {
            dive.SetField(field);
            _battle.Begin();
        }
        return Play(_battle, dive, onMinute, () =>
        {
            dive.GameTime.Process(1f);
            dive.Breathe(_battle.Dps);
        });
    }

    /// <param name="breathe">Ends a second in which no frames have run.</param>
    internal static int? Play(IBattle battle, ChallengeDiveGame dive, Action<int, ChallengeDiveGame>? onMinute = null, Action? breathe = null)
    {
        var (data, isFree) = ((UserData.GameData)dive.GameData, !dive.Constraints.ContainsKey(MasterGameConstraintType.FixedField));
        var (shopper, income) = (new Shopper(battle), LargeNumber.Zero);
        for (var second = 1; second <= dive.PlayTime; second++)
        {
            var gold = data.Gold;
            battle.PlaySecond(isTouching: true);
            if (data.Gold > gold) income += (data.Gold - gold - income) * 0.1;
            breathe?.Invoke();
            if (second % 60 == 0) onMinute?.Invoke(second / 60, dive);
            if (dive.IsSpecialMissionCleared) return second;

            if (GoDeeper(dive, data))
            {
                battle.Begin();
                (shopper, income) = (new(battle), LargeNumber.Zero);
                continue;
            }
            shopper.Tap(income);
            if (isFree && second % 5 == 0) shopper.ChooseField();
            if (second % BellEvery == 0) LookIntoBell(dive);
        }
        return null;
    }

    private static bool GoDeeper(ChallengeDiveGame dive, UserData.GameData data)
    {
        if (dive.Constraints.ContainsKey(MasterGameConstraintType.FixedRank)) return false;
        var rank = data.Rank;
        while (rank < dive.RankRange.Max && ChallengeDiveRankUpPanel.GetInfo(rank + 1).State == RankStateType.Upgradable) rank++;
        if (rank == data.Rank || dive.RankUp(checkAvailable: false, rank, withoutReset: false) != ResultCode.Success) return false;
        dive.OnRankUpFinished(true);
        return true;
    }

    private static void LookIntoBell(ChallengeDiveGame dive)
    {
        dive.ModeContentScienceProductionUpgrade(MasterElementType.SciencePoint, 1);
        dive.ModeContentScienceUpgradeAssist(0.5, out _);
        dive.ModeContentDimensionUpgradeAssist(1, out _);
        if (dive.Constraints.ContainsKey(MasterGameConstraintType.NoSoulMenu)) return;
        dive.SoulAltarAssist(out _);
        dive.SoulUpgradeAssist(1, out _);
    }
}
