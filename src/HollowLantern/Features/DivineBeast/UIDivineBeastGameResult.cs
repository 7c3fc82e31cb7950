using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The beast that was caught, or got away for now.</summary>
[UIResourcePath("UI/Game/DivineBeast", "UIDivineBeastGameResult"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIDivineBeastGameResult : UIPopup
{
    [Field] private Image _lair = null!;
    [Field] private List<BeastPicture> _pictures = [];
    [Field] private LocalizationText _textName = null!;
    [Field] private ToggleComponent _toggleSuccess = null!, _toggleIncludeNext = null!;
    [Field] private List<LocalizationText> _textPrevLevel = [], _textCurrentLevel = [], _textPrevDesc = [], _textCurrentDesc = [];

    /// <param name="level">The one that the hunt was for.</param>
    public void Set(bool isSuccess, int id, int level)
    {
        var name = C.GetDataName(id);
        _lair.Sprite = ResourceManager.Instance.LoadLairSprite(name);
        foreach (var picture in _pictures) picture.Show(id);
        _textName.SetTextKey(Localization.GetNameKey(name));
        _toggleIncludeNext.IsOn = level > 1;
        _toggleSuccess.IsOn = isSuccess;
        if (level > 1) Show(_textPrevLevel, _textPrevDesc, level - 1);
        Show(_textCurrentLevel, _textCurrentDesc, level);

        void Show(List<LocalizationText> levels, List<LocalizationText> descs, int at)
        {
            E.SetTextKey(levels, "lv", at);
            E.SetText(descs, Describe(id, at));
        }
    }

    /// <summary>What a beast gives at a level in the main game, as its panel there tells it.</summary>
    internal static string Describe(int id, int level)
    {
        if (!M.Data.TryGetDivineBeast(id, out var row)) return "";
        var status = new UpgradeStatus(MasterGameModeType.Main, UpgradeStatus.ContentType.All, UpgradeStatus.TemporaryType.Booster, false);
        status.Refresh();
        return Localization.GetDesc(row, level, false, Expression.DivineBeastAbilityBonus(row, UserData.Data.GetDivineBeastData(id).Ex, UserData.Data.MainGame, status));
    }
}
