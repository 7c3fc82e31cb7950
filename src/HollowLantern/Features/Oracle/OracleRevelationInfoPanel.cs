using Engine;

namespace HollowLantern;

/// <summary>Tells of the chosen revelation: what it gives now and with a further level, and what that costs.</summary>
public sealed class OracleRevelationInfoPanel : TreeInfoPanel
{
    [Field] private ValueLabel? _labelCost;
    [Field] private ToggleComponent? _toggleLevel;
    [Field] private Gauge? _gaugeLevel;
    [Field] private LocalizationText? _textLevel;

    public MasterRevelation Master { get; private set; }

    public void Set(int id, UserData.UpgradeData data, int destinyRank)
    {
        Master = M.Data.GetRevelation(id);
        if (Master.ByteBuffer is null)
        {
            Hide();
            return;
        }
        var (level, cap) = (data.Level, Math.Max(OracleRevelationPanel.CapOf(Master, destinyRank), 0));
        var isCentre = id == M.RevelationCenterId;
        Show(OracleRevelationPanel.NodeOf(Master), isCentre ? Localization.Get("oracle_revelation") : $"{Master.Circle}-{Master.Number}",
            Localization.GetDesc(Master, level, includeNext: level == 0 || level < cap), isActiveAble: true, isActivated: isCentre || level >= cap && level >= 1);
        E.SetToggle(_toggleLevel, Master.Level >= 0 && !isCentre);
        if (_gaugeLevel.Exists()) _gaugeLevel.Value = cap < 1 ? 0f : (float)level / cap;
        E.SetText(_textLevel, Localization.Format("lv", $"{level}/{cap}"));
        if (!_labelCost.Exists()) return;
        var money = Master.IsMiracleCrystalCost ? MasterElementType.MiracleCrystal : MasterElementType.RevelationLight;
        _labelCost.Set(new ElementId { GameMode = GameManager.Instance.Game?.GameMode ?? MasterGameModeType.None, Type = money }, Master.GetCost(level));
    }
}
