using Engine;

namespace HollowLantern;

/// <summary>How a special grade shines.</summary>
/// <param name="Gradient">For the views that colour something themselves.</param>
public readonly record struct ElementViewSpecialGradeFx(MasterSpecialGradeType Grade, Gradient? Gradient, Material? Material)
{
    public void Apply(ElementView.GradeFxInfo? info)
    {
        if (info?.Image.OrNull() is { } image) image.Material = Material.OrNull();
    }
}

/// <summary>The light on the frames of what has a special grade.</summary>
public sealed class ElementViewSpecialGradeFxAsset : DataAsset
{
    [Field] public ElementViewSpecialGradeFx[] DataList = [];

    private readonly Dictionary<MasterSpecialGradeType, ElementViewSpecialGradeFx> _map = [];

    public void Apply(ElementView.GradeFxInfo? info, ElementId elementId) => Apply(info, elementId.Grade.ToStandard().ToSpecial());

    public void Apply(ElementView.GradeFxInfo? info, MasterSpecialGradeType grade)
    {
        if (info is null) return;
        if (!_map.TryGetValue(grade, out var fx)) _map[grade] = fx = Find(grade);
        fx.Apply(info);
    }

    private ElementViewSpecialGradeFx Find(MasterSpecialGradeType grade) => Array.Find(DataList, data => data.Grade == grade);
}
