/*
 * Layers a battle of world sprites between parts of the interface. The field is a sorting group of
 * order 1 and the front canvas has order 2, so the sign and the sheet cover whatever the battle
 * throws about. Build sets up the scenery, fills the battle and then passes it to AddFront, whose
 * BattleCounter reads its numbers on each update.
 */
using Engine;

namespace Gallery.Pages;

/// <summary>
/// A little battle of world sprites and particles under a canvas: balls find the bricks by overlap, splinters fall
/// behind the sheet and the sign.
/// </summary>
public static class ParticlePage
{
    public static void Build(SceneObject root)
    {
        var frame = root.Add("Stage", 375, 560, 724, 1092);
        var field = root.Scene.Create("Field", frame, isRect: true);
        // Within the group the sprites have orders of their own: backdrop 0, fireflies, cord and
        // lanterns 1, valance 2, frame 3.
        field.Add<SortingGroup>().Order = 1;
        AddSprite(field, "Stage/backdrop", 0, 15, 0).Size = new(688, 1014);
        AddSprite(field, "Stage/frame", 0, 0, 3).Size = new(724, 1092);
        AddSprite(field, "Stage/valance", 0, 500, 2);

        var fireflies = field.Scene.Create("Fireflies", field, isRect: true).Add<ParticleSystem>();
        fireflies.Transform.LocalPosition = new(0, -260, 0);
        Effects.MakeFireflies(fireflies);
        fireflies.Order = 1;

        AddSprite(field, "Stage/cord", 0, -392, 1);
        for (var i = 0; i < 14; i++) AddLantern(field, i);
        var battle = field.Add<LittleBattle>();
        battle.Fill();
        AddFront(root, battle);
    }

    internal static SpriteRenderer AddSprite(SceneObject parent, string sprite, float x, float y, int order)
    {
        // Names the object after the last part of the path, "Stage/cord" becoming "cord". Without
        // a slash LastIndexOf gives -1, and the whole name is kept.
        var made = parent.Scene.Create(sprite[(sprite.LastIndexOf('/') + 1)..], parent);
        made.Transform.LocalPosition = new(x, y, 0);
        var renderer = made.Add<SpriteRenderer>();
        (renderer.Sprite, renderer.Order) = (parent.Scene.App.Resources.Load<Sprite>(sprite), order);
        return renderer;
    }

    private static void AddLantern(SceneObject field, int index)
    {
        string[] lacquers = ["cherry", "tangerine", "honey", "mint", "sky", "rose"];
        // The fourteen lanterns run from X -320 to -320 + 49 * 13 = 317, and the six lacquers
        // repeat from the seventh on.
        var lantern = AddSprite(field, "Stage/lantern_small_" + lacquers[index % lacquers.Length], -320 + 49 * index, -394, 1);
        var sway = lantern.Object.Animate("Motion/lantern-sway");
        sway.Enabled = true;
        // Each lantern begins 0.23 further into the sway than the one before, so the motion runs
        // along the cord like a wave.
        sway.Play("lantern-sway", 0, index * 0.23f);
    }

    /// <summary>What lies over the battle: a canvas with an order of its own.</summary>
    private static void AddFront(SceneObject root, LittleBattle battle)
    {
        var front = root.Add("Front", 375, 700, 750, 1400);
        var canvas = front.Add<Canvas>();
        (canvas.HasOwnOrder, canvas.Order) = (true, 2);
        var sign = front.Add("Sign", 375, 52, 330, 56);
        sign.Show("Skin/sign");
        sign.AddText("Field 35", 165, 26, 300, 28, Parts.Ink);
        var sheet = front.Add("Sheet", 375, 1252, 724, 256);
        sheet.Show("Skin/panel_small");
        sheet.AddText("The battle and its splinters lie under this canvas.", 362, 62, 640, 25, Parts.Ink);
        var counter = front.Add<BattleCounter>();
        // Must be set before the counter's first update, which reads the battle without a check
        // for null.
        counter.Battle = battle;
        for (var i = 0; i < 2; i++)
        {
            var box = sheet.Add("Count", 190 + 344 * i, 164, 320, 104);
            box.Show("Skin/recess_paper");
            // Box 0 takes the particles and box 1 the broken bricks; the captions here and the
            // indices in BattleCounter must agree.
            counter.Texts[i] = box.AddText("", 160, 36, 300, 38, Parts.Ink);
            box.AddText(i == 0 ? "particles in the air" : "bricks broken", 160, 76, 300, 20, Parts.Note);
        }
    }
}

/// <summary>Tells what goes on in the battle.</summary>
public sealed class BattleCounter : Component
{
    public LittleBattle? Battle { get; set; }
    public Text[] Texts { get; } = new Text[2];

    protected override void OnUpdate()
    {
        // One stack buffer serves both numbers, so no string is made per frame. If a number did
        // not fit, TryFormat would return false and the old text would stay.
        Span<char> text = stackalloc char[12];
        if (Battle!.ParticleCount.TryFormat(text, out var length)) Texts[0].SetContent(text[..length]);
        if (Battle.Broken.TryFormat(text, out length)) Texts[1].SetContent(text[..length]);
    }
}
