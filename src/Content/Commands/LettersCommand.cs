using Engine;
using SkiaSharp;

namespace Content.Commands;

/// <summary>"letters FOLDER": puts the letters of all languages into a published game's content, for systems that don't have them.</summary>
public static class LettersCommand
{
    public static int Run(string folder)
    {
        const string family = "Noto Sans CJK KR"; // One file holds the cuts of all countries.
        using var typeface = SKFontManager.Default.MatchFamily(family, SKFontStyle.Bold);
        if (typeface?.FamilyName != family)
        {
            Console.WriteLine($"warning: \"{family}\" isn't installed here, so the game will take whatever letters its player has.");
            return 0;
        }
        using var stream = typeface.OpenStream();
        var bytes = new byte[stream.Length];
        stream.Read(bytes, bytes.Length);
        File.WriteAllBytes(Path.Combine(folder, Fonts.LettersFile), bytes);
        return 0;
    }
}
