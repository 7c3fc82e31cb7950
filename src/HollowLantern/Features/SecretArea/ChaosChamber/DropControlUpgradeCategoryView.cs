using Engine;

namespace HollowLantern;

/// <summary>Heads the drops of one kind.</summary>
public sealed class DropControlUpgradeCategoryView : ScrollComponent<DropControlUpgradeCategoryView.ViewData>
{
    [Field] private LocalizationText? _textTitle;

    public readonly record struct ViewData(string? Key);

    public override void Refresh() => E.SetTextKey(_textTitle, Data.Key);
}
