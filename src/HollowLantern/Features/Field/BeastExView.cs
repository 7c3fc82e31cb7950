using Engine;

namespace HollowLantern;

/// <summary>What a beast gains with its awakenings: four abilities, each lit once it is reached, and the points towards the next one.</summary>
public sealed class BeastExView : UIComponent
{
    [Field] private LocalizationText? _textEx2, _textEx3, _textEx4, _textEx5, _textExProgress;
    [Field] private ToggleComponent? _toggleEx2, _toggleEx3, _toggleEx4, _toggleEx5, _toggleExPointFull;
    [Field] private Gauge? _gaugeExProgress;

    public void Set(MasterDivineBeast row, UserData.DivineBeastData beast)
    {
        var setting = M.Data.DivineBeastSetting;
        E.SetLocalizeFunction(_textEx2, () => $"[{Localization.GetName(row.Name)}] {Localization.SafeFormat("desc_up_battlestat_m", setting.ExBattleBonus)}");
        E.SetLocalizeFunction(_textEx3, () => Describe(row.Ex3Type, row.Ex3ValueType, row.Ex3Value));
        E.SetLocalizeFunction(_textEx4, () => $"[{Localization.Get("for_all_divine_beast")}] {Localization.SafeFormat("desc_up_battlestat_m", setting.Ex4BattleBonus)}");
        E.SetLocalizeFunction(_textEx5, () => Describe(row.Ex5Type, row.Ex5ValueType, row.Ex5Value));
        E.SetToggle(_toggleEx2, beast.Ex > 1);
        E.SetToggle(_toggleEx3, beast.Ex > 2);
        E.SetToggle(_toggleEx4, beast.Ex > 3);
        E.SetToggle(_toggleEx5, beast.Ex > 4);

        var need = setting.SafeGetExPoint(beast.Ex);
        E.SetText(_textExProgress, $"{beast.ExPoint}/{need}");
        E.SetGauge(_gaugeExProgress, beast.ExPoint, 0f, need);
        E.SetToggle(_toggleExPointFull, beast.ExPoint >= need);
    }

    /// <summary>"Lv. 3/20 ★"</summary>
    public static string LevelText(UserData.DivineBeastData beast)
    {
        var level = $"{Localization.SafeFormat("lv", beast.Level)}/{M.DivineBeastLevelMax}";
        return beast.Ex >= 1 ? $"{level} {C.GetExString(beast.Ex)}" : level;
    }

    private static string Describe(MasterUpgradeType type, MasterUpgradeValueType valueType, double value) =>
        Localization.GetUpgradeDesc(1, false, _ => type, 1, _ => valueType, (_, _) => value, "divine_beast");
}
