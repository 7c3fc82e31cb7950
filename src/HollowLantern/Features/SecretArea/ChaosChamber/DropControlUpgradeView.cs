namespace HollowLantern;

/// <summary>A thing that can fall, and how much more often the player may let it.</summary>
public sealed class DropControlUpgradeView : UpgradeListRow<DropControlUpgradeView.ViewData>
{
    public readonly record struct ViewData(MasterDropControl Master);

    protected override bool HasRow => Data.Master.ByteBuffer is not null;
    protected override bool IsCounted => true;

    protected override void Show(Game game)
    {
        var row = Data.Master;
        var (level, maxLevel) = (game.GameData.GetDropControlUpgradeData(row.Id).Level, row.MaxLevel);
        IsMaxLevel = level >= maxLevel;
        E.LoadIcon(View.Icon, new ElementId { Type = C.GetDataIdType(row.Id).ToMasterElementType(), Id = row.Id });
        E.LoadIcon(View.CostIcon, new ElementId { Type = row.CostType, Id = row.CostId });
        E.SetTextKey(View.TextName, Localization.GetNameKey(row.Name));
        E.SetLocalizeFunction(View.TextDesc, () => Localization.GetUpgradeDesc(level, level < maxLevel, static _ => MasterUpgradeType.DropControl, 1,
            static _ => MasterUpgradeValueType.Add, (_, at) => row.GetValue(at), "drop_control"));
        View.SetLevel(level, maxLevel, "lv", isShowMaxLevel: true);
    }

    protected override LargeNumber GetMoney(Game game) =>
        UserData.Data.TryGetLargeNumberValue(out var money, game.GameMode, Data.Master.CostType, Data.Master.CostId) ? money : LargeNumber.Zero;

    protected override void GetPrice(Game game, LargeNumber money, int count, out LargeNumber cost, out int levels) => (cost, levels) = (Data.Master.Cost, 1);

    protected override ResultCode Upgrade(Game game, int count) => game.DropControlUpgrade(Data.Master.Id);
}
