/*
 * Exercises artifacts and dimensional gears in the user data: adding, removing, merging, taking
 * apart and putting into places. Copies of one item and grade are told apart by an index from 0;
 * when one goes, those behind it move up and the places must follow. ItemKind lets the same test
 * run for both kinds, and Copy builds the ElementId of a single copy. Steps within a test build on
 * the copies and balances left by earlier ones, so their order matters.
 */
using static MasterData.MasterExtendedGradeType;

namespace HollowLantern.Tests.Data.User;

public class ArtifactTests : Operations
{
    private static readonly ExtendedGradeTypeFlag UpToSuperior = ExtendedGradeTypeFlag.Common | ExtendedGradeTypeFlag.Superior;

    public static TheoryData<MasterElementType> Kinds => [MasterElementType.Artifact, MasterElementType.DimensionalGear];

    [Fact]
    public void CopiesMoveUpWhenOneGoes()
    {
        Assert.Equal(ResultCode.InvalidArgument, Game.AddArtifact(new(15001, Epic), 0));
        Game.AddArtifact(new(15001, Epic), 3);
        Game.AddArtifact(new(15001, Rare), 1);
        Assert.Equal((4, 3), (Game.GetArtifactCount(ExtendedGradeTypeFlag.All), Game.GetArtifactCount(ExtendedGradeTypeFlag.Epic)));

        // The saved slots hold Epic copy 2 (grade 6) and Rare copy 0, whose missing "i" reads as
        // 0. The counts are keyed by item and two-digit grade: 1500106 stands for three Epic
        // copies of 15001.
        var state = J.Decode<UserData.GameData>("""{"mc":{"15001":{"id":15001,"c":[{"l":1,"g":6,"i":2},{"l":1,"g":3}]}},"af":{"1500106":{"id":1500106,"c":3},"1500103":{"id":1500103,"c":1}}}""")!;
        Assert.Equal(ResultCode.InvalidArgument, state.RemoveArtifact(Copy(Epic, -1)));
        Assert.Equal(ResultCode.ItemNotOwned, state.RemoveArtifact(Copy(Epic, 3)));
        state.RemoveArtifact(Copy(Epic, 0));
        // With Epic copy 0 gone, the slotted copy 2 is now copy 1. The Rare copy keeps its index,
        // because each grade counts for itself.
        Assert.True(state.IsEquippedArtifact(Copy(Epic, 1)) && state.IsEquippedArtifact(Copy(Rare, 0)));
        state.RemoveArtifact(Copy(Epic, 1));
        // Removing a copy that sits in a slot empties the slot but leaves it unlocked.
        Assert.Equal(new UserData.MysticCubeSlotData { IsUnlocked = true }, state.GetMysticCubeData(15001).GetSlot(0));
        Assert.Equal((1, 2), (state.GetArtifactCount(ExtendedGradeTypeFlag.Epic), state.GetMysticCubeData(15001).GetUnlockedSlotCount()));
    }

    [Fact]
    public void GearsAreKeptLikeArtifacts()
    {
        Game.AddDimensionalGear(new(21001, Mystic), 2);
        Game.RemoveDimensionalGear(new() { Id = 21001, Grade = Mystic, Index = 1 });
        // Gears are counted apart from artifacts, so adding them must not change the artifact
        // count.
        Assert.Equal((1, 0), (Game.GetDimensionalGearCount(ExtendedGradeTypeFlag.Mystic), Game.GetArtifactCount(ExtendedGradeTypeFlag.All)));
    }

    [Theory]
    [MemberData(nameof(Kinds))]
    public void CopiesBecomeOneOfTheNextGrade(MasterElementType type)
    {
        var (kind, item) = KindOf(type);
        Game.AddItem(kind, new(item, Common), 5);
        Game.AddItem(kind, new(item, Superior), 1);
        Game.UnlockPlace(kind, item, 3);
        // Index 4 is the last of the five Common copies, so the merge below has to move it.
        Game.FillPlace(kind, Copy(Common, 4, item), 3);
        ElementId[] Copies(params int[] indices) => [.. indices.Select(index => Copy(Common, index, item))];

        Refuses(kind.TooFew, done => Game.Merge(kind, [], out _, done));
        Refuses(kind.TooFew, done => Game.Merge(kind, Copies(0, 1), out _, done));
        // These cases also fix which reason wins: copy 4 is in use and copy 9 does not exist, and
        // the answer is ItemUsing.
        Refuses(ResultCode.ItemUsing, done => Game.Merge(kind, Copies(0, 4, 9), out _, done));
        Refuses(ResultCode.ItemNotOwned, done => Game.Merge(kind, Copies(0, 1, 9), out _, done));
        Refuses(ResultCode.InvalidArgument, done => Game.Merge(kind, Copies(0, 0, 0), out _, done));
        // The second copy differs in both item and grade, and no copy of item + 1 was added;
        // NeedSameItem must come before the other reasons.
        Refuses(ResultCode.NeedSameItem, done => Game.Merge(kind, [Copy(Common, 0, item), Copy(Superior, 0, item + 1), Copy(Common, 1, item)], out _, done));
        Refuses(ResultCode.NeedSameGrade, done => Game.Merge(kind, [Copy(Common, 0, item), Copy(Superior, 0, item), Copy(Common, 1, item)], out _, done));

        // The indices are out of order on purpose. Taking 0, 1 and 2 from five leaves two, and the
        // placed copy 4 becomes copy 1; Superior grows from one to two.
        Assert.Equal(ResultCode.Success, Game.Merge(kind, Copies(0, 2, 1), out var made));
        Assert.Equal((type, item, Superior), (made.Type, made.Id, made.Grade));
        Assert.Equal((2, 2), (Game.GetItemCount(kind, new ExtendedGradeItemId(item, Common)), Game.GetItemCount(kind, new ExtendedGradeItemId(item, Superior))));
        Assert.Equal(new(true, Common, 1), Game.GetPlace(kind, item, 3)); // The last copy has moved up.
    }

    [Fact]
    public void TheHighestGradesTakeTokensAndStones()
    {
        Game.AddArtifact(new(15001, Mystic), 1);
        Game.AddArtifact(new(15001, MysticPlus2), 1);
        // At Mystic a single copy is enough, but the merge also costs tokens and stones. Both are
        // lacking here and the token is named first; MysticPlus2 cannot be merged further,
        // whatever the balance.
        Refuses(ResultCode.NotEnoughMysticToken, done => Game.MergeArtifact([Copy(Mystic, 0)], out _, done));
        Refuses(ResultCode.ReachedLimitation, done => Game.MergeArtifact([Copy(MysticPlus2, 0)], out _, done));
        Game.ModifyMysticToken(10);
        Refuses(ResultCode.NotEnoughPrismStone, done => Game.MergeArtifact([Copy(Mystic, 0)], out _, done));
        Assert.False(Game.IsArtifactMergeAvailable(new(15001, Mystic)));
        Game.ModifyPrismStone(10);
        Assert.True(Game.IsArtifactMergeAvailable(new(15001, Mystic)));
        Game.MergeArtifact([Copy(Mystic, 0)], out _);
        // Of the 10 tokens and 10 stones added, 3 and 2 are left.
        Assert.Equal((1, 3, 2), (Game.GetArtifactCount(ExtendedGradeTypeFlag.MysticPlus), Game.MysticToken, Game.PrismStone));
    }

    [Fact]
    public void AHeapMergesByItselfAndTellsWhatWasGained()
    {
        // Nine Common copies become three Superior and those one Rare, so the automatic merge has
        // to work through the grades in turn.
        Game.AddArtifact(new(15001, Common), 9);
        Game.AddArtifact(new(15002, Common), 4);
        foreach (var place in new[] { 0, 1 })
        {
            Game.UnlockMysticCubeSlot(15002, place);
            Game.SetMysticCubeSlot(Copy(Common, 2 + place, 15002), place);
        }
        Assert.False(Game.IsArtifactMergeAvailable(new(15002, Common))); // Two of the four are in windows.
        Assert.True(Game.IsArtifactAutoMergeAvailable(UpToSuperior));
        Game.AutoMergeArtifact(UpToSuperior, out var gains);
        // The Superior copies made on the way are used up again and do not appear among the gains.
        Assert.Equal((15001, Rare, 0, 1), (gains.Single().Id, gains[0].Grade, gains[0].Index, gains[0].FreeCount.ToInt()));
        Assert.Equal((1, 4), (Game.GetArtifactCount(ExtendedGradeTypeFlag.Rare), Game.GetArtifactCount(ExtendedGradeTypeFlag.Common)));
        // With nothing left to merge, the call still succeeds and returns an empty list.
        Assert.Equal(ResultCode.Success, Game.AutoMergeArtifact(UpToSuperior, out gains));
        Assert.Empty(gains);
    }

    [Fact]
    public void WhatIsTakenApartPays()
    {
        Game.AddArtifact(new(15001, Rare), 2);
        Game.AddArtifact(new(15002, Rare), 1);
        Game.AddArtifact(new(15001, Eternal), 1);
        Refuses(ResultCode.InvalidArgument, done => Game.DissolveArtifact(null, out _, done));
        // One copy that cannot be taken apart refuses the whole list, including the Rare copy
        // before it.
        Refuses(ResultCode.InvalidOperation, done => Game.DissolveArtifact([Copy(Rare, 0), Copy(Eternal, 0)], out _, done));
        // The repeated copy is separated by another item, so comparing neighbours would not be
        // enough to find it.
        Refuses(ResultCode.InvalidArgument, done => Game.DissolveArtifact([Copy(Rare, 0), Copy(Rare, 0, 15002), Copy(Rare, 0)], out _, done));
        Game.DissolveArtifact([Copy(Rare, 0), Copy(Rare, 0, 15002), Copy(Rare, 1)], out var result);
        // Three Rare copies pay 5 each, joined into one reward of 15; the Eternal copy is what
        // remains.
        Assert.Equal((15, 15, 1), (result!.Rewards!.Single().FreeCount.ToInt(), Game.PrismCrystal, Game.GetArtifactCount(ExtendedGradeTypeFlag.All)));
    }

    [Theory]
    [MemberData(nameof(Kinds))]
    public void PlacesAreBoughtFilledAndEmptied(MasterElementType type)
    {
        var (kind, item) = KindOf(type);
        Game.AddItem(kind, new(item, Rare), 2);
        // Places run from 0 to 8, so these are the nearest indices outside on either side.
        foreach (var index in new[] { -1, 9 })
        {
            Refuses(ResultCode.OutOfRange, done => Game.UnlockPlace(kind, item, index, done));
            Refuses(ResultCode.OutOfRange, done => Game.FillPlace(kind, Copy(Rare, 0, item), index, done));
            Refuses(ResultCode.OutOfRange, done => Game.ClearPlace(kind, item, index, done));
        }
        Refuses(kind.NotFound, done => Game.UnlockPlace(kind, 1, 0, done));
        // Place 5 opens before any crystals are added, while place 0 is refused for lack of them.
        Game.UnlockPlace(kind, item, 5);
        Refuses(ResultCode.AlreadyHaveOrSet, done => Game.UnlockPlace(kind, item, 5, done));
        Refuses(ResultCode.NotEnoughPrismCrystal, done => Game.UnlockPlace(kind, item, 0, done));
        Game.ModifyPrismCrystal(70);
        Game.UnlockPlace(kind, item, 0);
        Game.UnlockPlace(kind, item, 8);
        // Places 0 and 8 cost 60 together, which leaves 10 of the 70.
        Assert.Equal((3, 10), (Game.CountUnlockedPlaces(kind, item), Game.PrismCrystal));

        Game.FillPlace(kind, Copy(Rare, 1, item), 5);
        Refuses(kind.InPlace, done => Game.FillPlace(kind, Copy(Rare, 1, item), 0, done));
        Refuses(ResultCode.ItemNotOwned, done => Game.FillPlace(kind, Copy(Rare, 2, item), 0, done));
        // Filling an occupied place replaces its copy: Rare 1 is free again without a ClearPlace.
        Game.FillPlace(kind, Copy(Rare, 0, item), 5);
        Assert.False(Game.IsInPlace(kind, Copy(Rare, 1, item)));
        Game.ClearPlace(kind, item, 5);
        Assert.Equal(new(true, default, 0), Game.GetPlace(kind, item, 5));
    }

    [Fact]
    public void WhatAnEternityCubeTakesIsGone()
    {
        Game.AddArtifact(new(15001, Rare), 2);
        Game.AddArtifact(new(15002, Epic), 1);
        // Puts Rare copy 0 into use, so that the cube must refuse it below while copy 1 stays
        // free.
        Game.SetMysticCubeSlot(Copy(Rare, 0), 0);
        Refuses(ResultCode.NotFoundEternityCube, done => Game.CompleteEternityCube(2, 0, Copy(Rare, 1), done));
        Refuses(ResultCode.OutOfRange, done => Game.CompleteEternityCube(1, 2, Copy(Rare, 1), done));
        Refuses(ResultCode.NeedSameGradeArtifact, done => Game.CompleteEternityCube(1, 1, Copy(Rare, 1), done));
        Refuses(ResultCode.ItemUsing, done => Game.CompleteEternityCube(1, 0, Copy(Rare, 0), done));
        Game.CompleteEternityCube(1, 0, Copy(Rare, 1));
        // Copy 0 is still in its slot, but the filled cube position is reported before ItemUsing.
        Refuses(ResultCode.AlreadyHaveOrSet, done => Game.CompleteEternityCube(1, 0, Copy(Rare, 0), done));
        Assert.False(Game.GetEternityCubeData(1).IsAllCompleted);
        Game.CompleteEternityCube(1, 1, Copy(Epic, 0, 15002));
        Assert.True(Game.GetEternityCubeData(1).IsAllCompleted);
        // Two of the three artifacts went into the cube; the one left is the Rare copy in the
        // slot.
        Assert.Equal(1, Game.GetArtifactCount(ExtendedGradeTypeFlag.All));
    }

    private static (ItemKind, int) KindOf(MasterElementType type) => type == MasterElementType.Artifact ? (ItemKind.Artifact, 15001) : (ItemKind.DimensionalGear, 21001);

    /// <summary>
    /// The type follows from the id: below 20000 an artifact, otherwise a gear. Item ids used in
    /// new tests must keep to that border.
    /// </summary>
    private static ElementId Copy(MasterExtendedGradeType grade, int index, int item = 15001) =>
        new() { Type = item < 20000 ? MasterElementType.Artifact : MasterElementType.DimensionalGear, Id = item, Grade = grade, Index = index };
}
