/*
 * Drives the online service for a tester: some commands set switches on its Tester, its delay or
 * the machine's identity and return at once, others start a call and follow it to its end. The
 * latter return an enumerator that yields once a frame until the task is done, so the game goes on
 * meanwhile. All of the service is reached through Own, which throws a FormatException with a
 * readable text while there is none. Gift builds the payload that both mails and messages carry.
 */
using System.Collections;
using Backend;

namespace HollowLantern;

/// <summary>Puts the online service into the state that a tester wants to see, and does what operators do by hand.</summary>
public static class ServiceCommands
{
    /// <summary>
    /// Looked up anew at each use, so a command never holds on to a service from before. Without
    /// one the command ends here, before it has changed anything.
    /// </summary>
    private static OwnService Own => PlatformManager.Instance.OwnService ?? throw new FormatException("The online service starts with the game.");
    private static IOnlineService Service => Own.Service;

    [Command("opens or closes the way to the online service")] public static void Service_Open(bool isOpen) => Own.Service.Tester.IsClosed = !isOpen;
    [Command("lets each answer of the service take some seconds more")] public static void Service_Slow(float seconds) => Own.Delay = seconds;
    [Command("lets the service's next calls fail, for some reason")] public static void Service_Fail(int count, StoreFault fault = StoreFault.Other) => Own.Service.Tester.FailNext(count, fault);

    [Command("chooses whom identity providers hand over from now on")] public static void Service_Identity(string name) => PlatformManager.Instance.MachineIdentity.Name = name;

    [Command("gives a remote setting another value, such as e_m; it holds from the next fetch to the end of the run")]
    public static IEnumerator Service_Setting(string name, string value)
    {
        // The value has to be in place before the fetch begins, since it is the fetch that carries
        // it to the game.
        Own.Service.Tester.Settings[name] = value;
        return Wait(PlatformManager.Instance.RemoteConfig.FetchRemoteConfig(true));
    }

    [Command("tells who is signed in, and with what")]
    public static string Service_Player() =>
        Service.Accounts is { IsSignedIn: true } accounts ? $"{accounts.PlayerId} \"{accounts.PlayerName}\", linked: {string.Join(", ", accounts.Identities!.Keys)}" : "Nobody is signed in.";

    [Command("bans the player with a notice that tells why, or lifts the ban")] public static IEnumerator Service_Ban(bool isBanned, string reason = "") => Wait(Own.Service.Ban(isBanned, reason));
    [Command("moves the save of the player to another one, by the id; both see it at their next start")] public static IEnumerator Service_Transfer(string player) => Wait(Own.Service.Transfer(player));
    [Command("sends the player a mail with so many gems")] public static IEnumerator Service_Mail(string key, int gems) => Wait(Own.Service.SendMail(key, Gift(key, gems)));
    [Command("sends the player a message with so many gems, which opens by itself")] public static IEnumerator Service_Message(string key, int gems) => Wait(Own.Service.SendMessage(key, Gift(key, gems)));

    [Command("reminds the player of something in so many seconds, as to see how a hidden window calls")]
    public static void Service_Remind(float seconds)
    {
        // A fixed id lets a second call replace the first reminder: the pending one is cancelled,
        // then the new one is added under the same number.
        const int id = 99;
        PlatformManager.Instance.CancelNotification(id);
        PlatformManager.Instance.AddNotification(Localization.Get("noti_mine_title"), Localization.Get("noti_mine_content"), C.DateTimeNow.AddSeconds(seconds), id);
    }

    [Command("puts a value of the player's store into the clipboard, as Base64 in double quotes")]
    public static IEnumerator Service_Value(string key)
    {
        var values = Service.Store.Load([key]);
        while (!values.IsCompleted) yield return null;
        // A missing key and an empty result both end here, so the clipboard keeps its text unless
        // there is a value to put in.
        if (values.Result?.GetValueOrDefault(key) is not { } value) throw new FormatException($"The player has no \"{key}\" there.");
        Surroundings.Scene!.App.Clipboard.Text = $"\"{Convert.ToBase64String(value.AsBytes())}\"";
    }

    /// <summary>
    /// The key does double duty, as the key of the mail or message and as a text within it, while
    /// the gems appear both in words and as a free reward.
    /// </summary>
    private static string Gift(string key, int gems) => J.Encode(new AdminMessageData
    {
        Messages = [new(LanguageType.None, key, $"{gems} gems")], Rewards = [new() { Type = MasterElementType.Gem, FreeCount = gems }],
    });

    private static IEnumerator Wait(Task call)
    {
        while (!call.IsCompleted) yield return null;
        // GetResult throws the task's own exception, not one wrapped in an AggregateException, so
        // the tester reads the real cause.
        call.GetAwaiter().GetResult(); // What failed is told.
    }
}
