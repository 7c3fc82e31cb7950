using Engine;

namespace HollowLantern;

/// <summary>Whether the prism pass shines, and for how long.</summary>
public sealed class PrismPassStatusPanel : UIComponent
{
    private const string Shop = "prism_pass";
    private const int FirstPass = 3;

    [Field] private ToggleComponent? _toggleOn, _toggleIsDiscount;
    [Field] private LocalizationText? _textRemainTime;

    private UserData? _save;

    public void Refresh()
    {
        var data = UserData.Data;
        var isOn = data.IsPrismPassEnabled;
        if (isOn) E.SetText(_textRemainTime, C.GetTimeRemainMessage(data.PrismPassRemainSeconds));
        E.SetToggle(_toggleOn, isOn);
        if (MonetizationManager.TryGetPlacement(MasterGameModeType.None, Shop, FirstPass, 0, out var first)) E.SetToggle(_toggleIsDiscount, first.IsDisplayed());
    }

    protected override void OnEnable()
    {
        UIManager.Instance.OnTimeSeconds += Refresh;
        (_save = UserData.Data).OnPrismPassChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        UIManager.Instance.OnTimeSeconds -= Refresh;
        if (_save is not null) _save.OnPrismPassChanged -= Refresh;
    }
}
