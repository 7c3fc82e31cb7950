/*
 * Checks small helpers on their own: a group of particle systems, a setter of material properties,
 * an animator player and the drag threshold. Each test makes its objects from XML and reads the
 * effect on the component that is steered. The last test uses reflection instead and looks at
 * whole families of types for hooks that run every frame.
 */
using System.Reflection;
using Engine;

namespace QuenAsset.Tests.UI;

public class HelperTests : Stage
{
    [Fact]
    public void A_group_leads_all_particle_systems_that_are_shown()
    {
        var root = Make("<ParticleSystemGroup><ParticleSystem id='a'/><ParticleSystem id='b'/><ParticleSystem id='hidden' active='false'/></ParticleSystemGroup>");
        var group = root.Get<ParticleSystemGroup>()!;
        group.SetEmission(false);
        // The hidden system keeps emitting: the group holds the two that are shown, and its root
        // is the first of them.
        Assert.Equal([false, false, true], root.Children.Select(static child => child.Get<ParticleSystem>()!.IsEmitting));
        Assert.Equal(("a", "b", 2), (group.Root!.Name, group[1].Name, group.Count()));
        Assert.Null(Make("<ParticleSystemGroup/>").Get<ParticleSystemGroup>()!.Root);
    }

    [Fact]
    public void A_property_of_a_shared_look_is_written_for_all_that_wear_it()
    {
        var look = new Material();
        // Made inactive, so the shared material is in place before the setter first runs.
        var setter = Make("<MaterialPropertySetter active='false' renderer='#this' with='SpriteRenderer' function='color' valueName='_Color' colorValue='#FF0000'/>");
        setter.Get<SpriteRenderer>()!.Material = look;
        setter.SetActive(true);
        App.Step(0.1);
        // The colour arrives in the very object that was handed over, so others that wear it see
        // it too.
        Assert.Equal(new Color(1f, 0f, 0f), look.Tint);
        // With this function the setter leaves the tint alone, and the white set by hand outlasts
        // the next step.
        setter.Get<MaterialPropertySetter>()!.Function = MaterialPropertySetter.FunctionType.All;
        look.Tint = Color.White;
        App.Step(0.1);
        Assert.Equal(Color.White, look.Tint);
    }

    [Fact]
    public void An_animator_plays_its_state_from_the_middle_whenever_it_appears()
    {
        // Alpha climbs from 0 to 1 in two seconds, so the normalized time can be read directly
        // from alpha: 0.5 means second 1 and alpha 0.5.
        App.Resources.Replace("Motion/long", "clip", System.Text.Encoding.UTF8.GetBytes("length 2\nalpha 0 0, 2 1"));
        var root = Make("<AnimatorPlayer stateName='Long' normalizedTime='0.5' with='CanvasGroup'><with><Animator><states><state name='Idle'/><state name='Long' clip='Motion/long'/></states></Animator></with></AnimatorPlayer>");
        App.Step(0.1);
        Assert.Equal(0.5f, root.Get<CanvasGroup>()!.Alpha);
        root.Get<AnimatorPlayer>()!.Enabled = false;
        // A new time takes hold even while the component is disabled.
        root.Get<AnimatorPlayer>()!.NormalizedTime = 0.25f;
        App.Step(0.1);
        Assert.Equal(0.25f, root.Get<CanvasGroup>()!.Alpha);
    }

    [Theory]
    [InlineData("width", 12)]
    [InlineData("height", 5)]
    public void A_drag_needs_the_same_way_on_every_screen(string matchMode, int threshold)
    {
        App.Screen.Resize(1080, 800);
        // The second configurator must arrive at the same threshold and not scale what the first
        // has already scaled.
        for (var i = 0; i < 2; i++) Make($"<EventSystemConfigurator matchMode='{matchMode}'/>");
        Assert.Equal(threshold, App.Pointer.DragThreshold);
    }

    [Theory]
    [InlineData(typeof(TweenController))]
    [InlineData(typeof(ToggleComponent))]
    [InlineData(typeof(ToggleGroupComponent))]
    [InlineData(typeof(ObjectSwitch))]
    [InlineData(typeof(Gauge))]
    [InlineData(typeof(SpriteAnimationBase))]
    [InlineData(typeof(ImageNumberText))]
    [InlineData(typeof(AnimatorPlayer))]
    [InlineData(typeof(ParticleSystemGroup))]
    public void Screens_full_of_these_cost_nothing_while_they_rest(Type type)
    {
        // The engine calls each frame only what has a hook for it.
        var kinds = type.Assembly.GetTypes().Where(type.IsAssignableFrom);
        string[] hooks = ["OnUpdate", "OnAfterUpdate"];
        // A method that is not overridden keeps Component as its declaring type. An override
        // anywhere between Component and the kind would name another type and fail here. The kinds
        // include the type itself and what derives from it in its own assembly.
        Assert.All(kinds, kind => Assert.All(hooks, hook => Assert.Equal(typeof(Component), kind.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic)!.DeclaringType)));
    }
}
