using Engine;

namespace HollowLantern;

/// <summary>Chooses between two saves, of which only one stays.</summary>
[UIResourcePath("UI/Common", "UIDataResolve"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UIDataResolve : UIPopup
{
    [Field] private UserDataView? _firstView, _secondView;

    public event Action<UserData>? OnSelect;

    public UserData? First { get; private set; }
    public UserData? Second { get; private set; }

    public void Set(UserData first, UserData second)
    {
        (First, Second) = (first, second);
        if (_firstView.Exists()) _firstView.Set(first);
        if (_secondView.Exists()) _secondView.Set(second);
    }

    public void OnClickData(bool isFirst)
    {
        var message = Localization.Get(isFirst ? "left_data_selected" : "right_data_selected") + "\n\n" + Localization.Get("data_resolve_notice");
        UICommon.OpenButton2(Localization.Get("notice"), message, _ =>
        {
            if ((isFirst ? First : Second) is { } chosen) OnSelect.SafeInvoke(chosen);
            Close();
        }, null, null);
    }
}
