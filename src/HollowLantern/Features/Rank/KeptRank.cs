using Engine;

namespace HollowLantern;

/// <summary>The rank with which the next run would begin, after a prestige or in another dimension.</summary>
public static class KeptRank
{
    public static int Of(Game game)
    {
        var rank = game.GameData.Rank;
        var kept = game.UpgradeStatus.Get(MasterUpgradeType.KeepRank, LargeNumber.Zero).ToInt();
        return Math.Min(kept + game.GetTierRankRange(C.GetRankTier(rank)).Min, rank);
    }

    public static void Show(Game game, IconLoader? icon, LocalizationText? number, LocalizationText? name)
    {
        var rank = Of(game);
        ShowIcon(icon, rank);
        C.SetRankNumberName(number, rank, skipCommonRankName: true);
        E.SetTextKey(name, Localization.GetNameKey(UIRankUp.GetInfo(rank).Name));
    }

    public static void ShowIcon(IconLoader? icon, int rank)
    {
        if (icon.Exists()) icon.Load(IconSizeType.Large, new() { Type = MasterElementType.Rank, Id = rank });
    }
}
