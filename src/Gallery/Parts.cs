using Engine;

namespace Gallery;

/// <summary>Puts parts of a page together. Places count from the upper left corner of the parent to the middle of the part.</summary>
public static class Parts
{
    public static readonly Color Ink = Color.Parse("#3B2350"), Note = Color.Parse("#7A6187"), Cream = Color.Parse("#FFF7E6");

    /// <summary>Fills a page with what a template describes.</summary>
    public static void Open(this SceneObject page, string template) =>
        page.Scene.Instantiate(page.Scene.App.Resources.Load<Template>(template)!, page);

    public static SceneObject Add(this SceneObject parent, string name, float x, float y, float width, float height)
    {
        var made = parent.Scene.Create(name, parent, isRect: true);
        made.Rect!.AnchorMin = made.Rect.AnchorMax = new(0f, 1f);
        (made.Rect.SizeDelta, made.Rect.AnchoredPosition) = (new(width, height), new(x, -y));
        return made;
    }

    /// <summary>A part whose place is 0 in the middle of its parent, as clips move it.</summary>
    public static SceneObject AddMover(this SceneObject parent, string name, float width, float height)
    {
        var made = parent.Scene.Create(name, parent, isRect: true);
        made.Rect!.SizeDelta = new(width, height);
        return made;
    }

    /// <summary>A picture; without a size it takes that of the sprite.</summary>
    public static Image AddImage(this SceneObject parent, string sprite, float x, float y, float width = 0f, float height = 0f)
    {
        var image = parent.Add(sprite[(sprite.LastIndexOf('/') + 1)..], x, y, width, height).Show(sprite);
        if (width == 0f) image.SetNativeSize();
        return image;
    }

    /// <summary>Lays a picture over an object's own rectangle.</summary>
    public static Image Show(this SceneObject made, string sprite)
    {
        var image = made.Add<Image>();
        image.Sprite = made.Scene.App.Resources.Load<Sprite>(sprite);
        image.IsRaycastTarget = false;
        return image;
    }

    public static Text AddText(this SceneObject parent, string content, float x, float y, float width, float size, Color color, LetterStyle? style = null, TextAnchor anchor = TextAnchor.MiddleCenter)
    {
        var text = parent.Add("Text", x, y, width, size * 1.5f).Add<Text>();
        (text.Content, text.Size, text.Color, text.Style, text.Anchor, text.IsRaycastTarget) = (content, size, color, style, anchor, false);
        return text;
    }

    /// <summary>An animator whose states are clips of the house, each under the last part of its path.</summary>
    public static Animator Animate(this SceneObject made, params string[] clips)
    {
        var animator = made.Add<Animator>();
        animator.Enabled = false;
        animator.States = [.. clips.Select(clip => new AnimatorState { Clip = made.Scene.App.Resources.Load<AnimationClip>(clip) })];
        animator.KeepsStateWhenDisabled = true;
        return animator;
    }

    /// <summary>Plays a clip from its start on an animator that rests.</summary>
    public static void Start(this Animator animator, string state)
    {
        animator.Enabled = true;
        animator.Play(state);
    }

    /// <summary>Lettering of the house: two colours and a dark rim.</summary>
    public static LetterStyle Sign(string top, string bottom, string rim, float rimWidth = 0.17f) => new()
    {
        Top = Color.Parse(top), Bottom = Color.Parse(bottom), Rim = Color.Parse(rim), SideColor = Color.Lerp(Color.Parse(rim), Color.Parse("#1C1436"), 0.35f),
        RimWidth = rimWidth, Fat = 0.05f, Side = 0.07f, Shadow = 0.35f,
    };
}
