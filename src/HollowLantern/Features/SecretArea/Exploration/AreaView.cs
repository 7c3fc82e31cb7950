using Engine;

namespace HollowLantern;

/// <summary>One of the explored seas on a screen that shows them all.</summary>
public abstract class AreaView : GameContentsUI
{
    [Field] private int _areaId;
    [Field] private LocalizationText? _textName;
    [Field] private ToggleComponent? _toggleLocked;

    private readonly AreaWatch _watch;

    protected AreaView() => _watch = new(() => Refresh(Game));

    public event Action<AreaView>? OnSelect;

    public int AreaID => _areaId;

    public void OnClickButton() => OnSelect.SafeInvoke(this);

    protected sealed override void Refresh(Game? game)
    {
        base.Refresh(game);
        _watch.Follow(GameData, _areaId);
        if (GameData is not { } data || !M.Data.TryGetExploration(_areaId, out var row)) return;
        E.SetTextKey(_textName, Localization.GetNameKey(row.Name));
        var area = data.GetExplorationDimensionData(_areaId);
        E.SetToggle(_toggleLocked, IsLockedFor(data, row, area));
        Draw(data, row, area);
    }

    /// <summary>Whether there is nothing to see of it yet.</summary>
    protected virtual bool IsLockedFor(UserData.IReadOnlyGameData data, MasterExploration row, UserData.ExplorationDimensionData area) => !area.IsUnlocked;

    protected abstract void Draw(UserData.IReadOnlyGameData data, MasterExploration row, UserData.ExplorationDimensionData area);
}
