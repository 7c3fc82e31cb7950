namespace HollowLantern;

/// <summary>Tells a screen when one of the explored areas has changed.</summary>
internal sealed class AreaWatch(Action onChanged)
{
    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData? _save;
    private UserData.IReadOnlyGameData? _data;
    private int _areaId;

    /// <param name="data">Null lets go.</param>
    public void Follow(UserData.IReadOnlyGameData? data, int areaId)
    {
        (_data, _areaId) = (data, areaId);
        if (data is not null == _save is not null && (_save is null || _save == UserData.Data)) return;
        if (_save is not null)
        {
            _save.OnExplorationDimensionChanged -= OnDimensionChanged;
            _save.OnExplorationAreaChanged -= OnAreaChanged;
        }
        _save = data is null ? null : UserData.Data;
        if (_save is null) return;
        _save.OnExplorationDimensionChanged += OnDimensionChanged;
        _save.OnExplorationAreaChanged += OnAreaChanged;
    }

    /// <summary>An id below zero stands for all areas.</summary>
    public bool IsMine(UserData.IReadOnlyGameData data, int areaId) => data == _data && (areaId < 0 || areaId == _areaId);

    private void OnAreaChanged(UserData.IReadOnlyGameData data, ExplorationAreaId id) => OnDimensionChanged(data, id.AreaId);

    private void OnDimensionChanged(UserData.IReadOnlyGameData data, int areaId)
    {
        if (IsMine(data, areaId)) onChanged();
    }
}
