using Engine;

namespace Gallery.Pages;

/// <summary>Text in six languages, with marks and links, lettering, and a line that gets less and less room.</summary>
public static class TextPage
{
    public static void Build(SceneObject root) => root.Add<TemplateView>().Path = "Gallery/Letters";
}
