/*
 * Tries out what can lie over a screen: stacked questions, rewards, example screens, toasts, a
 * tooltip and flying currency. Nearly all of it goes straight to UIManager or its helpers. Only
 * the gold counter keeps state: Earn raises _owned and starts the flight, and Count, called by the
 * manager's event, shows what has landed so far.
 */
using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Gallery.Pages;

/// <summary>Screens over screens, and the messages that need none.</summary>
public sealed class ScreensPage : Component
{
    [Field] private Text _gold = null!;

    private int _toasts;
    private LargeNumber _owned;

    public static void Build(SceneObject root) => root.Open("Gallery/Screens");

    public void OpenRewards()
    {
        // Won is an iterator that reads the artifact list only when it is walked, so the master
        // data has to be loaded before it is handed over.
        M.Load(force: false);
        UIReward.Open(Won());
    }

    /// <summary>Each question leads to another one, with things to win or with a warning.</summary>
    public void OpenQuestion(int depth) => UICommon.OpenButton2(
        "One more?", "Only a key leads out of a question. Escape means no.", "One more", "Enough", _ => OpenQuestion(depth + 1), null, ui =>
        {
            // The depth modulo 3 chooses the look: 0 is plain, 1 shows things to win, 2 shows a
            // warning, and depth 3 is plain again.
            if (depth % 3 == 1) ui.SetElements([new() { Type = MasterElementType.Gold, FreeCount = 3e7 }, new() { Type = MasterElementType.Gem, FreeCount = 25.0 }]);
            if (depth % 3 == 2) ui.SetWarning("This can't be undone.", 2f);
        });

    public void OpenShop() => UIManager.Instance.OpenUI<UIShopExample>();
    public void OpenBook() => UIManager.Instance.OpenUI<UIBookExample>();
    public void OpenSheet() => UIManager.Instance.OpenUI<UISheetExample>();

    public void ShowToast() => UIManager.Instance.ShowToast(_toasts++ % 2 == 0 ? "The save was written." : "A longer message goes on in a second line when the first one is full.");
    public void ShowAchieve() => UIManager.Instance.ShowAchieve("First lantern lit!");

    public void ShowTooltip(RectTransform target, DirectionType direction) =>
        UIManager.Instance.ShowTooltip(target, direction, new HelpBubble.ViewData { Message = "Lights the way", SubMessage = "+12 % gold from every brick" });

    /// <summary>It is owned at once, and counted as it lands.</summary>
    public void Earn(RectTransform from)
    {
        // Raised before the flight starts, so that _owned already holds whatever Count subtracts
        // as still in the air.
        _owned += 1000.0;
        UIManager.Instance.PlayCurrencyAnimation(new ElementId { Type = MasterElementType.Gold }, 1000.0, new UIProjectile.TargetInfo(from));
    }

    protected override void OnEnable() => UIManager.Instance.OnAnimatingCurrencyChanged += Count;
    /// <summary>
    /// Undoes the subscription of OnEnable, so a page that is switched off isn't called and one
    /// that is switched on again doesn't count twice.
    /// </summary>
    protected override void OnDisable() => UIManager.Instance.OnAnimatingCurrencyChanged -= Count;

    private static IEnumerable<ElementInfo> Won()
    {
        yield return new() { Type = MasterElementType.Gold, FreeCount = 4.18e15 };
        yield return new() { Type = MasterElementType.Gem, FreeCount = 25 };
        yield return new() { Type = MasterElementType.Soul, FreeCount = 12 };
        // The first ten artifacts, with grades 2 to 11 and counts falling from 40 to 4. The list
        // needs at least ten entries.
        for (var i = 0; i < 10; i++)
            yield return new() { Type = MasterElementType.Artifact, Id = M.Data.ArtifactList[i].Id, Grade = (MasterExtendedGradeType)(i + 2), FreeCount = 40 - 4 * i };
    }

    /// <summary>
    /// With 1000 owned and 400 still in the air, the label shows 600.
    /// </summary>
    private void Count(ElementId element, int? id, LargeNumber inAir) => _gold.Content = (_owned - inAir).ToText(NumberNotation.Alphabetic);

    protected override void OnDestroy() => UIManager.Instance.CloseAllUIImmediately();
}

/// <summary>A sheet that leaves what is behind it as it is.</summary>
[UIResourcePath("Gallery", "SheetScreen"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UISheetExample : UIPopup;
