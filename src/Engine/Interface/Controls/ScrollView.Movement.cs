using System.Numerics;

namespace Engine;

/// <summary>Where the content stands between its ends, and how it moves on its own.</summary>
public partial class ScrollView
{
    private const float GlideSeconds = 0.06f, SlowestSpeed = 1f;

    private Vector2 _velocity, _glide, _lastPosition, _reported = new(float.NaN);
    private (int Content, int View) _stamps;

    /// <summary>
    /// Puts the content somewhere, with the speed that it has from there on. Whoever sets a place sets a speed: what is left of
    /// an earlier way would lead it off again.
    /// </summary>
    protected void Put(Vector2 place, Vector2 velocity = default)
    {
        Content!.AnchoredPosition = _lastPosition = place;
        Velocity = velocity;
        _isGrabLost = true;
    }

    /// <summary>Canvas units a second.</summary>
    [NotField]
    public Vector2 Velocity
    {
        get => _velocity;
        set => (_velocity, _glide) = (value, Vector2.Zero);
    }

    public void StopMovement() => Velocity = Vector2.Zero;

    /// <summary>
    /// The place between the ends, 0 to 1 from left and from below: a vertical list is at 1 at its top. Outside 0 to 1
    /// while the content is pulled past an end. Content that fits is at its start.
    /// </summary>
    [NotField]
    public Vector2 NormalizedPosition
    {
        get => new(HorizontalPosition, VerticalPosition);
        set => (HorizontalPosition, VerticalPosition) = (value.X, value.Y);
    }

    [NotField]
    public float HorizontalPosition { get => GetPosition(0); set => SetPosition(0, value); }
    [NotField]
    public float VerticalPosition { get => GetPosition(1); set => SetPosition(1, value); }

    /// <summary>The window that the content is seen through.</summary>
    public RectTransform View => Viewport.OrNull() ?? Rect!;

    protected bool IsDragging => _isDragging;

    /// <summary>Moves the content on: inertia, wheel, the way back from past an end.</summary>
    protected override void OnAfterUpdate()
    {
        if (!Content.Exists()) return;
        if (_isDragging) MeasureSpeed(App.Clock.UnscaledDelta);
        else if (_velocity != Vector2.Zero || _glide != Vector2.Zero || _stamps != (Content.Stamp, View.Stamp)) MoveOn(App.Clock.UnscaledDelta);
        else return;
        ReportPosition();
    }

    private void MeasureSpeed(float seconds)
    {
        if (seconds <= 0f) return;
        var speed = (Content!.AnchoredPosition - _lastPosition) / seconds;
        _lastPosition = Content.AnchoredPosition;
        _velocity = Vector2.Lerp(_velocity, speed, 1f - MathF.Exp(-20f * seconds));
    }

    private void MoveOn(float seconds)
    {
        var position = Content!.AnchoredPosition;
        var back = WayBack(Vector2.Zero);
        for (var axis = 0; axis < 2; axis++)
        {
            if (!Scrolls(axis)) continue;
            if (back[axis] != 0f && Movement == ScrollMovement.Elastic) position[axis] += SpringBack(axis, back[axis], seconds);
            else position[axis] += Coast(axis, seconds) + Glide(axis, seconds);
        }
        if (Movement == ScrollMovement.Clamped || _glide != Vector2.Zero)
        {
            // The wheel never pulls past an end.
            var over = WayBack(position - Content.AnchoredPosition);
            for (var axis = 0; axis < 2; axis++)
            {
                if (over[axis] == 0f || (back[axis] != 0f && Movement == ScrollMovement.Elastic)) continue;
                position[axis] += over[axis];
                _velocity[axis] = _glide[axis] = 0f;
            }
        }
        Content.AnchoredPosition = position;
        _ = (Content.World, View.World); // Reading them makes the stamps go up with the next change.
        _stamps = (Content.Stamp, View.Stamp);
    }

    private float Coast(int axis, float seconds)
    {
        var speed = _velocity[axis];
        if (speed == 0f) return 0f;
        if (!HasInertia || Deceleration <= 0f)
        {
            _velocity[axis] = 0f;
            return 0f;
        }
        var kept = MathF.Pow(Deceleration, seconds);
        _velocity[axis] = MathF.Abs(speed * kept) < SlowestSpeed ? 0f : speed * kept;
        return Deceleration >= 1f ? speed * seconds : speed * (kept - 1f) / MathF.Log(Deceleration);
    }

    /// <summary>The wheel's way is eaten up quickly instead of jumped.</summary>
    private float Glide(int axis, float seconds)
    {
        var left = _glide[axis];
        if (left == 0f) return 0f;
        var step = MathF.Abs(left) < 0.5f ? left : left * (1f - MathF.Exp(-seconds / GlideSeconds));
        _glide[axis] = left - step;
        return step;
    }

    /// <summary>A spring that never swings over, solved exactly, so that a long frame can't shake it.</summary>
    private float SpringBack(int axis, float back, float seconds)
    {
        _glide[axis] = 0f;
        var stiffness = 2f / Math.Max(0.01f, Elasticity);
        var pull = _velocity[axis] - stiffness * back;
        var fading = MathF.Exp(-stiffness * seconds);
        var left = (-back + pull * seconds) * fading;
        _velocity[axis] = (pull - stiffness * (-back + pull * seconds)) * fading;
        if (MathF.Abs(left) >= 0.1f || MathF.Abs(_velocity[axis]) >= 10f) return left + back;
        _velocity[axis] = 0f;
        return back;
    }

    private void ReportPosition()
    {
        var position = NormalizedPosition;
        if (position == _reported) return;
        _reported = position;
        Moved.Raise(position, App.Log);
    }

    private bool Scrolls(int axis) => axis == 0 ? IsHorizontal : IsVertical;

    private bool Fits(int axis) => ContentArea.Size[axis] <= View.Size[axis];

    /// <summary>The content's rectangle in the viewport's space.</summary>
    private Rect ContentArea
    {
        get
        {
            var content = Content!;
            var area = content.Area;
            if (content.Parent == View && content.LocalRotation.IsIdentity)
            {
                // The usual case, exact also for very long lists.
                var (place, scale) = (content.LocalPosition, content.LocalScale);
                return Between(new(place.X + area.XMin * scale.X, place.Y + area.YMin * scale.Y), new(place.X + area.XMax * scale.X, place.Y + area.YMax * scale.Y));
            }
            Span<Vector3> corners = stackalloc Vector3[4];
            content.GetWorldCorners(corners);
            Vector2 min = new(float.MaxValue), max = new(float.MinValue);
            foreach (var corner in corners)
            {
                View.TryFromWorldFlat(new(corner.X, corner.Y), out var point);
                (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
            }
            return Between(min, max);
        }
    }

    private static Rect Between(Vector2 a, Vector2 b)
    {
        var (min, max) = (Vector2.Min(a, b), Vector2.Max(a, b));
        return Engine.Rect.MinMax(min.X, min.Y, max.X, max.Y);
    }

    /// <summary>What brings the content back between its ends once it has moved by <paramref name="shift"/>; 0 where it is in order.</summary>
    private Vector2 WayBack(Vector2 shift)
    {
        if (Movement == ScrollMovement.Free) return Vector2.Zero;
        var (area, view) = (ContentArea, View.Area);
        var back = Vector2.Zero;
        for (var axis = 0; axis < 2; axis++)
        {
            if (!Scrolls(axis)) continue;
            float from = area.Position[axis] + shift[axis], to = from + area.Size[axis], start = view.Position[axis], end = start + view.Size[axis];
            if (area.Size[axis] <= view.Size[axis]) back[axis] = start + (view.Size[axis] - area.Size[axis]) * Content!.Pivot[axis] - from;
            else if (from > start) back[axis] = start - from;
            else if (to < end) back[axis] = end - to;
            if (MathF.Abs(back[axis]) < 0.001f) back[axis] = 0f;
        }
        return back;
    }

    private float GetPosition(int axis)
    {
        if (!Content.Exists()) return axis;
        var (area, view) = (ContentArea, View.Area);
        var hidden = area.Size[axis] - view.Size[axis];
        return hidden <= 0.001f ? axis : (view.Position[axis] - area.Position[axis]) / hidden;
    }

    private void SetPosition(int axis, float value)
    {
        if (!Content.Exists() || !float.IsFinite(value)) return;
        App.Layouts.RebuildMarked(); // Content that was just filled has its size now, not at the end of the frame.
        var (area, view) = (ContentArea, View.Area);
        var hidden = area.Size[axis] - view.Size[axis];
        var place = Content.AnchoredPosition;
        place[axis] += hidden <= 0.001f ? WayBack(Vector2.Zero)[axis] : view.Position[axis] - value * hidden - area.Position[axis];
        Put(place);
    }
}
