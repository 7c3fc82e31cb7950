using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>The smith: each blow that holds banks the prize on the anvil. One that fails costs half of the bank, and the player may stop before.</summary>
public sealed class BrickSmithPanel : MiniGamePanel
{
    private const string Title = "event_brick_smith";

    /// <summary>The draw that brings prizes to the anvil.</summary>
    [Field] private string _gachaId = null!;

    [Field] private ToggleComponent? _toggleGolden;
    [Field] private LocalizationText[] _textLevel = [];
    [Field] private LocalizationText? _textChance;

    /// <summary>How many prizes are banked, and how many a failure would leave.</summary>
    [Field] private LocalizationText? _textBank, _textLeft;

    /// <summary>The bank. Beyond so many prizes those of one kind lie together.</summary>
    [Field] private ElementPanel? _totalRewards;
    [Field] private int _bankRoom = 9;

    [Field] private ElementView? _nextReward;

    /// <summary>There is something to stop with.</summary>
    [Field] private ToggleComponent? _toggleGetReward;

    [Field] private FxPlayer? _fxStart, _fxSuccess, _fxFailed;

    /// <summary>For each blow that holds the next one. The last goes on.</summary>
    [Field(Names = "sound")] private string[] _tones = [];

    private UserEvent.BrickSmithData Data => Festival.BrickSmith ?? Festival.CreateBrickSmithData();

    public override void Refresh()
    {
        var data = Data;
        RefreshPlays(data.Play);
        E.SetToggle(_toggleGolden, data.IsGolden);
        foreach (var text in _textLevel) E.SetText(text, data.Level >= 1 ? $"+{data.Level}" : "");
        var setting = M.Data.MiniGameSetting;
        var chance = data.Level == 0 ? 100 : data.IsGolden ? setting.BrickSmithGoldEnhanceChance : setting.BrickSmithEnhanceChance;
        E.SetText(_textChance, $"{chance:0.#}%");
        var banked = data.Rewards.Count;
        E.SetText(_textBank, $"{banked}");
        E.SetText(_textLeft, $"{Kept(banked)}");
        if (_totalRewards.Exists()) _totalRewards.SetElements(banked <= _bankRoom ? data.Rewards : C.Merge(new List<ElementInfo>(), data.Rewards));
        E.SetActive(_nextReward, data.NextReward.IsValid);
        E.SetInfo(_nextReward, data.NextReward);
        E.SetToggle(_toggleGetReward, banked > 0);
        RefreshBonus(data.Stack);
        E.Clear(_fxStart);
        E.Clear(_fxSuccess);
        E.Clear(_fxFailed);
    }

    /// <summary>For the key: one more blow. The first one of a game can't fail, so nobody is asked.</summary>
    public void Enhance()
    {
        var banked = Data.Rewards.Count;
        if (Data.Level == 0) Strike();
        else UICommon.OpenButton2(Localization.Get(Title), Localization.SafeFormat("event_brick_smith_do_desc", Kept(banked), banked), _ => Strike());
    }

    /// <summary>For the key: takes the whole bank.</summary>
    public void GetReward() => UICommon.OpenButton2TextKey(Title, "event_brick_smith_get_reward_desc", _ =>
    {
        if (IsPlaying) return;
        if (Data.GetReward(out var reward) != ResultCode.Success)
        {
            Refresh();
            return;
        }
        MainManager.ReserveLocalSave();
        Play(Effect(null), reward);
    });

    protected override void OnBought()
    {
        Data.SetPlay(Data.Play + 1);
        Data.Start(_gachaId);
        MainManager.ReserveLocalSave();
        Refresh();
    }

    /// <summary>What a failure leaves of the bank.</summary>
    private static int Kept(int banked) => banked / 2;

    private void Strike()
    {
        if (IsPlaying || Data.Play <= 0) return;
        Data.Enhance(_gachaId, BonusRewardId, BonusRewardStack, out var isSucceeded, out var reward, out var bonus);
        MainManager.ReserveLocalSave();
        Play(Show(isSucceeded, Data.Level), reward, bonus);
    }

    private IEnumerator Show(bool isSucceeded, int level)
    {
        yield return Effect(_fxStart);
        if (isSucceeded && _tones.Length > 0) SoundManager.Instance.Play(_tones[Math.Min(level, _tones.Length) - 1], false);
        yield return Effect(isSucceeded ? _fxSuccess : _fxFailed);
    }
}
