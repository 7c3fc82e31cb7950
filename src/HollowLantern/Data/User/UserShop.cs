namespace HollowLantern;

/// <summary>The account's shop. It raises the save's events through the owner that Init hands in.</summary>
public partial class UserShop
{
    private UserData? _data;
    private UserDataEventInvoker? _event;

    public void Init(UserData data)
    {
        (_data, _event) = (data, data);
        _mileageRank = Math.Max(_mileageRank, 1);
    }

    public void Ready() { }
}
