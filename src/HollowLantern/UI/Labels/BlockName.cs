using Engine;

namespace HollowLantern;

/// <summary>Writes the name of a brick, by itself or into another text.</summary>
public sealed class BlockName : LocalizationComponent
{
    [Field] private LocalizationText? _text;
    [Field] private bool _isArgument;
    [Field] private int _blockId;

    public override void Localize()
    {
        if (!_text.Exists()) return;
        var name = Localization.GetName(C.GetDataName(_blockId));
        if (_isArgument) _text.Argument = name;
        else _text.SetText(name);
    }
}
