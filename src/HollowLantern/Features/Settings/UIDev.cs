using Engine;

namespace HollowLantern;

/// <summary>For those who make the game. No screen of the player leads here.</summary>
[UIResourcePath("UI/Common", "UIDev"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UIDev : UIPopup
{
    /// <summary>Has no effect yet.</summary>
    public void OnClickDev(Component button) { }
}
