using Engine;

namespace Gallery.Pages;

/// <summary>A toy workshop that is nothing but a template: nested pieces, wired events, live copies.</summary>
public static class TemplatePage
{
    public static void Build(SceneObject root) => root.Add<TemplateView>().Path = "Gallery/Templates";
}
