using System.Globalization;
using HollowLantern;
using MasterData;

namespace Content.Simulation;

/// <summary>How far players come along the endless wall, one of each rank. The runs are played in the real game, each where the last one ended.</summary>
public static class WallRuns
{
    public static IEnumerable<string> Play(string content, Players players)
    {
        using var game = new WholeGame(content, seed: 1);
        var distance = 0;
        foreach (var (rank, save) in players.All)
        {
            var wall = game.Play<ChallengeWallGame>(save, () => UserData.Data.ChallengeWall.SetDistance(distance), MasterGameModeType.Challenge_Wall);
            var afterTwoMinutes = distance;
            while (wall.IsActive)
            {
                game.FireAtAny(wall);
                game.Run.Step();
                if (wall.RemainedPlayTime > 60) afterTwoMinutes = UserData.Data.ChallengeWall.Distance;
            }
            var reached = UserData.Data.ChallengeWall.Distance;
            yield return string.Create(CultureInfo.InvariantCulture, $"wall at rank {rank,2}: {distance,4} m to {reached,4} m, {reached - afterTwoMinutes,3} of them in the last minute");
            distance = reached;
            game.Close<UIChallengeWallGameResult>();
        }
    }
}
