/*
 * Changes the game that is being played: its rank, field, board, weapons and shots. Nearly all
 * commands pass a function to Running, which calls it only if there is a game. The function
 * answers with a text that says what kept it from acting, or null, which Running turns into
 * ResultCode.Success; callers such as SkillPictures tell failure by the answer being a string. The
 * two toggles flip static switches of GameManager and need no game.
 */
namespace HollowLantern;

// Of the game that runs.
public static partial class Test
{
    [Command("goes up a rank")] public static object RankUp() => Running(game => StepRank(game, 1));
    [Command("goes down a rank")] public static object RankDown() => Running(game => StepRank(game, -1));
    [Command("goes on to the next field")] public static object FieldUp() => Running(game => StepField(game, 1));
    [Command("goes back a field")] public static object FieldDown() => Running(game => StepField(game, -1));

    [Command("breaks the board, without pay; then a hunted beast leaps out, and next it falls")]
    public static object ClearBoard() => Running(game =>
    {
        // In a timed game the blocks first lose exactly the HP they have left; the steps below
        // then run for every kind of game.
        if (game is TimedGame)
            foreach (var entity in game.ForEachEntity(Game.BlockTeam)) entity.ModifyHp(-entity.Hp);
        // If another field is selected than the one being played, the game moves there before the
        // blocks are removed.
        if (game.GameData.SelectedField != game.GameData.Field) game.SetField(game.GameData.SelectedField);
        game.Field.RemoveAllBlocks(false);
    });

    [Command("puts special bricks in the place of others")] public static object CreateSpecialBlocks() => Running(game => game.Field.CreateSpecialBlocks());
    [Command("lays a board with the bricks of all live events")]
    public static object CreateEventBlocks() => Running(game =>
    {
        game.Field.CreateEventBlocks();
        // The board is laid in either case; the text only explains why no event bricks are on it.
        return MainManager.Instance.LiveMainEvents.Count == 0 ? "No event is on; MainEvent begins one." : null;
    });

    [Command("lets every weapon fire at once")]
    public static object WeaponCooldownReset() => Running(game =>
    {
        // The list may hold empty places, which are skipped.
        foreach (var weapon in game.Weapons) weapon?.ResetCooldown();
    });

    /// <summary>
    /// Each call flips the switch and answers with its new state, so true means that second shots
    /// are now off.
    /// </summary>
    [Command("lets weapons fire no second shots, or lets them again")]
    public static bool StopDoubleShot() => GameManager.Debug_StopDoubleShot = !GameManager.Debug_StopDoubleShot;

    [Command("lets monsters do no harm, or lets them again")]
    public static bool InvinciblePlayer() => GameManager.Debug_InvinciblePlayer = !GameManager.Debug_InvinciblePlayer;

    [Command("fires bullets at places on the field, all at once")]
    public static object FireBullet(string id, int count) => Running(game =>
    {
        // Checked before the loop, so an unknown id fires nothing at all.
        if (!game.App.Resources.Has("Game/Bullet/Prefab/" + id)) return $"There is no bullet \"{id}\".";
        for (var i = 0; i < count; i++)
        {
            var attack = new GameAttackInfo(Game.PlayerTeam, new(GameTeamMask.GetAllOpposite(Game.PlayerTeam)), game.Field.GetFirePosition(0.5f), i) { Atk = 1 };
            game.CreateBullet(id, attack, game.Field.GetRandomTargetPosition(0.5f), 0f, null);
        }
        return null;
    });

    [Command("fires a weapon's skill, in its second pattern too, without the weapon: FireSkill temari_ball 2")]
    public static object FireSkill(string weapon, int pattern = 1) => Running(game =>
    {
        if (M.Data.GetWeapon(row => row.Name == "wp_" + weapon) is not { Id: > 0 } row) return $"There is no weapon \"{weapon}\".";
        // The second pattern depends on the level: it needs one more than the enhances that the
        // setting names for special grade 0. Any pattern above 1 gives that same level.
        var level = pattern > 1 ? M.Data.WeaponSetting.SpecialGradeEnhances(0) + 1 : 1;
        return game.CreateSkill(new() { Id = row.Id, Level = level }, "sk_" + row.Name, Game.PlayerTeam, null, null, 0f) is null ? $"{weapon} has no skill." : null;
    });

    private static string? StepRank(Game game, int step)
    {
        // Tested before anything is set: a step down from rank 1 gives 0 and is refused, and the
        // game stays as it was.
        var rank = game.GameData.Rank + step;
        if (rank < 1 || rank > M.GetRankMax(game.GameMode)) return $"There is no rank {rank}.";
        game.SetRank(rank);
        TutorialManager.OpenContents(); // As after the show of a new rank.
        return null;
    }

    private static string? StepField(Game game, int step)
    {
        var field = game.GameData.Field + step;
        if (field < 1 || field > M.GetFieldMax(MasterGameModeType.Main)) return $"There is no field {field}.";
        // The selection goes back to 0 before the field is set, and only once the new number has
        // passed the check.
        game.SelectField(0);
        game.SetField(field);
        return null;
    }

    /// <summary>
    /// For commands that can't be refused: a lambda without a result binds to this overload and
    /// counts as a success once it has returned.
    /// </summary>
    private static object Running(Action<Game> act) => Running(game =>
    {
        act(game);
        return null;
    });

    /// <param name="act">Answers what kept it from doing anything.</param>
    private static object Running(Func<Game, string?> act) =>
        GameManager.Instance.Game is { } game ? act(game) ?? (object)ResultCode.Success : "No game is running.";
}
