/*
 * Checks that attributes and child elements of a template fill typed fields of a component, and
 * that a required field left empty is reported. Read stores the markup under one resource name and
 * loads it as a Template. Tests then either instantiate it and inspect the Shelf, or look at the
 * template's Faults.
 */
using System.Text;
using Engine;

namespace QuenAsset.Tests.Values;

/// <summary>How the library's values are written in templates.</summary>
public class WrittenValueTests : Stage
{
    /// <summary>
    /// Holds one or more fields of each value type under test. Templates name them with a small
    /// first letter, such as "dice" for Dice.
    /// </summary>
    public sealed class Shelf : Component
    {
        [Field] public MinMaxInt Dice, Fixed;
        [Field] public MinMaxFloat Speed;
        [Field] public Point Cell;
        [Field] public Padding Margins;
        [Field] public ToggleValue<int> Mission, Silent;
        [Field] public ToggleValue<FromToCurve> Fade;
        [Field] public GenericValue Value = GenericValue.Empty;
        [Field] public Easing Shape = new(), Equation = new(), Points = new();
        [Field] public FromToCurve Way = FromToCurve.Default;
    }

    public sealed class Needy : Component
    {
        [NullError] public SceneObject? Icon;
    }

    private Template Read(string xml)
    {
        var bytes = Encoding.UTF8.GetBytes(xml);
        // The kind is worked out from the bytes themselves. Each call replaces the former "Test"
        // resource.
        App.Resources.Replace("Test", App.Templates.KindOf(new MemoryStream(bytes)), bytes);
        return App.Resources.Load<Template>("Test")!;
    }

    [Fact]
    public void A_spring_is_an_easing_too() =>
        Assert.Equal(EasingFunction.Spring, Scene.Instantiate(Read("""<Object><with><Shelf equation="spring"/></with></Object>""")).Get<Shelf>()!.Equation.Function);

    [Fact]
    public void Values_are_written_in_few_words()
    {
        var template = Read("""
            <Object>
              <with>
                <Shelf dice="6 1" fixed="3" speed="0.5 2" cell="4 -2" margins="1 2 3 4" mission="7" silent="" value="1/2, 3"
                       shape="overshoot 0.3" equation="easeOutBack" points="0 1, 0.5 1, 1 0" way.duration="0.3">
                  <fade to="1" duration="2" easing="linear"/>
                </Shelf>
              </with>
            </Object>
            """);
        var shelf = Scene.Instantiate(template).Get<Shelf>()!;
        // A value that cannot be read would be listed here, so this comes first and explains a
        // failure further down.
        Assert.Empty(template.Faults);
        // A written range keeps its ends as they stand, 6..1, unlike one made by the constructor.
        // A single number serves as both ends.
        Assert.Equal("6..1 3..3", $"{shelf.Dice.Min}..{shelf.Dice.Max} {shelf.Fixed.Min}..{shelf.Fixed.Max}");
        Assert.Equal(new MinMaxFloat(0.5f, 2f), shelf.Speed);
        Assert.Equal((new Point(4, -2), new Padding(1f, 2f, 3f, 4f)), (shelf.Cell, shelf.Margins));
        // Writing a value switches the toggle on, and an empty text leaves it off.
        Assert.True(shelf.Mission is { IsEnabled: true, Value: 7 } && !shelf.Silent.IsEnabled);
        Assert.Equal(2, shelf.Value.VectorListValue.Count);
        Assert.Equal((0.3f, EasingFunction.EaseOutBack), (shelf.Shape.Curve.Strength, shelf.Equation.Function));
        // The points are joined by straight lines: 0.75 is halfway from (0.5, 1) to (1, 0), which
        // gives 0.5.
        Assert.Equal(0.5f, shelf.Points.Eval(0.75f));
        // Only the duration was written with the dotted name; To keeps the 1 of the default curve.
        Assert.Equal((1f, 0.3f), (shelf.Way.To, shelf.Way.Duration));
        Assert.True(shelf.Fade.IsEnabled);
        // One second is half of the written two, and the easing is linear, so the way from 0 to 1
        // stands at 0.5.
        Assert.Equal(0.5f, shelf.Fade.Value.Evaluate(1f));
    }

    [Fact]
    public void What_must_be_filled_is_reported()
    {
        var template = Read("""<Object with="Needy"/>""");
        // Root is read for its effect alone: no instance is made here, and the fault is expected
        // once the root has been asked for.
        _ = template.Root;
        Assert.Contains("icon is required", Assert.Single(template.Faults).ToString());
    }
}
