using static MasterData.MasterUpgradeValueType;
using WeaponBonusInfo = HollowLantern.UpgradeStatus.WeaponBonusInfo;

namespace HollowLantern;

public sealed partial class UIDetail
{
    /// <summary>What makes the damage of a weapon: a heading for each stat that takes part, and below it where that comes from.</summary>
    public void SetWeapon(MasterGameModeType gameMode, int id, int level)
    {
        List<WeaponBonusInfo> groups = [];
        M.Data.TryGetWeapon(id, out var row);
        var total = StatusOf(gameMode).GetWeaponTotalBonus(id, level, row, groups);
        Begin();
        E.SetText(_textTitle, Localization.GetWeaponName(row.Name, level));
        foreach (var group in groups) Show(group);
        End(Percent, total.ToPercent());
    }

    public void SetWeaponEnhanceCost(MasterGameModeType gameMode, int id)
    {
        var status = StatusOf(gameMode);
        List<UpgradeStatus.BonusInfo> lines = [.. Of(status.WeaponEnhanceCostDownInfoMap, id)];
        BonusOrder.Sort(lines);
        Begin();
        ShowLines(lines);
        End(Divide, status.GetWeaponEnhanceCostDown(id));
    }

    private void Show(WeaponBonusInfo group)
    {
        if (!string.IsNullOrEmpty(group.Category)) Indented(view => view.SetCategory(group.Category));
        _source = null;
        foreach (var info in group.Infos ?? []) ShowLine(info).SetIndent(info.Indent + group.Indent);
        if (group.TotalValue is { } value) Indented(view => view.Set(Localization.Get("desc_bonus_total"), DetailView.Display(value, group.TotalValueType)));
        if (group.Bonus is { } bonus) Indented(view => view.Set(Localization.Get("desc_bonus_sum"), $"+{bonus.ToPercent().Display(true)}%"));

        void Indented(Action<DetailView> fill)
        {
            var view = NextLine;
            fill(view);
            view.SetIndent(group.Indent);
        }
    }
}
