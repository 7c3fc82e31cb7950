/*
 * Lays out sample cards in two rows. OnCreate picks cards from the master data by grade, and Add
 * makes a slot for each and fills it with the given level and copies. The usual cards then get
 * their state from the table, while the mystic ones keep what Set gives them.
 */
using Engine;
using HollowLantern;
using MasterData;
using static HollowLantern.CardView.StateType;

namespace Gallery.Pages;

/// <summary>The cards of the collection in each of their states, and the mystic ones below.</summary>
public sealed class CardsPage : Component
{
    /// <summary>Which card of its grade, its level and copies, and the state that the player's spell books lead to.</summary>
    private static readonly (MasterStandardGradeType Grade, int Number, int Level, int Copies, CardView.StateType State)[] Usual =
    [
        (MasterStandardGradeType.Common, 0, 0, 0, NotHave), (MasterStandardGradeType.Superior, 0, 1, 1, Have), (MasterStandardGradeType.Rare, 0, 4, 9, CountEnough),
        (MasterStandardGradeType.Heroic, 0, 6, 20, LevelUpAble), (MasterStandardGradeType.Epic, 0, 20, 3, Max), (MasterStandardGradeType.Legendary, 0, 2, 1, Have),
        (MasterStandardGradeType.Legendary, -1, 24, 30, LevelUpAble),
    ];

    /// <summary>
    /// Matched by index with the first mystic cards of the master data, which must hold at least as
    /// many as there are pairs here.
    /// </summary>
    private static readonly (int Level, int Copies)[] Mystic = [(0, 3), (0, 10), (1, 4), (4, 40), (20, 0)];

    [Field] private RectTransform _usual = null!, _mystic = null!;

    public static void Build(SceneObject root) => root.Open("Gallery/CardStates");

    protected override void OnCreate()
    {
        M.Load(force: false);
        // A negative number asks for the first ultimate card of the grade, any other for the card
        // at that place among the rest: (Legendary, -1) takes ultimate card 0. State is assigned
        // after Set has filled the view.
        foreach (var (grade, number, level, copies, state) in Usual)
            Add(_usual, "UI/Card/CardSlot", M.Data.CardList.Where(card => card.Grade == grade && card.IsUltimate == number < 0).ElementAt(Math.Max(number, 0)), level, copies).State = state;
        var mystics = M.Data.CardList.Where(static card => card.Grade == MasterStandardGradeType.Mystic).ToArray();
        for (var i = 0; i < Mystic.Length; i++) Add(_mystic, "UI/Card/MysticSlot", mystics[i], Mystic[i].Level, Mystic[i].Copies);
    }

    private CardView Add(RectTransform parent, string slot, MasterCard card, int level, int copies)
    {
        var view = Scene.Instantiate(App.Resources.Load<Template>(slot)!, parent.Object).Get<CardView>()!;
        view.Set(new() { Info = new() { Type = MasterElementType.Card, Id = card.Id, Grade = card.Grade.ToExtended(), Level = level, FreeCount = copies }, IsNew = level > 0 });
        return view;
    }
}
