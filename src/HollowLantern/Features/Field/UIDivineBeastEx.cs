using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>Gathers points for a beast's next awakening, and awakens it.</summary>
[UIResourcePath("UI/Main/Field", "UIDivineBeastEx"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIDivineBeastEx : UIPopup
{
    private const int LateEx = 3;

    [Field] private Image?[] _image = [];
    [Field] private LocalizationText? _textName, _textDesc, _textLevel, _textExBonus, _textExLevel, _textCharge;
    [Field] private BeastExView? _exView;
    [Field] private TweenController? _tweenCharge;
    [Field] private ValueLabel _costCharge = null!, _costExceed = null!;
    [Field] private WiredEvent _onCharge;

    public event Action? OnEx;

    public int Id { get; private set; }

    public void Set(int id)
    {
        Id = id;
        if (_tweenCharge.Exists()) _tweenCharge.HideImmediately();
        Refresh();
    }

    public void Refresh()
    {
        if (!M.Data.TryGetDivineBeast(Id, out var row)) return;
        var (beast, name) = (UserData.Data.GetDivineBeastData(Id), C.GetDataName(Id));
        E.SetSprite(_image, ResourceManager.Instance.LoadDivineBeastSprite(name));
        E.SetTextKey(_textName, Localization.GetNameKey(name));
        E.SetTextKey(_textDesc, Localization.GetDescKey(name));
        E.SetLocalizeFunction(_textLevel, () => BeastExView.LevelText(beast));
        E.SetLocalizeFunction(_textExLevel, () => $"{Localization.SafeFormat("ex_upgrade_level", beast.Ex)} → {Localization.SafeFormat("ex_upgrade_level", beast.Ex + 1)}");
        E.SetLocalizeFunction(_textExBonus, () => Localization.GetUpgradeDesc("ability_bonus_m",
            beast.Ex < 1 ? 1.0 : row.SafeGetExBonus(beast.Ex - 1), row.SafeGetExBonus(beast.Ex), "next_level_value_multiply", RichText.GetColorCode("divine_beast")));
        if (_exView.Exists()) _exView.Set(row, beast);

        var setting = M.Data.DivineBeastSetting;
        var isLate = beast.Ex >= LateEx;
        _costCharge.Set(Of(isLate ? MasterElementType.RuinShard : MasterElementType.Blessing), (long)(isLate ? setting.ExPointChargeRuinShard : setting.ExPointChargeBlessing));
        _costExceed.Set(Of(isLate ? MasterElementType.RuinStone : MasterElementType.ExStar), (long)(isLate ? setting.SafeGetExRuinStone(beast.Ex) : setting.SafeGetExStar(beast.Ex)));

        static ElementId Of(MasterElementType type) => new() { Type = type };
    }

    public void OnClickCharge()
    {
        if (!Check(UserData.Data.AddExPointDivineBeast(Id, out var amount))) return;
        Refresh();
        if (_tweenCharge.Exists())
        {
            E.SetText(_textCharge, $"+{amount}");
            _tweenCharge.HideImmediately();
            _tweenCharge.Show();
        }
        _onCharge.Invoke();
    }

    public void OnClickEx()
    {
        if (GameManager.Instance.Game is not { } game || !Check(game.CanExceedDivineBeast(Id))) return;
        UICommon.OpenButton2TextKey("divine_beast_ex", "ex_upgrade_alert", _ =>
        {
            if (!Check(game.ExceedDivineBeast(Id))) return;
            OnEx?.Invoke();
            Close();
        });
    }

    private static bool Check(ResultCode result)
    {
        if (result != ResultCode.Success) UIManager.Instance.ShowToast(result);
        return result == ResultCode.Success;
    }
}
