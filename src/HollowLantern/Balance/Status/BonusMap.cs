using static MasterData.MasterUpgradeValueType;

namespace HollowLantern;

/// <summary>Bonuses summed up by what they raise, with the lines that explain each sum when lines are recorded.</summary>
internal sealed class BonusMap<TKey> where TKey : notnull
{
    public readonly Dictionary<TKey, LargeNumber> Values = [];

    /// <summary>Missing until the first line.</summary>
    public Dictionary<TKey, List<UpgradeStatus.BonusInfo>>? Infos { get; private set; }

    public void Clear()
    {
        Values.Clear();
        Infos?.Clear();
    }

    /// <summary>Adds a bonus to those of a key. Percentages multiply with each other.</summary>
    public void Add(TKey key, MasterUpgradeValueType valueType, LargeNumber value) =>
        Values[key] = Values.TryGetValue(key, out var sum)
            ? valueType switch
            {
                MasterUpgradeValueType.Add => sum + value,
                Percent => sum * value.ToMultiplier(),
                Multiply => sum * value,
                Divide => sum / value,
                _ => MathUtil.Max(sum, value),
            }
            : valueType switch
            {
                Percent => value.ToMultiplier(),
                Divide => value.Reciprocal(),
                _ => value,
            };

    /// <summary>Notes a line. A source that changes nothing, perhaps since it isn't open yet, has none; what everyone has is always told.</summary>
    public void Record(TKey key, UpgradeStatus.BonusInfo info)
    {
        if (info.Category != MasterElementType.None && info.Value == (info.ValueType is Multiply or Divide ? LargeNumber.One : LargeNumber.Zero)) return;
        Infos ??= [];
        if (!Infos.TryGetValue(key, out var infos)) Infos[key] = infos = [];
        infos.Add(info);
    }

    public List<UpgradeStatus.BonusInfo>? InfosOf(TKey key) => Infos?.GetValueOrDefault(key);
}
