/*
 * Shows one copy and its description; an invalid id means that nothing is chosen, and leaves the
 * text blank with _toggleEmpty on.
 */
using Engine;

namespace HollowLantern;

/// <summary>Tells what the chosen copy does.</summary>
public sealed class ItemPickPanel : UIComponent
{
    [Field] private ElementView _view = null!;
    [Field] private LocalizationText _textDesc = null!;
    [Field] private ToggleComponent? _toggleEmpty;

    /// <summary>Shows the item itself, by its id.</summary>
    [Field] private ToggleGroupComponent? _toggleItem;

    public void Set(ItemKind kind, ElementId id)
    {
        _view.Info = ElementInfo.FromElementId(id);
        E.SetToggle(_toggleEmpty, !id.IsValid);
        if (_toggleItem.Exists()) _toggleItem.Value = $"{id.Id}";
        // The function keeps the kind and id given here, so another choice needs another Set.
        if (id.IsValid) _textDesc.SetLocalizeFunction(() => kind.Describe(id.Id, id.Grade));
        else _textDesc.SetText("");
    }
}
