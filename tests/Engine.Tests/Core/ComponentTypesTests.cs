namespace Engine.Tests;

[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class PathAttribute(string path) : Attribute { public string Path => path; }

public abstract class Screenful : Component;

[Path("UI/Hall"), Path("UI/OldHall")]
public class HallScreen : Screenful;

public sealed class LitHallScreen : HallScreen;

public class ComponentTypesTests
{
    private readonly ComponentTypes _types = TestApplication.Create().Types;

    [Fact]
    public void Classes_are_found_by_name_and_kind()
    {
        Assert.Equal(typeof(HallScreen), _types.Find<Screenful>("HallScreen"));
        Assert.Null(_types.Find<Screenful>("Screenful")); // Nobody can make one.
        Assert.Null(_types.Find<Screenful>("Image"));
        Assert.Null(_types.Find<Screenful>(null));
    }

    [Fact]
    public void Marks_are_not_inherited()
    {
        Assert.Equal(["UI/Hall", "UI/OldHall"], _types.MarksOf<PathAttribute>(typeof(HallScreen)).Select(mark => mark.Path));
        Assert.Empty(_types.MarksOf<PathAttribute>(typeof(LitHallScreen)));
        Assert.Empty(_types.MarksOf<PathAttribute>(null));
    }
}
