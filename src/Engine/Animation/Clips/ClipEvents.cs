namespace Engine;

/// <summary>Carries what a clip says to the object that it plays on.</summary>
internal static class ClipEvents
{
    /// <summary>
    /// Tells the events after one time up to another, over the seam of a loop. After a stall each comes once, however many
    /// rounds it took.
    /// </summary>
    public static void Tell(this AnimationClip clip, SceneObject on, float from, float to, Action<ClipEvent>? listeners = null)
    {
        if (clip.Events.Count == 0) return;
        from = Math.Max(from, to - Math.Max(clip.Length, float.Epsilon));
        var round = clip is { IsLooping: true, Length: > 0f } ? MathF.Floor(Math.Max(0f, from) / clip.Length) * clip.Length : 0f;
        for (; round <= to; round += clip.Length)
        {
            for (var i = 0; i < clip.Events.Count; i++)
                if (round + clip.Events[i].Time > from && round + clip.Events[i].Time <= to) Tell(on, clip.Events[i], listeners);
            if (!clip.IsLooping || clip.Length <= 0f) return;
        }
    }

    private static void Tell(SceneObject on, ClipEvent happens, Action<ClipEvent>? listeners)
    {
        listeners.Raise(happens, on.Scene.App.Log);
        on.Send(happens.Name, happens.Argument);
    }
}
