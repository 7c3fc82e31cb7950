using Engine;
using static MasterData.MasterUpgradeType;

namespace HollowLantern;

// The use of an item. The time before its reward belongs to the item.
public sealed partial class ItemPanel
{
    /// <summary>Holds back taps until the reward is shown.</summary>
    private static readonly object _monitor = new();

    [Field] private bool _refreshOnUse = true;
    [Field] private WiredEvent<ItemPanel> _onUse;
    [Field] private float _rewardDelay = 1.1f, _rewardDelayFlask = 1.1f, _rewardDelayCandle = 1.1f;

    /// <summary>What is seen meanwhile: of what pays from the mine, of tea, of incense, and of all that works for a while.</summary>
    [Field] private FxPlayer? _lunchFx, _flaskFx, _candleFx, _lastingFx;

    public event Action<ItemPanel>? OnUse;

    public void OnClickUse()
    {
        var id = SelectedItem;
        if (!M.Data.TryGetItem(id.ItemId, out var row)) return;
        var contents = row.Type switch { FastEther => ContentsType.ArtSociety, FastSciencePoint => ContentsType.Science, _ => ContentsType.None };
        if (contents != ContentsType.None && !UserData.Data.IsUnlockedContents(contents))
        {
            UICommon.OpenError(Localization.SafeFormat("locked_contents", Localization.Get("content_" + contents.ToSnakeCase())));
            return;
        }
        var result = UserData.Data.UseItem(id, SubMode, false, out var rewards);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        OnUse.SafeInvoke(this);
        _onUse.Invoke(this);
        var (fx, delay) = row.Type switch
        {
            FastEther => (_candleFx, _rewardDelayCandle),
            FastSciencePoint => (_flaskFx, _rewardDelayFlask),
            FastMining => (_lunchFx, _rewardDelay),
            _ => (_lastingFx, _rewardDelay),
        };
        fx.OrNull()?.Play();
        if (_refreshOnUse) Refresh();
        if (rewards is not null) ShowLater(rewards, delay);
        SoundManager.Instance.Play("sfx/sfx_QHL_" + C.GetDataName(id.ItemId), loop: false);
    }

    private static void ShowLater(RewardResultInfo rewards, float delay)
    {
        UIManager.Instance.AddAnimatingValue(rewards);
        UIManager.Instance.SetInteraction(_monitor, false);
        if (UserConfig.Load().SpecSetting != UserConfig.SpecSettingType.Normal) delay = 0;
        Main.DelayedCall(delay, () =>
        {
            FreeInput();
            if (PlatformManager.Instance.IsGamePlaying) UIReward.Open(rewards, true);
            else UIManager.Instance.RemoveAnimatingValue(rewards.All);
        });
    }

    /// <summary>On every way out, also back to the title.</summary>
    private static void FreeInput() => UIManager.Instance.SetInteraction(_monitor, true);
}
