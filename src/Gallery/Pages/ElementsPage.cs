/*
 * Shows elements in three ways from the same kind of ElementInfo. OnCreate fills a panel of grades
 * and states, a panel of rewards and a long list, for which the page itself is the controller that
 * hands out data and the row template. Reveal replays the rewards, and Fly adds them to _owned and
 * sends them to the counters, whose texts Count writes as the currency event comes in.
 */
using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;
using static MasterData.MasterElementType;
using Extended = MasterData.MasterExtendedGradeType;

namespace Gallery.Pages;

/// <summary>Elements as every screen shows them: alone, as rewards that fly to their counters, and in a list of ten thousand.</summary>
public sealed class ElementsPage : Component, IScrollController
{
    private const int CellsInRow = 5;

    [Field] private ElementPanel _grades = null!, _rewards = null!;
    [Field] private ScrollPanel _list = null!;
    [Field] private ElementScrollComponentRow _row = null!;
    [Field] private Text _goldCount = null!, _gemCount = null!;

    private readonly List<object> _all = [];
    /// <summary>
    /// The rewards, filled once in OnCreate; the panel shows them and Fly adds them up, so both
    /// work from the same amounts.
    /// </summary>
    private readonly List<ElementInfo> _won = [];
    private (LargeNumber Gold, LargeNumber Gem) _owned;

    public static void Build(SceneObject root) => root.Open("Gallery/Elements");

    public int GetDataCount() => _all.Count;
    /// <summary>
    /// An index past the end gives null instead of failing.
    /// </summary>
    public object? GetData(int index) => index < _all.Count ? _all[index] : null;
    public ScrollComponent GetTemplate(int index) => _row;
    public int GetItemCount(ScrollComponent template) => CellsInRow;

    /// <summary>One after the other; again shows the rest at once.</summary>
    public void Reveal()
    {
        // The first call starts the row one by one; a call while it still runs skips to its end.
        if (_rewards.IsAnimating) _rewards.Skip();
        else _rewards.SetElements(_won, new() { AnimationType = ElementPanel.AnimationType.OneByOne });
    }

    public void Fly()
    {
        // The sums must grow before the animation starts, because Count takes what is in the air
        // off them. Rewards that are neither gold nor gems change no counter, and each call adds
        // the whole win once more.
        foreach (var info in _won)
        {
            if (info.Type == Gold) _owned.Gold += info.TotalCount;
            if (info.Type == Gem) _owned.Gem += info.TotalCount;
        }
        _rewards.PlayCurrencyAnimation(false);
    }

    /// <summary>What a draw may give, in a popup.</summary>
    public void OpenOdds() => UIGachaInfo.Open(MasterGameModeType.Main, M.Data.GachaList.First(row => row.Id == "card").Id!);

    protected override void OnCreate()
    {
        M.Load(force: false);
        var things = AllElements.ByKind().SelectMany(kind => kind.Elements).ToArray();
        for (var i = 0; i < 10_000; i++)
        {
            // Steps of 7 set unlike things side by side. The last argument is 1 for every third
            // entry and otherwise varies: i = 5 gives 1 + 5 * 2 = 11, and 79 is the highest.
            var info = things[i * 7 % things.Length].ToElementInfo(LargeNumber.Zero, 1 + i % 40 * (i % 3));
            _all.Add(new ElementScrollComponent.ViewData { Info = info });
        }
        // Given only after _all is filled, so the panel cannot meet a half-made list.
        _list.Controller = this;
        _grades.SetElements(Grades().Concat(States()));
        _won.AddRange([Info(Gold, 4.18e9), Info(Gem, 25), Graded(2, Extended.Superior) with { FreeCount = 860 }, Graded(3, Extended.Heroic) with { FreeCount = 300 }, Graded(4, Extended.Mystic)]);
        _rewards.SetElements(_won);
    }

    /// <summary>
    /// Paired with OnDisable: without the removal the manager's event would go on calling a page
    /// that is no longer shown.
    /// </summary>
    protected override void OnEnable() => UIManager.Instance.OnAnimatingCurrencyChanged += Count;
    protected override void OnDisable() => UIManager.Instance.OnAnimatingCurrencyChanged -= Count;

    private void Count(ElementId element, int? id, LargeNumber inAir)
    {
        // Shows what is owned less what still flies: after winning 25 gems, with 10 in the air,
        // the counter stands at 15 and reaches 25 when they land.
        if (element.Type == Gold) _goldCount.Content = (_owned.Gold - inAir).Display();
        if (element.Type == Gem) _gemCount.Content = (_owned.Gem - inAir).Display();
    }

    private static IEnumerable<ElementInfo> Grades()
    {
        // The grade's number also picks the artifact, so ArtifactList needs an entry for every
        // value below Max.
        for (var grade = Extended.Common; grade < Extended.Max; grade++) yield return Graded((int)grade, grade);
        yield return Info(MagicClock, 3) with { Id = 1 };
        // The four weapons get the levels 1, 81, 161 and 241.
        for (var i = 0; i < 4; i++) yield return Info(Weapon, 0) with { Id = M.Data.WeaponList[i].Id, Level = 1 + i * 80 };
        yield return Info(Card, 12) with { Id = M.Data.CardList[0].Id, Level = 7, Enhance = 2, Grade = M.Data.CardList[0].Grade.ToExtended() };
        yield return Info(Card, 0) with { Id = M.Data.CardList[^1].Id, Enhance = 3, Grade = M.Data.CardList[^1].Grade.ToExtended() };
    }

    private static IEnumerable<ElementInfo> States()
    {
        // Each "with" copies this one, so the following entries differ from it by a single flag
        // and do not add up.
        var thing = Graded(1, Extended.Rare) with { FreeCount = 12 };
        yield return thing with { IsLocked = true };
        yield return thing with { IsDimmed = true };
        yield return thing with { IsSelected = true };
        yield return thing with { IsEquipped = true };
        yield return thing with { IsCompleted = true };
        yield return Info(Soul, 12e7);
        yield return Info(Brick, 0) with { Id = M.Data.BlockList[0].Id };
    }

    private static ElementInfo Info(MasterElementType type, LargeNumber count) => new() { Type = type, FreeCount = count };
    private static ElementInfo Graded(int thing, Extended grade) => Info(Artifact, 1) with { Id = M.Data.ArtifactList[thing].Id, Grade = grade };
}
