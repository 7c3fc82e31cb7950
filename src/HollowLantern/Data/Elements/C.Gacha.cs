namespace HollowLantern;

/// <summary>What can come out of a gacha, with exact odds.</summary>
public static partial class C
{
    /// <summary>
    /// Appends the pool of a gacha to the list, or to a new one; an unknown gacha leaves the list as it is. A row that
    /// names no single thing stands for a whole family and shares its chance among the members. What complete cards
    /// would have had goes to the row's alternative reward, so the others don't become more likely.
    /// </summary>
    public static List<DecWeightValue<ElementInfo>>? GetGachaElements(UserData.IReadOnlyGameData? gameData, string gachaId, List<DecWeightValue<ElementInfo>>? list = null) =>
        gameData is null ? list : GetGachaElements(gameData.GameMode, gachaId, list, gameData.GetCardData);

    /// <summary>The pool for what the player has in a mode.</summary>
    public static List<DecWeightValue<ElementInfo>>? GetGachaElements(MasterGameModeType mode, string gachaId, List<DecWeightValue<ElementInfo>>? list = null) =>
        UserData.Data.GetGameData(mode) is { } game ? GetGachaElements(mode, gachaId, list, game.GetCardData) : list;

    private static List<DecWeightValue<ElementInfo>>? GetGachaElements(
        MasterGameModeType mode, string gachaId, List<DecWeightValue<ElementInfo>>? list, Func<int, UserData.CardData> cards)
    {
        if (!M.Data.GachaList.TryFind(row => row.Mode == mode && row.Id == gachaId, out _)) return list;
        list ??= [];
        foreach (var row in M.Data.GachaRewardList)
        {
            if (row.Mode == mode && row.Id == gachaId) AddRow(list, row, mode, cards);
        }
        return list;
    }

    private static void AddRow(List<DecWeightValue<ElementInfo>> list, MasterGachaReward row, MasterGameModeType mode, Func<int, UserData.CardData> cards)
    {
        var isOne = row.ItemId != 0 || row.ItemSubId != 0;
        var (data, standardGrade) = (M.Data, row.Grade.ToStandard());
        switch (row.Type)
        {
            case MasterElementType.ConsumableItem:
                AddFamily(list, row, data.ItemList.Where(item => IsMeant(item.Id)).Select(item => Line(row, MasterGameModeType.None, item.Id, row.Grade)));
                break;
            case MasterElementType.Artifact:
                AddFamily(list, row, data.ArtifactList.Where(artifact => IsMeant(artifact.Id)).Select(artifact => Line(row, row.RewardMode, artifact.Id, row.Grade)));
                break;
            case MasterElementType.Card when !isOne:
                AddCards(list, row, mode, cards);
                break;
            case MasterElementType.Card or MasterElementType.CardMold:
                AddFamily(list, row, data.CardList.Where(card => IsMeant(card.Id) && (isOne || card.Grade == standardGrade)).Select(card => CardLine(row, card)));
                break;
            default:
                var line = Line(row, row.RewardMode, row.ItemId, row.Grade) with { SubId = row.ItemSubId, Tag = row.ItemTag };
                list.Add(new() { Value = line, Weight = (decimal)row.Chance });
                break;
        }

        bool IsMeant(int id) => !isOne || id == row.ItemId;
    }

    private static void AddFamily(List<DecWeightValue<ElementInfo>> list, MasterGachaReward row, IEnumerable<ElementInfo> members)
    {
        var lines = members.ToList();
        foreach (var line in lines) list.Add(new() { Value = line, Weight = (decimal)row.Chance / lines.Count });
    }

    private static void AddCards(List<DecWeightValue<ElementInfo>> list, MasterGachaReward row, MasterGameModeType mode, Func<int, UserData.CardData> cards)
    {
        var family = M.Data.CardList.Where(card =>
            !card.IsUltimate &&
            (card.Mode == MasterGameModeType.None || card.Mode == mode) &&
            (row.Grade == MasterExtendedGradeType.None || card.Grade.ToExtended() == row.Grade)).ToList();
        if (family.Count == 0) return;

        var share = (decimal)row.Chance / family.Count;
        var complete = family.RemoveAll(card => IsCardComplete(card, cards(card.Id)));
        foreach (var card in family) list.Add(new() { Value = CardLine(row, card), Weight = share });
        if (complete > 0 && GetRewardElements(row.AlternativeReward) is [var alternative, ..])
            list.Add(new() { Value = alternative, Weight = share * complete });
    }

    /// <summary>Whether a player has all copies that the card can use.</summary>
    public static bool IsCardComplete(MasterCard card, UserData.CardData owned) =>
        owned.Level >= M.CardLevelMax || owned.Count >= GetCardLevelUpCountToMax(card.Grade, owned.Level);

    private static ElementInfo CardLine(MasterGachaReward row, MasterCard card) => Line(row, row.RewardMode, card.Id, card.Grade.ToExtended());

    private static ElementInfo Line(MasterGachaReward row, MasterGameModeType mode, int id, MasterExtendedGradeType grade) =>
        new() { GameMode = mode, Type = row.Type, Id = id, Grade = grade, FreeCount = row.Count };
}
