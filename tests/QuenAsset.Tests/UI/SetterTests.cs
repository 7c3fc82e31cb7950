/*
 * Checks the helpers of E that set, show, destroy and play things, along with its test for a
 * pointer on the screen. The tests on texts start from MakeTexts, whose list ends in a null so
 * that gaps are met on the way. Time moves only when a test steps the App, so the particle and
 * pointer tests step it before they look.
 */
using Engine;

namespace QuenAsset.Tests.UI;

public class SetterTests : Stage
{
    [Fact]
    public void Missing_and_destroyed_parts_are_passed_over()
    {
        var texts = MakeTexts(3);
        // The destroyed text stays in the list as a dead reference, a second kind of gap beside
        // the null at the end.
        Scene.DestroyNow(texts[1]!.Object);
        E.SetText(texts, "a");
        // The filter keeps all entries but hands over a lazy sequence instead of a list. Live
        // texts go from "a" to "b", while the dead one still reads as empty.
        E.SetText(texts.Where(static _ => true), "b");
        Assert.Equal(["b", "", "b", null], texts.Select(static text => text?.Content));
        // The casts choose the overload: once a single missing text, once a missing list.
        E.SetText((Text?)null, "c");
        E.SetText((List<Text>?)null, "c");
        E.SetActive(texts[1], false);
        Assert.Equal((true, false, true, true), (E.IsNull(texts[1]), E.IsNull(texts[0]), E.IsNull(null), E.IsNotNull(7)));
    }

    [Fact]
    public void A_list_of_a_special_kind_is_walked_without_garbage()
    {
        List<Text?> texts = MakeTexts(3);
        Text?[] array = [.. texts];
        Assert.Equal(0, Garbage.Of(() =>
        {
            // The alpha is read anew before both calls, so a run of the body quarters it: 1 to 0.5
            // to 0.25. The range below also holds if the body runs more than once.
            E.SetAlpha(texts, texts[2]!.Color.A * 0.5f);
            E.SetAlpha(array, texts[2]!.Color.A * 0.5f);
            E.SetActive(texts, true);
        }));
        Assert.InRange(texts[2]!.Color.A, 0f, 0.25f);
    }

    [Fact]
    public void A_part_can_go_alone_or_with_its_object()
    {
        var texts = MakeTexts(3);
        // The objects are taken while the texts still live, and Take(3) leaves out the null.
        var objects = texts.Take(3).Select(static text => text!.Object).ToArray();
        E.DestroyComponent(texts[0]);
        E.Destroy(texts[1]);
        E.DestroyObject(texts[2]);
        App.Step(0.1);
        Assert.All(texts, static text => Assert.False(text.Exists()));
        // Only the plain Destroy takes the object along; after the other two calls the object
        // outlives its text.
        Assert.Equal([true, false, true], objects.Select(static target => target.Exists()));
    }

    [Fact]
    public void Particles_begin_anew_and_from_a_hidden_object()
    {
        var sparks = Make("<ParticleSystem playOnAwake='false' rate='10' duration='1'/>").Get<ParticleSystem>()!;
        E.Play(sparks);
        // Together with the five steps below this makes 1.4 s, past the duration of 1 s. The
        // system still plays only if the second Play begins from zero.
        Steps(9, 0.1);
        E.Play(sparks, new(3f, 4f, 0f));
        Steps(5, 0.1);
        Assert.Equal((true, 3f), (sparks.IsPlaying, sparks.Transform.Position.X));
        sparks.Object.SetActive(false);
        E.Play(sparks);
        Assert.True(sparks.IsPlaying && sparks.IsLive);
        E.Stop(sparks, isClearing: true);
        Assert.Equal((false, 0), (sparks.IsPlaying, sparks.Count));
    }

    /// <summary>
    /// Both ends count as inside: x from 0 to 750 and y from 0 to 1626.
    /// </summary>
    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(750, 1626, true)]
    [InlineData(-1, 5, false)]
    [InlineData(5, 1627, false)]
    public void The_edges_belong_to_the_screen(int x, int y, bool isOn)
    {
        App.Input.Add(new InputEvent(InputKind.PointerMove, new(x, y)));
        App.Step(0.1);
        Assert.Equal(isOn, E.IsMouseOnScreen());
    }

    private List<Text?> MakeTexts(int count) =>
        [.. Enumerable.Range(0, count).Select(_ => Scene.Create("Text", isRect: true).Add<Text>()), null];
}
