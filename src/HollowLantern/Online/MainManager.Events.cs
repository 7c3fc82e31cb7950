namespace HollowLantern;

public partial class MainManager
{
    /// <summary>The network is there again.</summary>
    public event Action? OnNetworkStateChanged;

    /// <summary>Badges should look again.</summary>
    public event Action? OnRedDotUpdate;

    /// <summary>The mailbox was loaded, or a mail in it changed.</summary>
    public event Action? OnRefreshMailbox;

    /// <summary>There is a mail to see to, or no longer one.</summary>
    public event Action? OnNewMailStateChanged;

    /// <summary>A main event or a weekend event began, changed or ended.</summary>
    public event Action? OnMainEventChanged;

    public event Action? OnBuffEventChanged;

    /// <summary>The player touched a weapon in its panel.</summary>
    public event Action<int>? OnSelectWeapon;

    /// <summary>The player touched a card in its panel.</summary>
    public event Action<int>? OnSelectCard;

    /// <summary>The show of a new rank is over.</summary>
    public event Action? OnAfterRankUp;

    public event Action? OnAfterDimensionReset;
    public event Action? OnCloseUIReward;
    public event Action? OnNoticeRead;

    /// <summary>How much is drawn was changed in the settings.</summary>
    public event Action? OnSpecSettingChanged;

    public void Invoke_OnRedDotUpdate() => OnRedDotUpdate.SafeInvoke();
    public void Invoke_OnSelectWeapon(int id) => OnSelectWeapon.SafeInvoke(id);
    public void Invoke_OnSelectCard(int id) => OnSelectCard.SafeInvoke(id);

    public void Invoke_OnAfterRankUp()
    {
        OnAfterRankUp.SafeInvoke();
        ReserveLobbyProcess();
    }

    public void Invoke_OnAfterDimensionReset() => OnAfterDimensionReset.SafeInvoke();
    public void Invoke_OnCloseUIReward() => OnCloseUIReward.SafeInvoke();
    public void Invoke_OnNoticeRead() => OnNoticeRead.SafeInvoke();
    public void Invoke_OnSpecSettingChanged() => OnSpecSettingChanged.SafeInvoke();
}
