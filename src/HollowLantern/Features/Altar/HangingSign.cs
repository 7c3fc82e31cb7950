namespace HollowLantern;

/// <summary>A sign that a key lets down over the page. The way back takes it up first.</summary>
public sealed class HangingSign : UIPanel, IStepBack
{
    public bool GoBack()
    {
        if (State is not (StateType.Showing or StateType.Shown)) return false;
        Hide();
        return true;
    }

    protected override void OnBeginShow()
    {
        base.OnBeginShow();
        BlocksRaycasts = true;
    }

    /// <summary>Who has clicked beside it goes on with what he sees there.</summary>
    protected override void OnBeginHide()
    {
        base.OnBeginHide();
        BlocksRaycasts = false;
    }
}
