using Engine;

namespace HollowLantern;

/// <summary>How much room portraits leave around them, by what they show.</summary>
public sealed class ProfileImageData : DataAsset
{
    /// <param name="Padding">Parts of the place that the portrait has.</param>
    public readonly record struct Data(DataIdType Type, Padding Padding);

    [Field] public Data[] DataList = [];

    private Dictionary<DataIdType, Padding>? _map;

    public Padding Get(DataIdType type)
    {
        if (_map is null)
        {
            _map = [];
            foreach (var data in DataList) _map[data.Type] = data.Padding;
        }
        return _map.GetValueOrDefault(type);
    }
}
