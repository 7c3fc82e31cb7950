/*
 * Tests lists that show a changing number of rows by reusing copies of a template. A pass starts
 * with Begin, takes copies through Next and finishes with End, which hides those left over. Set
 * does the same from a sequence, and Clear gives the copies up.
 */
using Engine;

namespace QuenAsset.Tests.Objects;

public class FlexibleListTests : Stage
{
    private readonly SceneObject _parent, _template;

    public FlexibleListTests()
    {
        _parent = Scene.Create("list");
        _template = Scene.Create("row", _parent);
        _template.Add<Idle>();
        _template.SetActive(false);
    }

    /// <summary>
    /// Writes one sign per copy, + for active. A copy is either a scene object or a component on
    /// one, and the cast through EngineObject is needed because T can't be cast to Component
    /// directly.
    /// </summary>
    private static string Shown<T>(FlexibleList<T> list) where T : EngineObject =>
        string.Concat(list.List.Select(copy => (copy as SceneObject ?? ((Component)(EngineObject)copy).Object).IsActiveSelf ? '+' : '-'));

    private static void Fill(FlexibleList<Idle> list, int count)
    {
        list.Begin();
        for (var i = 0; i < count; i++) list.Next.Object.SetActive(true);
        list.End();
    }

    [Fact]
    public void Makes_copies_only_when_more_are_needed_than_ever()
    {
        var made = 0;
        var list = new FlexibleList<Idle>(_template.Get<Idle>()!, 3, _ => made++);
        Fill(list, 5);
        Assert.Equal(("+++++", 5, 5), (Shown(list), made, list.ActiveIndex));
        Fill(list, 2);
        Assert.Equal("++---", Shown(list));
        list.Begin();
        // Next only hands copies out. Showing them is up to the caller, so the picture stays as it
        // was.
        _ = (list.Next, list.Next, list.Next);
        Assert.Equal("++---", Shown(list));
        Fill(list, 4);
        Assert.Equal(("++++-", 5), (Shown(list), made));
        Assert.All(list.List, copy => Assert.Equal(_parent, copy.Object.Parent));
    }

    [Fact]
    public void Fills_from_a_sequence_and_clears()
    {
        var list = new FlexibleObjectList(_template);
        list.Set("abc", (copy, letter, position) => copy.Name = $"{letter}{position}");
        Assert.Equal(["a0", "b1", "c2"], list.List.Select(copy => copy.Name));
        list.SetActive(true);
        // A null sequence counts as empty, so the copies are hidden.
        list.Set((string?)null, (_, _) => { });
        Assert.Equal("---", Shown(list));

        var copies = list.List.ToArray();
        // One copy is destroyed behind the list's back; SetActive and Clear must cope with it.
        Scene.DestroyNow(copies[1]);
        list.SetActive(true);
        list.Clear();
        // Clear destroys with the next step, not at once.
        Assert.True(copies[0].Exists());
        Steps(1);
        Assert.DoesNotContain(copies, copy => copy.Exists());
        list.Begin();
        Assert.True(list.Next.Exists());
    }
}
