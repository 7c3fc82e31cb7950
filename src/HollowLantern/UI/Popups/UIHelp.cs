using Engine;

namespace HollowLantern;

/// <summary>A page of help. Each has a template of its own in "UI/Help".</summary>
[UIManage(UIInstanceType.Multi, UICachingType.NonCaching)]
public sealed class UIHelp : UIPopup
{
    /// <summary>Where the save keeps that the page was read.</summary>
    [Field] private string _stateKey = "";

    protected override void OnOpen()
    {
        base.OnOpen();
        if (!string.IsNullOrWhiteSpace(_stateKey)) UserData.Data.SetState(_stateKey, 1);
    }
}
