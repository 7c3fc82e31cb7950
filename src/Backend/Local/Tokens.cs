using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Backend.Local;

/// <summary>
/// Texts that prove by themselves who somebody is: the service needs to remember none, so a session outlives a lost file.
/// </summary>
internal sealed class Tokens(Func<byte[]> key)
{
    /// <summary>Asked for again when it couldn't be read.</summary>
    private readonly Lazy<byte[]> _key = new(key, LazyThreadSafetyMode.PublicationOnly);

    /// <param name="use">What it is good for; no other use takes it.</param>
    /// <param name="time">Told to whoever reads it.</param>
    public string Make(string use, string player, long time)
    {
        var words = string.Create(CultureInfo.InvariantCulture, $"{player}.{time}");
        return $"{words}.{Sign(use, words)}";
    }

    /// <summary>Null for a token that this service didn't make for that use.</summary>
    public (string Player, long Time)? Read(string use, string token)
    {
        if (token.Split('.') is not [var player, var time, var signature] || !long.TryParse(time, CultureInfo.InvariantCulture, out var ticks)) return null;
        var isTrue = CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(signature), Encoding.UTF8.GetBytes(Sign(use, $"{player}.{time}")));
        return isTrue ? (player, ticks) : null;
    }

    private string Sign(string use, string words) => Convert.ToHexString(HMACSHA256.HashData(_key.Value, Encoding.UTF8.GetBytes($"{use}:{words}")));
}
