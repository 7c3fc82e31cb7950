using Engine;

namespace HollowLantern;

// What the player does at a bench.
public sealed partial class ForgeView
{
    [Field] private WiredEvent<ForgeView> _onMake, _onRewarded, _onMagicClockUse;
    [Field(Name = "onLucky")] private WiredEvent<ForgeView> _OnLucky;

    public void OnClickMake()
    {
        if (Game is null) return;
        var id = Slot.Id;
        if (!IsDone(id == 0 ? ResultCode.NoForgeRecipeSelected : UserData.Data.Forge(_slotIndex, id, ForgePace.Status))) return;
        _onMake.Invoke(this);
        if (Slot.IsLucky) _OnLucky.Invoke(this);
    }

    public void OnClickGetReward()
    {
        var result = UserData.Data.GetForgeReward(_slotIndex, out var rewards);
        if (result == ResultCode.Success)
        {
            UIManager.Instance.AddAnimatingValue(rewards);
            UIReward.Open(rewards, true);
        }
        if (IsDone(result)) _onRewarded.Invoke(this);
    }

    public void OnClickMagicClockUse()
    {
        if (IsDone(UserData.Data.UseForgeMagicClock(_slotIndex))) _onMagicClockUse.Invoke(this);
    }

    /// <summary>A choice that the forge refuses leaves the bench as it was.</summary>
    public void OnClickRecipe() => UIManager.Instance.OpenUI<UIForgeRecipe>(ui =>
    {
        if (ui is null) return;
        ui.SetSelectable(true);
        ui.OnSelect += view =>
        {
            UserData.Data.SelectForgeRecipe(_slotIndex, view.Data.Master.Id);
            ui.Close();
            Refresh();
        };
    });

    private bool IsDone(ResultCode result)
    {
        if (result == ResultCode.Success) Refresh();
        else UIManager.Instance.ShowToast(result);
        return result == ResultCode.Success;
    }
}
