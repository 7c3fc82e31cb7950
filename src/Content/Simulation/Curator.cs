using HollowLantern;
using MasterData;
using static HollowLantern.ResultCode;

namespace Content.Simulation;

/// <summary>
/// The player's evenings at the temple of chaos, and what he does with all that he brings home: he merges, fills his boxes,
/// gives to the shrines and lights branches.
/// </summary>
internal sealed class Curator(MainGame game, Chronicle chronicle, CrystalPurse purse)
{
    private const int BattlesADay = 4, BranchesALine = 50;
    private const double Day = 86400;

    private readonly Hoard _hoard = new(ItemKind.Artifact, ChallengeStageTable.Chaos, M.Data.ChallengeChaosSetting.MonsterCount, purse);
    private double _opened = -1, _sanctum = -1;
    private int _battles, _branches;
    private bool _hasMerged;

    private static UserData Account => UserData.Data;
    private UserData.GameData Data => (UserData.GameData)game.GameData;

    public void Visit(double time)
    {
        if (!IsOpen(ContentsType.ChallengeChaos)) return;
        if (_opened < 0) _opened = time;
        for (var due = (time - _opened) / Day * BattlesADay; _battles < due; _battles++) Fight();
        Account.Mission.GetAllRewards("sage", out _);
        if (IsOpen(ContentsType.ArtSociety)) LightBranches(time);
        if (!IsOpen(ContentsType.Sanctum)) return;
        if (_sanctum < 0) _sanctum = time;
        TendSanctum(time);
    }

    private static bool IsOpen(ContentsType type) => Account.IsUnlockedContents(type);

    private void Write(double time, double since, string what) => chronicle.Tell(time, $"{what}, {(time - since) / Day:0.0} days after it opened");

    /// <summary>His beasts grow with him: each battle wins the next stage, as far as his rank goes.</summary>
    private void Fight()
    {
        Account.Mission.Progress(MasterMissionType.ChallengeChaos, 1);
        foreach (var grade in _hoard.Fight(Math.Min(_battles + 1, Data.AchievedRank), game.UpgradeStatus))
            Data.AddArtifact(new(_hoard.Any(M.Data.ArtifactList).Id, grade), 1);
    }

    private void LightBranches(double time)
    {
        var places = M.Data.TruthTreeList.ToDictionary(static row => (row.X, row.Y));
        while (Account.GetTruthSeedTotalCount() > Data.TruthTreeUpgrades.Count)
        {
            // From the inside out: the first one with a burning neighbour that leads to it.
            var next = M.Data.TruthTreeList.Where(row => row.Circle > 0 && !Data.TruthTreeUpgrades.ContainsKey(row.Id)).OrderBy(static row => row.Circle)
                .FirstOrDefault(row => Burns(row.X - 1, row.Y, static side => side.Right) || Burns(row.X + 1, row.Y, static side => side.Left)
                    || Burns(row.X, row.Y - 1, static side => side.Down) || Burns(row.X, row.Y + 1, static side => side.Up));
            if (next.ByteBuffer is null || Data.TruthTreeUpgrade(next.Id, skipEvent: false) != Success) return;
            if (++_branches % BranchesALine == 0) Write(time, _opened, $"{_branches} branches burn");
        }

        bool Burns(int x, int y, Func<MasterTruthTree, bool> leadsHere) =>
            places.TryGetValue((x, y), out var row) && (row.Circle == 0 || Data.TruthTreeUpgrades.ContainsKey(row.Id)) && leadsHere(row);
    }

    /// <summary>The boxes are emptied first, so that everything can be merged and given, and filled with the best again.</summary>
    private void TendSanctum(double time)
    {
        _hoard.Empty(Data);
        var merged = _hoard.Tend(Data, kept: Give(time));
        if (!_hasMerged && merged.Count > 0)
        {
            _hasMerged = true;
            Write(time, _sanctum, "the first merge");
        }
        purse.BuyUpgrades();
    }

    /// <returns>The lowest grade that a shrine still waits for: whatever is below it may be merged.</returns>
    private MasterExtendedGradeType Give(double time)
    {
        var wanted = MasterExtendedGradeType.MysticPlus;
        foreach (var cube in M.Data.EternityCubeList)
        {
            if (cube.UnlockRank > Data.AchievedRank || IsComplete(cube)) continue;
            for (var niche = 0; niche < cube.ArtifactCount; niche++)
            {
                if (Data.GetEternityCubeData(cube.Id).IsCompleted(niche)) continue;
                var id = cube.GetElementId(niche);
                if (Data.CompleteEternityCube(cube.Id, niche, id) != Success && id.Grade < wanted) wanted = id.Grade;
            }
            if (!IsComplete(cube)) continue;
            Write(time, _sanctum, $"shrine {cube.Id} is complete");
        }
        return wanted;
    }

    private bool IsComplete(MasterEternityCube cube) =>
        Enumerable.Range(0, cube.ArtifactCount).All(niche => Data.GetEternityCubeData(cube.Id).IsCompleted(niche));
}
