/*
 * Builds a stage with a chest, its light and its prize, a timeline that moves them, and a panel
 * that charts the tracks. The timeline finds its actors by path, so the names given in Build have
 * to match the targets in MakeTimeline. AddControls draws each clip to scale and adds the buttons.
 * At last it hands player, needle and label to TimelineWatch, which moves the needle each frame
 * and starts the show again after a rest.
 */
using Engine;

namespace Gallery.Pages;

/// <summary>A chest that opens, laid out as a timeline; below it the tracks and the moment that is shown.</summary>
public static class TimelinePage
{
    public static void Build(SceneObject root)
    {
        var stage = root.Add("Stage", 375, 430, 702, 812);
        stage.Show("Skin/round_24");
        stage.Add<Mask>();
        stage.AddImage("Stage/backdrop", 351, 400, 702, 1035);
        stage.AddImage("Skin/white", 351, 406, 702, 812).Color = Color.Parse("#1B1138").WithAlpha(0.55f);

        AddActor(stage, "Rays", "Skin/rays", 640);
        AddActor(stage, "Chest", "Battle/brick_chest", 280);
        AddActor(stage, "Flash", "Skin/glow", 700);
        var prize = AddActor(stage, "Prize", "Icon/atlas_icon/bg_gr_legendary_l", 240);
        prize.AddImage("Icon/Gacha/ui_gacha_card_legend_l", 120, 120, 164, 164);
        Effects.MakeSparkles(stage.Add("Sparks", 351, 420, 0, 0).Add<ParticleSystem>());

        var player = stage.Add<TimelinePlayer>();
        player.Timeline = MakeTimeline(root.Scene.App.Resources);
        AddControls(root, player);
    }

    private static Timeline MakeTimeline(ResourceStore resources)
    {
        // The chest bursts at 1.3, when rays and sparks begin; the flash comes slightly before and
        // the prize slightly after. The sparks last 2.7 seconds and so end with the whole, at 4.
        return new Timeline
        {
            FixedDuration = 4f,
            Tracks =
            [
                Moves("Chest", (0f, "tremble"), (1.3f, "burst")),
                Moves("Flash", (1.25f, "flash")),
                Moves("Prize", (1.4f, "prize")),
                Moves("Rays", (1.3f, "rays")),
                new ActivationTrack { Name = "Sparks", Target = "Sparks", Items = [new() { Start = 1.3f, Duration = 2.7f }] },
            ],
        };

        // "is var clip" always matches and only gives the loaded clip a name, so the null branch
        // is never taken. A clip that wasn't found counts as one second long.
        AnimationTrack Moves(string name, params (float Start, string Clip)[] parts) => new()
        {
            Name = name,
            Target = $"Place/{name}",
            Items = [.. parts.Select(part => resources.Load<AnimationClip>("Boxes/" + part.Clip) is var clip
                ? new AnimationTrackClip { Start = part.Start, Duration = clip?.Length ?? 1f, Animation = clip } : null!)],
        };
    }

    private static SceneObject AddActor(SceneObject stage, string name, string sprite, float size)
    {
        // The mover bears the actor's name inside "Place", which makes the path "Place/Chest" that
        // the track aims at.
        var actor = stage.Add("Place", 351, 420, size, size).AddMover(name, size, size);
        actor.Add<CanvasGroup>();
        actor.Show(sprite);
        return actor;
    }

    private static void AddControls(SceneObject root, TimelinePlayer player)
    {
        var panel = root.Add("Tracks", 375, 1090, 702, 476);
        panel.Show("Skin/panel_small");
        var chart = panel.Add("Chart", 426, 168, 480, 260);
        for (var i = 0; i < player.Timeline!.Tracks.Length; i++)
        {
            var track = player.Timeline.Tracks[i];
            // Rows lie 52 apart: 26, 78, 130, 182 and 234, so five fill the chart's height of 260.
            // The labels belong to the panel, where the chart begins at 38, hence the 38 added to
            // them.
            var y = 26 + 52 * i;
            panel.AddText(track.Name, 106, 38 + y, 130, 24, Parts.Ink, anchor: TextAnchor.MiddleLeft);
            chart.AddImage("Skin/recess_paper_small", 240, y, 480, 44);
            foreach (var clip in track.Clips)
            {
                // The chart's 480 units stand for the whole duration, 120 per second at 4 seconds.
                // The sparks start at 156 and are 324 long, so their middle lies at 318.
                var (from, length) = (480f * clip.Start / player.Duration, 480f * clip.Duration / player.Duration);
                // Images are placed by their middle, hence the half length; the 2 units less leave
                // a gap between clips that touch.
                chart.AddImage("Skin/badge_" + Lacquers[i], from + length / 2f, y, length - 2f, 36);
            }
        }
        var needle = chart.AddImage("Skin/round_8", 0, 130, 6, 276);
        needle.Color = Color.Parse("#D42F50");
        var time = panel.AddText("", 106, 322, 130, 25, Parts.Ink, anchor: TextAnchor.MiddleLeft);

        // Sets the speed back as well, because "x30" would otherwise go on.
        AddButton("Play", "leaf", 1, () => { player.Speed = 1f; player.Play(); });
        AddButton("Pause", "ivory", 2, player.Pause);
        AddButton("x30", "honey", 3, () => player.Speed = 30f);
        var watch = panel.Add<TimelineWatch>();
        (watch.Player, watch.Needle, watch.Time) = (player, needle.Rect, time);

        void AddButton(string label, string lacquer, int place, Action click)
        {
            // Places count from 1 and give 130, 351 and 572.
            var button = panel.Add(label, 130 + 221 * (place - 1), 400, 200, 72);
            button.Show("Skin/button_" + lacquer).IsRaycastTarget = true;
            button.AddText(label, 100, 34, 180, 32, lacquer == "leaf" ? Color.White : Parts.Ink);
            button.Add<Button>().Clicked += click;
        }
    }

    /// <summary>
    /// Taken by the index of the track, so there must be at least as many names as tracks.
    /// </summary>
    private static readonly string[] Lacquers = ["rose", "honey", "grape", "tangerine", "sky"];
}

/// <summary>Shows the moment of a timeline; plays it again some time after its end.</summary>
public sealed class TimelineWatch : Component
{
    /// <summary>
    /// Seconds since the end was reached.
    /// </summary>
    private float _rest;

    public TimelinePlayer? Player { get; set; }
    public RectTransform? Needle { get; set; }
    public Text? Time { get; set; }

    protected override void OnUpdate()
    {
        // Needle and Time are used without a check of their own, so they have to be set together
        // with Player.
        if (!Player.Exists()) return;
        // The same 480 units as the chart in TimelinePage; the two widths have to change together.
        Needle!.AnchoredPosition = Needle.AnchoredPosition with { X = 480f * Player.Time / Player.Duration };
        Span<char> text = stackalloc char[16];
        // Written into a buffer on the stack, so that no string is made each frame. A text over 16
        // characters would fail, and the label would keep the last one.
        if (text.TryWrite($"{Player.Time:0.00} s", out var length)) Time!.SetContent(text[..length]);
        // Starts from zero whenever the end isn't reached, and counts unscaled time, so a changed
        // game speed doesn't alter the rest.
        _rest = Player.Time < Player.Duration ? 0f : _rest + App.Clock.UnscaledDelta;
        // After two seconds the rest is cleared and the speed goes back to 1, so a run at x30 is
        // followed by one at normal pace.
        if (_rest < 2f) return;
        (_rest, Player.Speed) = (0f, 1f);
        Player.Play();
    }
}
