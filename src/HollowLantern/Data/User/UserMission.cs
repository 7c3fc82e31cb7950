namespace HollowLantern;

/// <summary>The mission book.</summary>
public partial class UserMission
{
    private UserData? _data;
    private UserDataEventInvoker? _event;

    public void Init(UserData data)
    {
        (_data, _event) = (data, data);
    }

    public void Ready() { }
}
