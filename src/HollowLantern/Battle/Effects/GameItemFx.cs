using Engine;

namespace HollowLantern;

/// <summary>Shows that an item is at work, or that one has just done its work.</summary>
public sealed class GameItemFx : Component
{
    [Field] private int _itemId;
    [Field] private FxPlayer? _fx;

    /// <summary>Plays a new copy each time, so that several can overlap.</summary>
    [Field] private bool _isInstantiate;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = UserData.Data;

    protected override void OnEnable()
    {
        MainManager.Instance.OnSpecSettingChanged += OnSpecSettingChanged;
        _save = UserData.Data;
        _save.OnItemStateChanged += OnItemStateChanged;
        Refresh(isChanged: false);
    }

    protected override void OnDisable()
    {
        MainManager.Instance.OnSpecSettingChanged -= OnSpecSettingChanged;
        _save.OnItemStateChanged -= OnItemStateChanged;
        Refresh(isChanged: false);
    }

    private void OnSpecSettingChanged() => Refresh(isChanged: true);

    private void OnItemStateChanged(int id, MasterStandardGradeType grade)
    {
        if (id == _itemId) Refresh(isChanged: true);
    }

    private void Refresh(bool isChanged)
    {
        var isPlaying = UserConfig.Load().SpecSetting == UserConfig.SpecSettingType.Normal && M.Data.TryGetItem(_itemId, out var row)
            && (row.Type is MasterUpgradeType.FastMining or MasterUpgradeType.FastSciencePoint or MasterUpgradeType.FastEther
                ? isChanged
                : UserData.Data.ActiveItems.ContainsKey(_itemId));
        if (!_fx.Exists()) return;
        if (!isPlaying)
        {
            if (!_isInstantiate) _fx.Clear();
        }
        else if (_isInstantiate) Scene.Instantiate(_fx, Object).Play();
        else _fx.Play();
    }
}
