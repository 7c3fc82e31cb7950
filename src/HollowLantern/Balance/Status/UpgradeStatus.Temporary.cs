using static MasterData.MasterElementType;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern;

// What runs out. A refresh takes it as it is at that moment.
public sealed partial class UpgradeStatus
{
    private void AddBuffEvents()
    {
        if (!UserData.Data.IsUnlockedContents(ContentsType.GameEvent)) return;
        var events = MainManager.Instance.LiveBuffEvents;
        for (var i = 0; i < events.Count; i++)
        {
            if (M.Data.TryGetBuffEvent(events[i].Id, out var row)) AddBonus(row.UpgradeType, row.ValueType, row.Value, BuffEvent, 0);
        }
    }

    private void AddBoosters()
    {
        foreach (var (_, booster) in All(UserData.Data.Boosters))
        {
            MasterUpgradeType? type = booster.Type switch
            {
                MasterBoosterType.Gold => MasterUpgradeType.Gold,
                MasterBoosterType.Damage => MasterUpgradeType.AllWeaponDmg,
                MasterBoosterType.Power => MasterUpgradeType.Power,
                _ => null,
            };
            if (!booster.IsActive || type is not { } stat) continue;
            Expression.BoosterValue(booster.Level, out var percent);
            AddBonus(stat, Percent, percent, Booster, (int)booster.Type, $"{Name("bs_" + booster.Type.ToSnakeCase())}");
        }
    }

    private void AddItems()
    {
        foreach (var (_, item) in All(UserData.Data.ActiveItems))
        {
            foreach (var row in M.Data.ItemStatList)
            {
                if (row.Id != item.Id || row.Grade != item.Grade) continue;
                AddBonus(row.Type, row.ValueType, row.Value, ConsumableItem, row.Id, $"{ItemName(row)}");
                break;
            }
        }
    }

    /// <summary>Buffs of events are no items; they have names of their own.</summary>
    private static string? ItemName(MasterItemStat row) => string.IsNullOrWhiteSpace(row.Tag)
        ? DataName(row.Id)
        : new ElementId { Type = EventBuff, Id = row.Id, Grade = row.Grade.ToExtended() }.GetName();

    private void AddSurpriseBuffs(UserData.IReadOnlyGameData game)
    {
        for (var i = 0; i < game.SurpriseBoxes.Count; i++)
        {
            var box = game.SurpriseBoxes[i];
            if (!box.IsActive || box.BoxType != MasterSurpriseBoxType.Buff) continue;
            var type = (MasterUpgradeType)box.type;
            if (type is MasterUpgradeType.Gold or MasterUpgradeType.Power or MasterUpgradeType.AllWeaponDmg) AddBonus(type, Multiply, 2.0, SurpriseBuff, 0);
            else if (type == MasterUpgradeType.AutoTap) AddBonus(type, Add, LargeNumber.One, SurpriseBuff, 0);
        }
    }

    /// <summary>The buffs from the boxes of live events. They count everywhere.</summary>
    private void AddBuffBoxes()
    {
        var events = MainManager.Instance.LiveMainEvents;
        for (var i = 0; i < events.Count; i++)
        {
            if (events[i].Id is not { } eventId || !UserData.Data.Event.MainEvents.TryGetValue(eventId, out var mainEvent) || mainEvent.BuffBox is not { } box) continue;
            foreach (var (id, buff) in All(box.BuffInfos))
            {
                if (buff.ExpiredTimestamp.IsOver || !M.Data.TryGetSpecialBuff(id, out var row)) continue;
                EndAt(buff.ExpiredTimestamp);
                AddBonus(row.Type, row.ValueType, row.GetValue(buff.Level), EventBuff, id, $"{new ElementId { Type = SpecialBuff, Id = id, Tag = row.Tag }.GetName()}");
            }
        }
    }

    /// <summary>Some missions of the dive take a part away every five seconds.</summary>
    private void AddDiveTimeLimit()
    {
        if (GameMode != MasterGameModeType.Challenge_Dive || GameManager.Instance.Game is not ChallengeDiveGame dive) return;
        var usedSeconds = M.Data.ChallengeDiveSetting.LimitTime - (int)Math.Ceiling(dive.RemainedPlayTime);
        AddDecay(MasterGameConstraintType.GoldDown, MasterUpgradeType.Gold);
        AddDecay(MasterGameConstraintType.PowerDown, MasterUpgradeType.Power);
        AddDecay(MasterGameConstraintType.DmgDown, MasterUpgradeType.AllWeaponDmg);

        void AddDecay(MasterGameConstraintType constraint, MasterUpgradeType type)
        {
            if (!dive.Constraints.TryGetValue(constraint, out var percent)) return;
            AddBonus(type, Multiply, Math.Pow(0.01 * (100 - percent), usedSeconds / 5), SpecialMission, 0);
        }
    }
}
