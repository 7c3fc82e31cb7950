namespace HollowLantern;

/// <summary>A message with a button or two.</summary>
public partial class UICommon
{
    public static void OpenButton1TextKey(string title, string message) =>
        L.LogAlways(LogCategory.UI, $"{Localization.Get(title)}: {Localization.Get(message)}");
}
