using System.Reflection;
using HollowLantern;
using Newtonsoft.Json.Linq;

namespace Content.Commands;

/// <summary>
/// "record TYPE JSON FILE": writes a record of the game as it writes its own, reads it back and prints what has arrived.
/// "decode PAYLOAD": prints a payload, from a file or a text in Base64, as JSON.
/// </summary>
public static class PayloadCommand
{
    private static readonly DataUtil.Options Options = DataUtil.Options.All;

    public static int Record(string typeName, string json, string file) => Try(() =>
    {
        // Records within a class are written with a point: UserData.CardData.
        var type = typeof(J).Assembly.GetType($"{nameof(HollowLantern)}.{typeName.Replace('.', '+')}")
            ?? throw new PayloadException(PayloadFault.Missing, $"The game has no record {typeName}.");
        DataUtil.Write(file, J.Encode(Decode(type, json)), Options);
        return J.Encode(Decode(type, DataUtil.Read(file, Options)), pretty: true);
    });

    public static int Decode(string payload) => Try(() =>
    {
        var text = File.Exists(payload) ? DataUtil.Read(payload, Options) : DataUtil.ProcessForRead(payload, Options);
        return J.Decode<JToken>(text).ToString();
    });

    private static object Decode(Type type, string? json)
    {
        var decode = typeof(J).GetMethod(nameof(J.Decode))!.MakeGenericMethod(type);
        return decode.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [json], null)!;
    }

    private static int Try(Func<string> work)
    {
        try
        {
            Console.WriteLine(work());
            return 0;
        }
        catch (Exception e) when (e is PayloadException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine(e.Message);
            return 1;
        }
    }
}
