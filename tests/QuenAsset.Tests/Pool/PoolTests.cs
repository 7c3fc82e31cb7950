/*
 * Tests a pool that hands out copies of a template. Next looks for an element whose IsUsing is
 * false and adds one when all are busy. The pool doesn't mark what it hands out: the element must
 * set IsUsing itself.
 */
using Engine;

namespace QuenAsset.Tests.Pool;

public class PoolTests : Stage
{
    private Pool<Poolable> NewPool(int size, Action<Poolable>? onInit = null) =>
        new(Scene.Create("ball", Scene.Create("balls")).Add<Poolable>(), size, onInit);

    /// <summary>
    /// An x marks a busy element. The search goes on from the last one handed out and wraps round:
    /// in -x- it gives 0, skips 1 for 2, then returns to 0.
    /// </summary>
    [Theory]
    [InlineData("-", "0 0 0")]   // What isn't started is handed out again.
    [InlineData("---", "0 1 2")]
    [InlineData("xx-", "2 2 2")]
    [InlineData("-x-", "0 2 0")]
    [InlineData("xxx", "3 3 3")] // All busy: a new one.
    public void Hands_out_the_next_free_element(string busy, string expected)
    {
        var pool = NewPool(busy.Length);
        for (var i = 0; i < busy.Length; i++) pool[i].IsUsing = busy[i] == 'x';
        Poolable[] taken = [pool.Next, pool.Next, pool.Next];
        Assert.Equal(expected, string.Join(' ', taken.Select(ball => pool.List.ToList().IndexOf(ball))));
    }

    [Fact]
    public void Grows_while_all_are_busy_and_clears()
    {
        var made = 0;
        var pool = NewPool(0, _ => made++);
        for (var i = 0; i < 5; i++) pool.Next.IsUsing = true;
        Assert.Equal((5, 5, 5), (made, pool.Size, pool.ForEachUsingElements().Count()));
        Assert.All(pool.List, ball => Assert.Equal("balls", ball.Object.Parent!.Name));

        var balls = pool.List.ToArray();
        // Clear must get past an element that was destroyed elsewhere.
        Scene.DestroyNow(balls[1].Object);
        pool.Clear();
        Steps(1);
        Assert.DoesNotContain(balls, ball => ball.Exists());
        Assert.True(pool.Next.Exists());
    }

    [Fact]
    public void Refuses_a_missing_template()
    {
        var template = Scene.Create("ball").Add<Poolable>();
        // The reference itself isn't null after this, yet the pool has to treat a destroyed
        // template as missing.
        Scene.DestroyNow(template.Object);
        Assert.Equal("baseObj", Assert.Throws<ArgumentNullException>(() => new Pool<Poolable>(template)).ParamName);
    }
}
