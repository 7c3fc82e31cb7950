/*
 * Shows the table of prizes held by RewardTableData and turns the player's actions into changes of
 * it. A purchase reaches OnBought, which adds a row to the data and then turns those cards over
 * one after another. Once the table is full, Refresh blocks further purchases and opens the choice
 * of a line, and OnClickSelect grants that line and empties the table. The data changes before
 * each animation starts, so the cards lag behind it until they are refreshed.
 */
using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>Sixteen cards, of which each play turns a row. When all are turned, the player takes one line.</summary>
public sealed class MiniGameRewardTablePanel : MiniGamePanel
{
    /// <summary>
    /// Must equal Side in RewardTableData, since place n in the data is also card n in _views.
    /// </summary>
    private const int Side = 4;

    /// <summary>The draw that fills the cards.</summary>
    [Field] private string _gachaId = null!;

    /// <summary>Row after row.</summary>
    [Field] private MiniGameRewardTableView[] _views = [];

    /// <summary>All cards are turned: a line can be chosen.</summary>
    [Field] private ToggleComponent? _toggleSelect;

    /// <summary>One is chosen.</summary>
    [Field] private ToggleComponent? _toggleGetReward;

    [Field] private ToggleComponent[] _toggleSelectHorizontal = [], _toggleSelectVertical = [];
    [Field] private FxPlayer? _fxCreate, _fxTake;

    private bool _isSelectHorizontal;
    private int _selectionIndex = -1;

    private UserEvent.RewardTableData Data => Festival.RewardTable ?? Festival.CreateRewardTableData();

    public override void Refresh()
    {
        ShowCards(Data.Rewards.Count);
        RefreshPlays(Data.IsFull ? 1 : 0);
        // A full table has to be emptied by taking a line before another row can be bought.
        Product.IsCustomConditionValid = !Data.IsFull;
        E.SetToggle(_toggleSelect, Data.IsFull);
        // Each refresh drops the chosen line, but keeps the last direction.
        Select(-1, _isSelectHorizontal);
    }

    public void OnPurchase()
    {
        if (Data.IsFull) UIManager.Instance.ShowToast(Localization.Get("event_reward_table_full"));
        else OnClickPlay();
    }

    public void OnClickSelectHorizontal(int index) => Select(index, true);
    public void OnClickSelectVertical(int index) => Select(index, false);

    public void OnClickSelect()
    {
        if (IsPlaying) return;
        if (_selectionIndex < 0)
        {
            UIManager.Instance.ShowToast(Localization.Get("event_reward_table_no_select"));
            return;
        }
        if (Data.Select(_selectionIndex, _isSelectHorizontal, out var reward) != ResultCode.Success) return;
        // The line is already granted and the table cleared, so saving doesn't wait for the
        // effect.
        MainManager.ReserveLocalSave();
        Play(Effect(_fxTake), reward);
    }

    protected override void OnBought()
    {
        if (Data.Create(_gachaId) != ResultCode.Success) return;
        MainManager.ReserveLocalSave();
        Play(Turn(Data.Rewards.Count), null);
    }

    /// <summary>The cards that were taken are seen until the player has seen what they brought.</summary>
    protected override void OnPrizeOpened(UIReward popup) => popup.OnClosing += RefreshIfSeen;

    private IEnumerator Turn(int count)
    {
        // The data already holds the new row. With 8 prizes, cards 0 to 3 appear at once and 4 to
        // 7 stay hidden until the loop turns them.
        ShowCards(count - Side);
        yield return Effect(_fxCreate);
        for (var i = count - Side; i < count; i++)
        {
            SetCard(i);
            _views[i].Show();
            while (_views[i].State == UIPanel.StateType.Showing) yield return null;
        }
    }

    private void ShowCards(int count)
    {
        for (var i = 0; i < _views.Length; i++)
        {
            if (i < count) SetCard(i);
            _views[i].Set(i < count, isImmediately: true);
        }
    }

    private void SetCard(int place)
    {
        var reward = Data.Rewards[place];
        _views[place].View.Info = reward.ElementId.ToElementInfo(0, reward.Count);
    }

    /// <summary>
    /// An index of -1 means no choice and switches all line toggles off.
    /// </summary>
    private void Select(int index, bool isHorizontal)
    {
        (_selectionIndex, _isSelectHorizontal) = (index, isHorizontal);
        for (var i = 0; i < Side; i++)
        {
            E.SetToggle(_toggleSelectHorizontal[i], isHorizontal && i == index);
            E.SetToggle(_toggleSelectVertical[i], !isHorizontal && i == index);
        }
        E.SetToggle(_toggleGetReward, index >= 0);
        // Index 2 marks cards 8 to 11 as a row, or 2, 6, 10 and 14 as a column. Null clears both
        // marks, while false marks a card as passed over.
        for (var i = 0; i < _views.Length; i++) _views[i].SetChosen(index < 0 ? null : (isHorizontal ? i / Side : i % Side) == index);
    }
}
