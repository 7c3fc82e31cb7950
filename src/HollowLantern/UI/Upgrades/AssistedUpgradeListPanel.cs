using Engine;

namespace HollowLantern;

/// <summary>A list with keys that spend a part of the money on all its rows at once. They are there while the assist for it is switched on.</summary>
public abstract class AssistedUpgradeListPanel : UpgradeListPanel
{
    /// <summary>One of the keys: <c>click="OnClickAssist(50)"</c>.</summary>
    public sealed class AssistComponent
    {
        public int Percent;
        public ToggleComponent? ToggleAvailable;
    }

    [Field] private ToggleComponent? _toggleAssist;
    [Field] private List<AssistComponent> _assistComponents = [];

    protected abstract MasterSystemAssistType AssistType { get; }

    public void OnClickAssist(int percent)
    {
        if (GameData is null || Assist(Game!, percent * 0.01, out var count) != ResultCode.Success || count < 1) return;
        UIManager.Instance.ShowToast(Localization.SafeFormat("upgrade_assist", $"{count:N0}"));
        ScrollPanel.Refresh();
    }

    /// <summary>Also for when levels have changed.</summary>
    public void RefreshAssistState()
    {
        if (GameData is null) return;
        var isEnabled = AssistType == MasterSystemAssistType.None || UserData.Data.IsSystemAssistEnabled(AssistType); // Some have no switch.
        E.SetToggle(_toggleAssist, isEnabled);
        foreach (var key in _assistComponents) E.SetToggle(key.ToggleAvailable, isEnabled && IsAssistAvailable(Game!, key.Percent * 0.01));
    }

    /// <param name="ratio">How much of the money may be spent.</param>
    protected abstract bool IsAssistAvailable(Game game, double ratio);
    protected abstract ResultCode Assist(Game game, double ratio, out int count);

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        RefreshAssistState();
    }

    protected override void RefreshMoney()
    {
        base.RefreshMoney();
        RefreshAssistState();
    }

    protected override void OnUpgradeStatusChanged(UpgradeStatus status, UpgradeStatus withoutTemporary)
    {
        base.OnUpgradeStatusChanged(status, withoutTemporary);
        RefreshAssistState();
    }
}
