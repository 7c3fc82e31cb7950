namespace HollowLantern;

/// <summary>What the screens of the lobby do, by name.</summary>
public static class GameCommands
{
    [Command("has the running game do something, as its screens do: game BuyWeapon 5002; alone it lists what there is")]
    public static string Game(string operation = "")
    {
        if (GameManager.Instance.Game is not { } game) return "No game is running.";
        if (operation.Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [var name, .. var words]) return List(game);
        var answer = SpokenCall.Try(game, name, words) ?? throw new FormatException($"The game doesn't know \"{operation}\"; \"game\" lists what it does.");
        // Nobody watches the show of a new rank here.
        if (game.IsRankUp) game.OnRankUpFinished(true);
        return answer;
    }

    private static string List(Game game) => string.Join('\n', game.GetType().GetMethods()
        .Where(method => method.ReturnType == typeof(ResultCode))
        .Select(method => string.Join(' ', method.GetParameters().Where(parameter => !parameter.ParameterType.IsByRef).Select(parameter => parameter.Name).Prepend(method.Name)))
        .Order());
}
