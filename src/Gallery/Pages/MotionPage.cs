/*
 * Builds eight cards, each with a stage, a graph of one clip and a MotionCard that repeats the
 * motion. Each builder, such as Button or Popup, fills its stage once and returns an action that
 * plays the motion for a given round number. AddCard hands this action to the MotionCard, which
 * calls it when the pause is over or the stage is tapped. What a motion must remember between
 * rounds lives in variables captured by its action, or is worked out from the round number.
 */
using System.Collections;
using Engine;

namespace Gallery.Pages;

/// <summary>The motions of the house, each as the clip that screens use. A tap on a card plays it again.</summary>
public static class MotionPage
{
    public static void Build(SceneObject root)
    {
        AddCard(root, 0, "Button", "Motion/button-up", ClipProperty.ScaleX, 1.4f, Button);
        AddCard(root, 1, "Popup", "Motion/popup-in", ClipProperty.ScaleX, 2.4f, Popup);
        AddCard(root, 2, "Sheet", "Motion/sheet-in", ClipProperty.Y, 1.6f, Sheet);
        AddCard(root, 3, "Gauge", "Motion/gauge", ClipProperty.Width, 1.2f, Gauge);
        AddCard(root, 4, "Brick", "Motion/brick-hit", ClipProperty.X, 0.8f, Brick);
        AddCard(root, 5, "Damage", "Motion/damage", ClipProperty.ScaleX, 0.8f, Damage);
        AddCard(root, 6, "Lanterns", "Motion/lantern-sway", ClipProperty.Turn, 3.2f, Lanterns);
        AddCard(root, 7, "Spirit", "Motion/laugh", ClipProperty.Y, 2.6f, Spirit);
    }

    /// <summary>A card with a dark stage, on which a motion is shown again and again.</summary>
    private static void AddCard(SceneObject root, int index, string title, string clip, ClipProperty property, float pause, Func<SceneObject, Action<int>> fill)
    {
        // Two columns are filled row by row: index 3 is column 1 of row 1, with X at 24 + 171.5 +
        // 359 = 554.5 and Y at 181 + 346 = 527.
        var card = root.Add(title, 24 + 343 / 2f + index % 2 * 359, 181 + index / 2 * 346, 343, 330);
        card.Show("Skin/panel_small");
        var stage = card.Add("Stage", 343 / 2f, 122, 307, 200);
        // The stage carries the card's button, so its own picture has to be the target for taps.
        stage.Show("Skin/round_24").IsRaycastTarget = true;
        stage.Add<Mask>();
        stage.AddImage("Stage/backdrop", 153, -44, 413, 608);
        card.AddText(title, 120, 250, 180, 26, Parts.Ink, anchor: TextAnchor.MiddleLeft);
        card.AddText(clip, 120, 284, 180, 20, Parts.Note, anchor: TextAnchor.MiddleLeft);
        var graph = card.Add("Graph", 274, 264, 88, 46).Add<CurveGraph>();
        graph.Color = Color.Parse("#BF5A0B");
        // Used twice: the graph draws one property of it, and the MotionCard needs it to place the
        // dot. The stage loads its own clips by name.
        var loaded = root.Scene.App.Resources.Load<AnimationClip>(clip);
        graph.Draw(loaded, property);
        // The component exists before its values do, and calling fill(stage) in the next statement
        // builds the content of the stage after the backdrop.
        var show = card.Add<MotionCard>();
        (show.Graph, show.Clip, show.Pause, show.Play) = (graph, loaded, pause, fill(stage));
        // A tap takes the same way as the timer, so rounds are counted in one place.
        stage.Add<Button>().Clicked += show.PlayNow;
    }

    private static Action<int> Button(SceneObject stage)
    {
        var face = stage.Add("Place", 153, 100, 200, 84).AddMover("Buy", 200, 84);
        var image = face.Show("Skin/button_leaf");
        var label = face.AddText("Buy", 100, 40, 180, 44, Color.White, Parts.Sign("#FFFFFF", "#FFFFFF", "#13603F", 0.13f));
        var animator = face.Animate("Motion/button-down", "Motion/button-up");
        return _ => animator.StartRoutine(Press());

        // Holds the pressed look for 0.16 seconds between the two clips. The picture and the label
        // change together, as the label has to sink by 10 with the pressed face.
        IEnumerator Press()
        {
            Look("Skin/button_leaf_pressed", -10f);
            animator.Start("button-down");
            yield return new WaitForSeconds(0.16f);
            Look("Skin/button_leaf", 0f);
            animator.Start("button-up");
        }

        void Look(string sprite, float sink) => (image.Sprite, label.Offset) = (stage.Scene.App.Resources.Load<Sprite>(sprite), new(0f, sink));
    }

    private static Action<int> Popup(SceneObject stage)
    {
        var popup = stage.Add("Place", 153, 104, 260, 160).AddMover("Popup", 260, 160);
        popup.Show("Skin/panel_tiny");
        popup.Add<CanvasGroup>();
        popup.AddImage("Skin/ribbon", 130, 14, 210, 50);
        popup.AddText("Rewards", 130, 12, 170, 25, Color.White, Parts.Sign("#FFFFFF", "#FFE9B8", "#8C1B42", 0.15f));
        string[] icons = ["Toy/diamond_stone", "Toy/star", "Toy/treasure_chest"];
        var tiles = new Animator[3];
        for (var i = 0; i < tiles.Length; i++)
        {
            var tile = popup.Add("Place", 58 + 72 * i, 98, 64, 64).AddMover("Tile", 64, 64);
            tile.Add<CanvasGroup>();
            tile.Show("Skin/recess_paper_small");
            tile.AddImage(icons[i], 32, 32, 46, 46);
            tiles[i] = tile.Animate("Motion/tile-in");
        }
        var animator = popup.Animate("Motion/popup-in", "Motion/popup-out");
        // Shared by all plays of this card, so a new one can stop the last. Otherwise a tap in
        // mid-run would leave the old routine to close the popup that the new one has just opened.
        Routine? running = null;
        return _ =>
        {
            running?.Stop();
            running = animator.StartRoutine(Open());
        };

        // The tiles start at 0.1, 0.135 and 0.17 seconds, and the popup closes at about 1.4
        // seconds, well within the card's pause of 2.4.
        IEnumerator Open()
        {
            animator.Start("popup-in");
            // The tiles are still visible from the round before and would show at once, ahead of
            // their own clips, if they were not hidden first.
            foreach (var tile in tiles) tile.Get<CanvasGroup>()!.Alpha = 0f;
            yield return new WaitForSeconds(0.1f);
            foreach (var tile in tiles)
            {
                tile.Start("tile-in");
                yield return new WaitForSeconds(0.035f);
            }
            yield return new WaitForSeconds(1.2f);
            animator.Start("popup-out");
        }
    }

    private static Action<int> Sheet(SceneObject stage)
    {
        var sheet = stage.Add("Place", 153, 135, 290, 170).AddMover("Sheet", 290, 170);
        sheet.Show("Skin/panel_tiny");
        for (var i = 0; i < 3; i++)
        {
            sheet.AddImage(i == 0 ? "Skin/tab_chosen" : "Skin/tab", 55 + 90 * i, 34, 84, 42);
            sheet.AddImage("Skin/row", 145, 84 + 44 * i, 256, 38);
        }
        var animator = sheet.Animate("Motion/sheet-in", "Motion/sheet-out");
        // Even rounds open the sheet and odd ones close it, starting with open at round 0. The
        // card's graph draws "sheet-in" in both cases.
        return round => animator.Start(round % 2 == 0 ? "sheet-in" : "sheet-out");
    }

    private static Action<int> Gauge(SceneObject stage)
    {
        var track = stage.Add("Track", 153, 110, 250, 40);
        track.Show("Skin/gauge_dark");
        var fill = track.Add("Fill", 0, 20, 60, 40);
        // With the pivot on the left edge, a change of width moves only the right end.
        fill.Rect!.Pivot = new(0f, 0.5f);
        fill.Show("Skin/fill_tangerine");
        var text = track.AddText("", 125, 19, 230, 25, Color.White, Parts.Sign("#FFFFFF", "#FFFFFF", "#5A2440"));
        stage.AddText("Rank 12", 153, 62, 220, 25, Parts.Cream);
        float[] levels = [0.25f, 0.45f, 0.7f, 1f];
        // This one tween is kept in the player's list, so the action below only has to write new
        // ends into it before Play.
        var size = new SizeTween { Target = fill, Easing = new(InterpolationKind.Decelerate, 1f), Axes = Axes.X };
        var player = track.Add<TweenPlayer>();
        (player.Duration, player.SampleOnAwake, player.Enabled, player.Tweens) = (0.22f, false, false, [size]);
        return round =>
        {
            // Starts from the width that the fill has now, so a tap in mid-growth goes on without
            // a jump; every fourth round begins again at 44. Round 1 aims at 250 * 0.45 = 112.5
            // and reads "5.6ab / 12.4ab".
            var level = levels[round % levels.Length];
            (size.From, size.To) = (new(round % levels.Length == 0 ? 44f : fill.Rect.Size.X, 0f), new(250f * level, 0f));
            text.Content = $"{level * 12.4f:0.0}ab / 12.4ab";
            player.Play();
        };
    }

    private static Action<int> Brick(SceneObject stage)
    {
        var brick = stage.Add("Slot", 153, 92, 200, 100).AddMover("Brick", 200, 100);
        var face = brick.Show("Battle/brick_3");
        var damage = brick.AddImage("Battle/damage_1_1", 100, 50, 200, 100);
        // The same picture laid over the brick adds its light to it; with an alpha of 0 it is
        // unseen until something raises it.
        var light = brick.AddMover("Light", 200, 100).Show("Battle/brick_3");
        light.Color = Color.White.WithAlpha(0f);
        light.Blend = BlendMode.Add;
        var splinters = stage.Add("Splinters", 153, 92, 0, 0).Add<ParticleSystem>();
        Effects.MakeSplinters(splinters, "mint");
        // Set after MakeSplinters, so that this life is the one that holds.
        splinters.Life = new(0.25f, 0.45f);
        var animator = brick.Animate("Motion/brick-hit");
        return round =>
        {
            // A brick lives for six rounds: whole at 0, damage pictures 1 to 4 at rounds 1 to 4,
            // broken at 5. The last keeps picture 4 through Math.Min, throws ten splinters instead
            // of three and hides the face.
            var hits = round % 6;
            // Brings back the face that round 5 of the cycle has hidden.
            face.Object.SetActive(true);
            damage.Object.SetActive(hits > 0);
            if (hits > 0) damage.Sprite = stage.Scene.App.Resources.Load<Sprite>($"Battle/damage_{Math.Min(hits, 4)}_1");
            animator.Start("brick-hit");
            splinters.Emit(hits == 5 ? 10 : 3);
            if (hits == 5) face.Object.SetActive(false);
        };
    }

    private static Action<int> Damage(SceneObject stage)
    {
        (string Text, float Size, string Clip, LetterStyle Style)[] kinds =
        [
            ("482aa", 32, "damage", Parts.Sign("#FFFFFF", "#FFE9C4", "#3B2350")),
            ("1.93ab", 48, "damage", Parts.Sign("#FFEB8F", "#FF9233", "#6A1F38")),
            ("7.77ac", 78, "damage-super", Parts.Sign("#FFF6B0", "#FF7DBB", "#4B1466")),
        ];
        // ToArray builds the three numbers now and once; a lazy query would add new objects to the
        // stage each time it was walked.
        var numbers = kinds.Select(kind =>
        {
            var number = stage.Add("Place", 153, 128, 300, 100).AddMover("Number", 300, 100);
            // All three lie in the same place, so each starts invisible and waits for its clip.
            number.Add<CanvasGroup>().Alpha = 0f;
            number.AddText(kind.Text, 150, 50, 300, kind.Size, Color.White, kind.Style);
            return number.Animate("Motion/" + kind.Clip);
        }).ToArray();
        // Both arrays share one order, so the index picks a number and the clip it was loaded
        // with: round 2 plays "damage-super".
        return round => numbers[round % 3].Start(kinds[round % 3].Clip);
    }

    private static Action<int> Lanterns(SceneObject stage)
    {
        stage.AddImage("Stage/cord", 153, 40, 340, 16);
        string[] lacquers = ["cherry", "honey", "mint"];
        for (var i = 0; i < lacquers.Length; i++)
        {
            var lantern = stage.Add("Lantern", 68 + 85 * i, 34, 62, 99);
            // The pivot is at the middle of the top edge, so the lantern turns about the point
            // where it hangs.
            lantern.Rect!.Pivot = new(0.5f, 1f);
            lantern.Show("Stage/lantern_" + lacquers[i]);
            var animator = lantern.Animate("Motion/lantern-sway");
            animator.Enabled = true;
            // Different starting points of 0, 0.29 and 0.58 keep the lanterns from swinging in
            // step.
            animator.Play("lantern-sway", 0, i * 0.29f);
        }
        // The sway is started above and needs no replay, so timer and taps only move the dot of
        // the graph.
        return static _ => { };
    }

    private static Action<int> Spirit(SceneObject stage)
    {
        stage.AddImage("Skin/glow", 153, 110, 300, 300).Color = Color.Parse("#FFD9A0").WithAlpha(0.6f);
        var place = stage.Add("Spirit", 153, 190, 246, 246);
        place.Rect!.Pivot = new(0.5f, 0f);
        place.Transform.LocalScale = new(0.6f);
        var spirit = place.Add<SkeletonGraphic>();
        spirit.Skeleton = stage.Scene.App.Resources.Load<Skeleton>("Spirit/spirit");
        spirit.Animation = "idle";
        // Lets taps through to the stage, whose button lies behind the spirit.
        spirit.IsRaycastTarget = false;
        return round =>
        {
            // The laugh goes on track 1, over the idle motion, in rounds 1, 4, 7 and so on. The
            // other rounds clear that track, which leaves the idle motion alone.
            if (round % 3 == 1) spirit.State.SetAnimation(1, "laugh", isLooping: false);
            else spirit.State.ClearTrack(1);
        };
    }
}

/// <summary>Plays a card's motion again and again and moves the dot of its graph.</summary>
public sealed class MotionCard : Component
{
    /// <summary>
    /// Larger than any usual pause, so the first update plays the motion at once.
    /// </summary>
    private float _time = float.MaxValue;

    public Action<int> Play { get; set; } = static _ => { };
    public CurveGraph? Graph { get; set; }

    /// <summary>Seconds from one play to the next.</summary>
    public float Pause { get; set; } = 2f;

    public AnimationClip? Clip { get; set; }

    /// <summary>How often the motion was played.</summary>
    public int Rounds { get; private set; }

    /// <summary>
    /// Passes the count from before the increase, so the first play is round 0. Resetting the time
    /// also gives a tapped motion its full pause before the next play.
    /// </summary>
    public void PlayNow()
    {
        _time = 0f;
        Play(Rounds++);
    }

    protected override void OnUpdate()
    {
        _time += App.Clock.UnscaledDelta;
        // Checked before the graph is moved, so that the dot starts over in the same frame as the
        // motion.
        if (_time >= Pause) PlayNow();
        if (Graph.Exists() && Clip.Exists()) Graph.At = Clip.Wrap(_time);
    }
}
