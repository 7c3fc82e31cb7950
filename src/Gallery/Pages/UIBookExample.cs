using HollowLantern;
using MasterData;
using QuenAsset;
using static MasterData.MasterElementType;

namespace Gallery.Pages;

/// <summary>A window with tabs and a pager, which know each other by the template alone.</summary>
[UIResourcePath("Gallery", "BookScreen"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UIBookExample : UIPopup;

/// <summary>One of three views, showing the page that it stands for now: all things of a kind.</summary>
public sealed class BookPage : SwipeComponent, IScrollController
{
    private const int CellsInRow = 5;

    private static readonly MasterElementType[] Kinds = [Weapon, Card, Artifact, DivineBeast];
    private static readonly object[]?[] Pages = new object[Kinds.Length][];

    [Engine.Field] private ScrollPanel _list = null!;
    [Engine.Field] private ElementScrollComponentRow _row = null!;

    private object[] Things => Pages[Index] ??=
        [.. AllElements.ByKind().First(kind => kind.Kind == Kinds[Index]).Elements.Select(thing => (object)new ElementScrollComponent.ViewData { Info = thing.ToElementInfo(LargeNumber.Zero, 0) })];

    public int GetDataCount() => Index < 0 ? 0 : Things.Length;
    public object? GetData(int index) => Things.SafeGet(index);
    public ScrollComponent GetTemplate(int index) => _row;
    public int GetItemCount(ScrollComponent template) => CellsInRow;

    protected override void OnCreate()
    {
        base.OnCreate();
        _list.Controller = this;
    }

    protected override void OnIndexChanged()
    {
        _list.MarkDataUpdated();
        _list.MoveTo(0f);
    }
}
