namespace HollowLantern;

/// <summary>A reward bundle: what comes with a product, a mission stage, a box.</summary>
public sealed class RewardData
{
    private readonly List<ElementInfo> _elements = [];

    public RewardData(string? rewardId) : this(rewardId, string.IsNullOrEmpty(rewardId) ? [] : M.Data.FindAllReward(row => row.RewardId == rewardId)) { }

    public RewardData(RewardData other) => _elements.AddRange(other.Elements);

    /// <summary>Equal elements become one line.</summary>
    public RewardData(string? rewardId, IEnumerable<MasterReward>? rows)
    {
        RewardId = rewardId;
        foreach (var row in rows ?? [])
        {
            var element = new ElementInfo
            {
                GameMode = row.ItemGameMode,
                Type = row.ItemType,
                Id = row.ItemId,
                SubId = row.ItemSubId,
                Grade = row.ItemGrade,
                Tag = row.ItemTag,
                PaidCount = row.PaidAmount,
                FreeCount = row.FreeAmount,
            };
            if (element.Type == MasterElementType.None) L.LogError(LogCategory.Service, $"Invalid data for reward({rewardId}): {element}");
            else C.Merge(_elements, element);
        }
    }

    public string? RewardId { get; }
    public IReadOnlyList<ElementInfo> Elements => _elements;

    /// <summary>The first one, or an empty one.</summary>
    public ElementInfo Element => _elements.FirstOrDefault();

    /// <summary>
    /// What a product that was put together in play gives. The bundle is its template: a zero, a negative id or a blank
    /// tag fits anything, and a negative amount leaves the product its own.
    /// </summary>
    /// <param name="list">Cleared and used for the result when it is given.</param>
    public List<ElementInfo> Custom(UserShop.CustomProductData customProduct, List<ElementInfo>? list = null)
    {
        list ??= [];
        list.Clear();
        foreach (var template in _elements)
        {
            foreach (var custom in customProduct.Elements ?? [])
            {
                if (!IsMeant(template, custom)) continue;
                list.Add(template.TotalCount < LargeNumber.Zero ? custom : custom with { PaidCount = template.PaidCount, FreeCount = template.FreeCount });
            }
        }
        return list;
    }

    private static bool IsMeant(ElementInfo template, ElementInfo custom) =>
        (template.GameMode == 0 || template.GameMode == custom.GameMode) &&
        (template.Type == 0 || template.Type == custom.Type) &&
        (template.Id < 0 || template.Id == custom.Id) &&
        (template.SubId < 0 || template.SubId == custom.SubId) &&
        (template.Grade == 0 || template.Grade == custom.Grade) &&
        (string.IsNullOrWhiteSpace(template.Tag) || template.Tag.Trim() == custom.Tag?.Trim());
}
