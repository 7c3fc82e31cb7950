using Engine;

namespace HollowLantern;

/// <summary>Looks after the <see cref="ContentsKey"/>s below it: what opens before the player's eyes glows for a moment.</summary>
public sealed class ContentsKeys : GameContentsUI
{
    /// <summary>On while any of the keys is there.</summary>
    [Field] private ToggleComponent? _toggleAny;

    private readonly List<ContentsKey> _keys = [];
    private readonly HashSet<ContentsKey> _open = [];

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _data = null!;
    private bool _isChanged;

    protected override void OnCreate() => Object.GetAllBelow(_keys, includeInactive: true);

    protected override void OnEnable()
    {
        base.OnEnable();
        _data = UserData.Data;
        _data.OnUnlockedContentsChanged += OnUnlockedContentsChanged;
        Show(isFirst: true);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _data.OnUnlockedContentsChanged -= OnUnlockedContentsChanged;
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is not null) Show(isFirst: true);
    }

    protected override void OnUpdate()
    {
        if (_isChanged) Show(isFirst: false);
    }

    /// <summary>A new rank opens many at once.</summary>
    private void OnUnlockedContentsChanged() => _isChanged = true;

    private void Show(bool isFirst)
    {
        _isChanged = false;
        foreach (var key in _keys)
        {
            var isNews = key.IsOpen && _open.Add(key);
            if (!key.IsOpen) _open.Remove(key);
            key.Show(isNews && !isFirst);
        }
        E.SetToggle(_toggleAny, _open.Count > 0);
    }
}
