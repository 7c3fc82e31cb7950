namespace Engine;

// A component takes part in the player's pointer by implementing one of these. Each kind of event goes to the nearest
// object, at or above what was hit, that has a live handler of that kind; there all handlers run in component order.

/// <summary>The pointer went down on this object or on something below it.</summary>
public interface IPointerDown { void OnPointerDown(PointerEvent pointer); }

/// <summary>The press that this object got has ended: by a release anywhere, or because a drag took it over.</summary>
public interface IPointerUp { void OnPointerUp(PointerEvent pointer); }

/// <summary>Pressed and released over this object, with no other object's drag in between.</summary>
public interface IPointerClick { void OnPointerClick(PointerEvent pointer); }

/// <summary>A press that may become this object's drag: the moment to hold still.</summary>
public interface IDragPrepare { void OnDragPrepare(PointerEvent pointer); }

/// <summary>A drag began: of this object, or of one above while the press was here. An end always follows.</summary>
public interface IDragBegin { void OnDragBegin(PointerEvent pointer); }

/// <summary>Takes the drag: this object gets every movement until the release, wherever the pointer goes.</summary>
public interface IDrag
{
    void OnDrag(PointerEvent pointer);

    /// <summary>Asked as a drag begins: false leaves it to a taker above, if there is one that wants it.</summary>
    bool IsDragWanted(PointerEvent pointer) => true;
}

/// <summary>The drag that was begun here has ended, also when this object was switched off meanwhile.</summary>
public interface IDragEnd { void OnDragEnd(PointerEvent pointer); }

/// <summary>The wheel turned over this object.</summary>
public interface IWheel
{
    void OnWheel(PointerEvent pointer);

    /// <summary>False leaves the turn to one above, if there is one that wants it.</summary>
    bool IsWheelWanted(PointerEvent pointer) => true;
}

/// <summary>The mouse came over this object.</summary>
public interface IPointerEnter { void OnPointerEnter(PointerEvent pointer); }

/// <summary>The mouse left this object.</summary>
public interface IPointerExit { void OnPointerExit(PointerEvent pointer); }
