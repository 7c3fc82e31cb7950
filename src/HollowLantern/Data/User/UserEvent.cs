namespace HollowLantern;

/// <summary>What live events keep.</summary>
public partial class UserEvent
{
    private UserData? _data;
    private UserDataEventInvoker? _event;

    public void Init(UserData data)
    {
        (_data, _event) = (data, data);
    }
}
