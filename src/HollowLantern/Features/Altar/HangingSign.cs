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
}
