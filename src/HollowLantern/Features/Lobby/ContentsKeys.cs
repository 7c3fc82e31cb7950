using Engine;

namespace HollowLantern;

/// <summary>Looks after the <see cref="ContentsKey"/>s below it: what has opened meanwhile glows for a moment, once nothing covers it.</summary>
public sealed class ContentsKeys : GameContentsUI
{
    /// <summary>Popups follow each other with less of a pause.</summary>
    private const float PauseBeforeNews = 0.5f;

    /// <summary>On while any of the keys is there.</summary>
    [Field] private ToggleComponent? _toggleAny;

    private readonly List<ContentsKey> _keys = [];
    private readonly List<ContentsKey> _news = [];
    private readonly HashSet<ContentsKey> _open = [];

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _data = null!;
    private bool _isChanged;
    private float _pause;

    protected override void OnCreate() => Object.GetAllBelow(_keys, includeInactive: true);

    protected override void OnEnable()
    {
        base.OnEnable();
        _data = UserData.Data;
        _data.OnUnlockedContentsChanged += OnUnlockedContentsChanged;
        Look(isFirst: true);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _data.OnUnlockedContentsChanged -= OnUnlockedContentsChanged;
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is not null) Look(isFirst: true);
    }

    protected override void OnUpdate()
    {
        if (_isChanged) Look(isFirst: false);
        if (_news.Count > 0) TellNews();
    }

    /// <summary>A new rank opens many at once.</summary>
    private void OnUnlockedContentsChanged() => _isChanged = true;

    private void Look(bool isFirst)
    {
        _isChanged = false;
        foreach (var key in _keys)
        {
            if (!key.IsOpen) _open.Remove(key);
            else if (_open.Add(key) && !isFirst) _news.Add(key);
            key.Refresh();
        }
        E.SetToggle(_toggleAny, _open.Count > 0);
    }

    private void TellNews()
    {
        _pause = UIManager.Instance is { IsSafety: true, IsDimmedScreenOn: false } ? _pause + App.Clock.UnscaledDelta : 0f;
        if (_pause < PauseBeforeNews) return;
        foreach (var key in _news) key.Announce();
        _news.Clear();
        _pause = 0f;
    }
}
