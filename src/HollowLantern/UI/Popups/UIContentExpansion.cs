namespace HollowLantern;

/// <summary>Tells what opens after the waiting, and begins it.</summary>
[UIResourcePath("UI/Common", "UIContentExpansion"), UIManage(UIInstanceType.Multi, UICachingType.NonCaching)]
public sealed class UIContentExpansion : UIPopup
{
    private ContentsType _contentsType;
    private long _stateId;
    private string _nameKey = "";

    public void Set(ContentsType contentsType, long stateId, string nameKey) => (_contentsType, _stateId, _nameKey) = (contentsType, stateId, nameKey);
}
