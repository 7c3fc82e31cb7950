namespace Backend.Local;

/// <summary>What operators would do by hand, for testers.</summary>
public sealed partial class LocalService
{
    /// <summary>Bans the signed-in player, with a notice that tells why, or lifts the ban.</summary>
    public Task Ban(bool isBanned, string reason) => Call((file, player) =>
    {
        if (isBanned) file.Run($"INSERT INTO notice (player, type, message, created) VALUES ({player}, 'Ban', {reason}, {_options.Now})");
        return file.Run($"UPDATE player SET ban = {(isBanned ? 1 : 0)} WHERE id = {player}");
    });

    /// <summary>Sends the signed-in player a mail.</summary>
    /// <param name="body">The operators' message as JSON.</param>
    public Task SendMail(string key, string body) => Send(PostOffice.Mail, key, body);

    /// <summary>Sends the signed-in player a message that opens by itself.</summary>
    public Task SendMessage(string key, string body) => Send(PostOffice.Message, key, body);

    /// <summary>Moves the signed-in player's save to another one. Each learns it at the next load.</summary>
    public Task Transfer(string toPlayer) => Call((file, player) =>
    {
        if (file.One<string>($"SELECT id FROM player WHERE id = {toPlayer}") is null || toPlayer == player) throw new ServiceException($"There is no other player {toPlayer}.");
        var save = LocalStore.Get(file, player, "ud") ?? throw new ServiceException("The player has no save here yet.");
        LocalStore.Put(file, toPlayer, "ud_tr", save);
        LocalStore.Put(file, toPlayer, "ud_tr_status", 2);
        LocalStore.Put(file, player, "ud_tr_status", 1);
        return true;
    });

    private Task Send(string kind, string key, string body) => Call((file, player) =>
    {
        PostOffice.Send(file, kind, key, player, body, _options.Now);
        return true;
    });
}
