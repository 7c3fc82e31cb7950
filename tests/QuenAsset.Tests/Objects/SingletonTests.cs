/*
 * Tests that a singleton is found or made on demand. An object in a hidden place isn't picked up.
 * One added later takes over, the earlier one returns when that is destroyed, and a new one is
 * made when none is left.
 */
using Engine;

namespace QuenAsset.Tests.Objects;

public class SingletonTests : Stage
{
    public sealed class Keeper : SingletonBehaviour<Keeper>;

    public sealed class Plain : Singleton<Plain>;

    [Fact]
    public void Is_found_or_made_and_lives_on()
    {
        var hidden = Scene.Create("hidden", isActive: false).Add<Keeper>();
        var made = Keeper.Instance;
        Assert.NotSame(hidden, made);
        Assert.Equal("Keeper", made.Object.Name);
        Assert.Same(made, Keeper.Instance);

        var second = Scene.Create("second").Add<Keeper>();
        Assert.Same(second, Keeper.Instance);
        Scene.DestroyNow(second.Object);
        Assert.Same(made, Keeper.Instance);
        Scene.DestroyNow(made.Object);
        Assert.True(Keeper.Instance.Exists());
        Assert.Same(Plain.Instance, Plain.Instance);
    }
}
