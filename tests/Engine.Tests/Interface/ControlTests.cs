/*
 * Drives sliders, toggles and buttons through the stage's pointer and checks their values, their
 * parts and what they report. The order of presses matters, as a grab, a double click or a scroll
 * changes what the next event means, so the tests put time between presses that don't belong
 * together.
 */
using System.Numerics;

namespace Engine.Tests;

public class ControlTests
{
    [Fact]
    public void A_slider_follows_the_pointer_between_its_ends()
    {
        using var stage = new Stage();
        var slider = stage.Add("slider", width: 200, height: 40).Add<Slider>();
        var track = stage.Add("track", slider.Object, width: 100, height: 4);
        (slider.Min, slider.Max) = (10, 20);
        slider.Handle = stage.Add("handle", track, width: 20, height: 20).Rect;
        slider.Fill = stage.Add("fill", track, width: 0).Rect;
        slider.Fill!.AnchorMin = Vector2.Zero;
        var reported = new List<float>();
        slider.Changed += reported.Add;

        // The track is 100 wide around its middle, so -25 is a quarter of the way: 10 + 0.25 * 10
        // = 12.5.
        stage.Down(stage.PlaceOf(track, -25));
        Assert.Equal(12.5f, slider.Value, 0.001f);
        stage.Move(stage.PlaceOf(track, 10, 300)); // Wherever the pointer goes.
        Assert.Equal(16, slider.Value, 0.001f);
        // Far beyond the end the value stops at Max and the fill at the track's full 100.
        stage.Move(stage.PlaceOf(track, 900));
        stage.Up(stage.PlaceOf(track, 900));
        Assert.Equal((20, 100), (slider.Value, slider.Fill.Size.X));

        // Grabbed off its middle, the handle does not jump.
        stage.Down(stage.PlaceOf(slider.Handle!.Object, 8));
        Assert.Equal(20, slider.Value);
        // The pointer holds the handle 8 right of its middle. At 38 the middle is at 30, which is
        // 80 of 100: 10 + 0.8 * 10 = 18.
        stage.Move(stage.PlaceOf(track, 50 + 8 - 20));
        Assert.Equal(18, slider.Value, 0.001f);
        stage.Up(stage.PlaceOf(track, 38));

        // A Max below the value pulls the value down, and that is reported like a move.
        slider.Max = 15;
        Assert.Equal(15, slider.Value);
        // The press on the handle is not in the list, as it changed nothing.
        Assert.Equal([12.5f, 16, 20, 18, 15], reported.Select(value => MathF.Round(value, 2)));
        slider.IsInteractable = false;
        stage.Tap(track);
        Assert.Equal(15, slider.Value);
    }

    [Fact]
    public void A_toggle_turns_over_and_shows_its_part()
    {
        using var stage = new Stage();
        var toggle = stage.Add("toggle").Add<Toggle>();
        (toggle.OnPart, toggle.OffPart) = (stage.Add("on", toggle.Object), stage.Add("off", toggle.Object));
        var reported = new List<bool>();
        toggle.Changed += reported.Add;
        Assert.Equal((false, true), (toggle.OnPart!.IsActive, toggle.OffPart!.IsActive));
        stage.Tap(toggle.Object);
        stage.Tap(toggle.Object); // A double click is one click.
        Assert.Equal((true, false), (toggle.OnPart.IsActive, toggle.OffPart.IsActive));
        // It is on already, so setting it again reports nothing.
        toggle.IsOn = true;
        toggle.IsInteractable = false;
        // Half a second later a tap is no longer part of a double click, so only the switched-off
        // state can stop it.
        stage.Run(0.5);
        stage.Tap(toggle.Object);
        Assert.Equal([true], reported);
    }

    [Fact]
    public void A_button_in_a_list_is_released_when_the_list_scrolls()
    {
        using var stage = new Stage();
        var view = stage.Add("view", width: 300, height: 300).Add<ScrollView>();
        var content = stage.Add("content", view.Object, width: 300, height: 900);
        view.Content = content.Rect;
        var button = stage.Add("button", content).Add<Button>();
        var clicks = 0;
        button.Clicked += () => clicks++;
        var start = stage.PlaceOf(button.Object);
        stage.Down(start);
        Assert.True(button.IsPressed);
        // Thirty pixels are enough for the list to take the pointer over as a drag.
        stage.Move(start + new Vector2(0, 30));
        Assert.False(button.IsPressed);
        // Going back does not give the press back to the button, so letting go over it is no
        // click.
        stage.Move(start);
        stage.Up(start);
        Assert.Equal(0, clicks);
        // Keeps the next tap apart from the drag; it then has to work as usual.
        stage.Step(60);
        stage.Tap(button.Object);
        Assert.Equal(1, clicks);
    }
}
