using System.Globalization;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>How far a player comes along the endless wall with each new rank. The runs are played in the real game, each where the last one ended.</summary>
public sealed class WallRuns(Life life)
{
    private readonly List<(int Rank, string Save)> _starts = [];

    /// <summary>Keeps the player as he is now, once for each rank.</summary>
    public void Look()
    {
        var rank = life.Data.AchievedRank;
        if (UserData.Data.IsUnlockedContents(ContentsType.Event) && (_starts.Count == 0 || _starts[^1].Rank < rank)) _starts.Add((rank, J.Encode(UserData.Data)));
    }

    public IEnumerable<string> Play(string content)
    {
        var distance = 0;
        foreach (var (rank, save) in _starts)
        {
            using var game = new WholeGame(content, seed: 1);
            UserData.Data = J.Decode<UserData>(save);
            UserData.Data.Init();
            UserData.Data.Ready();
            UserData.Data.ChallengeWall.SetDistance(distance);
            GameManager.Instance.Launch(GameSetting.Default with { GameMode = MasterGameModeType.Challenge_Wall, NewGame = true });
            game.Run.RunUntil(static () => GameManager.Instance.Game is ChallengeWallGame { IsActive: true }, limit: 30);
            var wall = (ChallengeWallGame)GameManager.Instance.Game!;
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
        }
    }
}
