using System.Numerics;

namespace Engine;

/// <summary>
/// The hand: each act takes at least a frame. Distances count from the middle of the object in its own units; for a point,
/// in pixels.
/// </summary>
public partial class Driver
{
    public void Down(Spot at, float x = 0f, float y = 0f) => Send(new(InputKind.PointerDown, PlaceOf(at, x, y)));
    public void Move(Spot at, float x = 0f, float y = 0f) => Send(new(InputKind.PointerMove, PlaceOf(at, x, y)));
    public void Up(Spot at, float x = 0f, float y = 0f) => Send(new(InputKind.PointerUp, PlaceOf(at, x, y)));

    /// <summary>Presses and lets go, in two frames.</summary>
    public void Tap(Spot at, float x = 0f, float y = 0f) => Hold(at, 0, x, y);

    /// <summary>Presses and lets go after some seconds.</summary>
    public void Hold(Spot at, double seconds, float x = 0f, float y = 0f)
    {
        var place = PlaceOf(at, x, y);
        Down(place);
        Run(seconds);
        Up(place);
    }

    /// <summary>Presses, moves in even steps, one each frame, and lets go.</summary>
    public void Drag(Spot from, Spot to, int frames = 10, bool release = true)
    {
        Vector2 start = PlaceOf(from), end = PlaceOf(to);
        Down(start);
        for (var i = 1; i <= frames; i++) Move(Vector2.Lerp(start, end, i / (float)frames));
        if (release) Up(end);
    }

    /// <summary>Drags by a distance.</summary>
    public void Drag(Spot from, float x, float y, int frames = 10, bool release = true) => Drag(PlaceOf(from), PlaceOf(from, x, y), frames, release);

    /// <summary>Turns the wheel; a positive number of notches goes up.</summary>
    public void Wheel(Spot at, float notches) => Send(new(InputKind.Wheel, PlaceOf(at), new(0f, notches)));

    /// <summary>Types into whatever takes text now.</summary>
    public void Type(string text) => Send(new(InputKind.Text, Text: text));

    public void Press(Key key, bool isShift = false, bool isControl = false)
    {
        App.Input.Add(new(InputKind.KeyDown, Key: key, IsShift: isShift, IsControl: isControl));
        Send(new(InputKind.KeyUp, Key: key, IsShift: isShift, IsControl: isControl));
    }

    /// <summary>The point of the screen where an act would take place.</summary>
    public Vector2 PlaceOf(Spot at, float x = 0f, float y = 0f)
    {
        var target = at.Object ?? (at.Path is { } path ? Find(path) : null);
        return target is null ? at.Point + new Vector2(x, y) : App.Canvases.PlaceOf(target, x, y);
    }

    /// <summary>Anything else that the player can do.</summary>
    public void Send(in InputEvent input)
    {
        App.Input.Add(input);
        Step();
    }
}
