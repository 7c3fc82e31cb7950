using System.Collections;
using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>
/// The way of a bubble to its place. It takes some frames, unseen: texts and lists on it, and often the screen that it
/// points at, are laid out only at the end of a frame.
/// </summary>
public partial class HelpBubble
{
    /// <summary>What stays free at the sides, as a part of the room's width.</summary>
    [Field] private float _edge;

    /// <summary>Another size of the window changes it.</summary>
    private Rect _room;

    /// <summary>The point of its part that the arrow touches.</summary>
    private Vector2 _anchor;

    public void Show(RectTransform? target, DirectionType direction, ViewData data)
    {
        _showRoutine?.Stop();
        _showRoutine = Main.StartSafeCoroutine(Steps(target, direction, data));
    }

    public void RefreshLayout()
    {
        foreach (var group in _layoutGroups) group.RefreshLayout();
    }

    private IEnumerator Steps(RectTransform? target, DirectionType direction, ViewData data)
    {
        _isObjectConnected = false;
        Data = data;
        Fill(data);
        _owner = target.OrNull()?.GetAbove<UIBase>() is { IsActivated: true } owner ? owner : null;
        (_target, _cheerTime) = (null, 0f);
        ShowImmediately();
        SetAlpha(0f);
        // What is still on its way in isn't yet where it will be.
        while (_owner.Exists() && _owner.UIState == UIStateType.Opening) yield return null;
        for (var (place, end) = (default(Rect), App.Clock.UnscaledTime + 1); data.ConnectedObject.Exists() && target.Exists() && App.Clock.UnscaledTime < end;)
        {
            if (place == target.GetWorldRect()) break;
            place = target.GetWorldRect();
            yield return null;
        }
        for (var isTurned = false; ; isTurned = true)
        {
            _anchor = Turn(direction);
            yield return null;

            var area = target.Exists() ? target.GetWorldRect() : default;
            Place(area);
            yield return null;

            RefreshLayout();
            yield return null;

            StayInRoom();
            Rect room = _room, body = _layout.GetWorldRect();
            // Beside the upper or lower edge there is more room on the other side.
            float above = room.YMax - area.YMax, below = area.YMin - room.YMin;
            var isCut = direction == DirectionType.Up ? body.YMax > room.YMax && below > above
                : direction == DirectionType.Down && body.YMin < room.YMin && above > below;
            if (isTurned || !isCut) break;
            direction = direction == DirectionType.Up ? DirectionType.Down : DirectionType.Up;
        }
        yield return null;

        HideImmediately();
        SetAlpha(1f);
        CallSpirit(target);
        Show();
        _isObjectConnected = data.ConnectedObject.Exists();
    }

    /// <summary>Sets the arrow and the texts for a side, and tells which point of the target that is.</summary>
    private Vector2 Turn(DirectionType direction)
    {
        var (anchor, arrow, alignment) = direction switch
        {
            DirectionType.Down => (new Vector2(0.5f, 0f), _arrowUp, TextAnchor.MiddleCenter),
            DirectionType.Left => (new(0f, 0.5f), _arrowRight, TextAnchor.MiddleRight),
            DirectionType.Right => (new(1f, 0.5f), _arrowLeft, TextAnchor.MiddleLeft),
            _ => (new(0.5f, 1f), _arrowDown, TextAnchor.MiddleCenter),
        };
        foreach (var group in _layoutGroups) group.ChildAlignment = alignment;
        if (_arrow.Exists())
        {
            _arrow.Sprite = arrow;
            _arrow.SetNativeSize();
        }
        return anchor;
    }

    /// <summary>The body stands in the middle of its arrow, or as near as the edges of the room let it.</summary>
    private void StayInRoom()
    {
        _room = _rootCanvas.Rect!.GetWorldRect();
        var (body, edge) = (_layout.GetWorldRect(), _room.Width * _edge);
        if (body.XMin < _room.XMin + edge) _pivot.Position += new Vector3(_room.XMin + edge - body.XMin, 0f, 0f);
        else if (body.XMax > _room.XMax - edge) _pivot.Position -= new Vector3(body.XMax - _room.XMax + edge, 0f, 0f);
    }

    private void Place(Rect area)
    {
        _targetPoint = area.Center;
        var point = new Vector3(area.Position + area.Size * _anchor, Transform.Position.Z);
        Transform.Position = point;
        foreach (var part in (RectTransform?[])[_arrowPivot, _pivot])
        {
            if (!part.Exists()) continue;
            part.AnchorMin = part.AnchorMax = _anchor;
            part.Pivot = Vector2.One - _anchor;
            part.Position = point;
        }
    }

    private void Fill(in ViewData data)
    {
        SetMessage(data.Message);
        SetSubMessage(data.SubMessage);
        SetTagMessage(data.TagMessage);
        if (data.Icon is { } icon) E.SetInfo(_icon, icon);
        E.SetActive(_icon, data.Icon is not null);
        var hasElements = data.ElementInfos is { Count: > 0 };
        E.SetActive(_elementPanel, hasElements);
        if (hasElements && _elementPanel.Exists()) _elementPanel.SetElements(data.ElementInfos, data.Options);
    }

    private void SetAlpha(float alpha)
    {
        if (CanvasGroup.Exists()) CanvasGroup.Alpha = alpha;
    }
}
