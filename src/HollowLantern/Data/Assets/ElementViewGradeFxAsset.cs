/*
 * Puts the material of a grade on the image of an element's frame. A call with an element first
 * works out the grade it shines with, then takes the same path as a call with a grade: look in
 * _map, search DataList on the first request, and apply the entry.
 */
using Engine;
using static MasterData.MasterElementType;
using static MasterData.MasterStandardGradeType;

namespace HollowLantern;

/// <summary>How a grade shines.</summary>
/// <param name="Gradient">For the views that colour something themselves.</param>
public readonly record struct ElementViewGradeFx(MasterStandardGradeType Grade, Gradient? Gradient, Material? Material)
{
    /// <summary>
    /// A missing material is assigned as null, so an image that is used again loses its former
    /// light.
    /// </summary>
    public void Apply(ElementView.GradeFxInfo? info)
    {
        if (info?.Image.OrNull() is { } image) image.Material = Material.OrNull();
    }
}

/// <summary>The light on the frames of elements, by grade. A grade without an entry has none.</summary>
public sealed class ElementViewGradeFxAsset : DataAsset
{
    [Field] public ElementViewGradeFx[] DataList = [];

    /// <summary>
    /// Remembers grades without an entry as well. A later change to DataList isn't seen for a grade
    /// that was already asked for.
    /// </summary>
    private readonly Dictionary<MasterStandardGradeType, ElementViewGradeFx> _map = [];

    /// <summary>
    /// The first fitting case of GradeOf decides: a CardTicket with id 3 shines Golden, one with id
    /// 2 Legendary, and others by their own grade.
    /// </summary>
    public void Apply(ElementView.GradeFxInfo? info, ElementId elementId) => Apply(info, GradeOf(elementId));

    public void Apply(ElementView.GradeFxInfo? info, MasterStandardGradeType grade)
    {
        if (info is null) return;
        if (!_map.TryGetValue(grade, out var fx)) _map[grade] = fx = Find(grade);
        fx.Apply(info);
    }

    /// <summary>
    /// The first match wins; without one, Array.Find gives a default entry, whose null material
    /// clears the image.
    /// </summary>
    private ElementViewGradeFx Find(MasterStandardGradeType grade) => Array.Find(DataList, data => data.Grade == grade);

    /// <summary>Some things shine better than they are.</summary>
    private static MasterStandardGradeType GradeOf(ElementId element) => element.Type switch
    {
        PrismKey or PrismCard or PrismTicket or MysticToken => Mystic,
        EternalToken => Eternal,
        PrismPass or ChallengeExTicket or Membership => Golden,
        MagicClock or Map when element.Id == 1 => Golden,
        CardTicket when element.Id == 3 => Golden,
        CardTicket when element.Id == 2 => Legendary,
        CardMold when M.Data.TryGetCard(element.Id, out var card) && card.Grade is Legendary or Mystic or Eternal => card.Grade,
        Gacha when ElementPictures.GachaBackground(element) is not MasterExtendedGradeType.None and var grade => grade.ToStandard(),
        _ => element.Grade.ToStandard(),
    };
}
