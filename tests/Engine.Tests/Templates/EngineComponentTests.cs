namespace Engine.Tests;

public class EngineComponentTests : TemplateFixture
{
    [Fact]
    public void Every_component_of_the_engine_can_stand_in_a_template()
    {
        var errors = new List<string>();
        App.Log.Written += line => { if (line.Level > LogLevel.Info) errors.Add(line.Text); };
        foreach (var type in App.Types.All.Where(type => type.Assembly == typeof(Application).Assembly && type.IsSubclassOf(typeof(Component)) && !type.IsAssignableTo(typeof(Transform))))
        {
            var made = Make($"<{type.Name}/>");
            var copy = App.Scene.Instantiate(made);
            App.Steps(2);
            Assert.Equal(made.Components.Select(c => c.GetType()), copy.Components.Select(c => c.GetType()));
            App.Scene.DestroyNow(made);
            App.Scene.DestroyNow(copy);
        }
        Assert.Empty(errors);
    }
}
