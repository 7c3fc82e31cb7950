namespace HollowLantern;

/// <summary>Named arrangements.</summary>
public partial class UserPreset
{
    private UserData? _data;
    private UserDataEventInvoker? _event;

    public void Init(UserData data)
    {
        (_data, _event) = (data, data);
    }
}
