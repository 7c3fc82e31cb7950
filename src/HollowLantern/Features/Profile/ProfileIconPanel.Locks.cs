using Kind = MasterData.DataIdType;

namespace HollowLantern;

/// <summary>What has to be done before a picture can be worn.</summary>
public sealed partial class ProfileIconPanel
{
    private static UserData Player => UserData.Data;

    public static bool IsLocked(int id)
    {
        var game = Player.MainGame;
        if (M.Data.TryGetProfile(id, out var row))
            return row.UnlockType == MasterProfileItemUnlockType.AchievedRank ? game.AchievedRank < row.UnlockValue : !Player.IsUnlockedProfileImage(id);

        // What was opened once stays open when a new run takes the level away.
        return !(C.GetDataIdType(id) switch
        {
            Kind.Block => M.Data.TryGetBlock(id, out var block) && game.AchievedField >= block.Field,
            Kind.Research => Player.IsUnlockedProfileImage(id) || M.Data.TryGetUpgrade(id, out var research) && game.GetResearchData(id).Level >= research.MaxLevel,
            Kind.EpicUpgrade => M.Data.TryGetUpgrade(id, out var epic) && Player.EpicUpgrades.TryGetValue(id, out var owned) && owned.Level >= epic.MaxLevel,
            Kind.Weapon => Player.IsUnlockedProfileImage(id) || game.GetWeaponData(id).Level >= M.Data.WeaponSetting.EnhanceMaxDefault,
            Kind.Card => game.GetCardData(id).Level >= (IsMystic(id) ? 1 : M.ProfileIcon_Card_UnlockLevel),
            Kind.DivineBeast => Player.GetDivineBeastData(id).Level >= M.DivineBeastLevelMax,
            Kind.Innovation => Player.IsUnlockedProfileImage(id) || game.GetInnovationUpgradeData(id).Level >= M.ProfileIcon_Innovation_UnlockLevel,
            Kind.QuantumUpgrade => Player.IsUnlockedProfileImage(id) || game.GetQuantumUpgradeData(id).Level >= M.ProfileIcon_Quantum_UnlockLevel,
            _ => game.AchievedRank >= id,
        });
    }

    /// <summary>What opens a picture, in a line; nothing for one that is open.</summary>
    public static string GetLockedMessage(int id)
    {
        if (!IsLocked(id)) return "";
        if (M.Data.TryGetProfile(id, out var row))
        {
            if (row.UnlockType == MasterProfileItemUnlockType.AchievedRank) return RankMessage(row.UnlockValue);
            if (row.UnlockMessageArgumentsLength == 0) return Localization.Get(row.UnlockMessageKey);
            return Localization.SafeFormat(row.UnlockMessageKey, [.. Enumerable.Range(0, row.UnlockMessageArgumentsLength).Select(i => (object?)Localization.Get(row.UnlockMessageArguments(i)))]);
        }
        var name = Localization.GetName(C.GetDataName(id));
        return C.GetDataIdType(id) switch
        {
            Kind.Block => Localization.SafeFormat("need_achieve_field", M.Data.TryGetBlock(id, out var block) ? block.Field : ""),
            Kind.Research or Kind.EpicUpgrade or Kind.DivineBeast => Localization.SafeFormat("need_element_max_level", name),
            Kind.Weapon => Localization.SafeFormat("need_element_level", name, M.Data.WeaponSetting.EnhanceMaxDefault),
            Kind.Card when IsMystic(id) => Localization.SafeFormat("need_element", name),
            Kind.Card => Localization.SafeFormat("need_element_level", name, M.ProfileIcon_Card_UnlockLevel),
            Kind.Innovation => Localization.SafeFormat("need_element_level", name, M.ProfileIcon_Innovation_UnlockLevel),
            Kind.QuantumUpgrade => Localization.SafeFormat("need_element_level", name, M.ProfileIcon_Quantum_UnlockLevel),
            _ => RankMessage(id),
        };
    }

    private static bool IsMystic(int cardId) => M.Data.TryGetCard(cardId, out var card) && card.Grade >= MasterStandardGradeType.Mystic;
    private static string RankMessage(int rank) => Localization.SafeFormat("need_achieve_rank", C.GetRankNumberNameWithoutPostfix(rank));
}
