using Engine;

namespace HollowLantern;

/// <summary>Fills another text with a text, in the language of the moment in which it appears.</summary>
public sealed class LocalizationArgument : Component
{
    [Field] private LocalizationText? _target;
    [Field(Names = "text")] private string? _key;
    [Field] private string? _argument;

    public void Set()
    {
        if (!_target.Exists()) return;
        _target.Argument = string.IsNullOrWhiteSpace(_argument) ? Localization.Get(_key) : Localization.SafeFormat(_key, _argument);
    }

    protected override void OnEnable() => Set();
}
