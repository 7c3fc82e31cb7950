using HollowLantern;
using MasterData;
using QuenAsset;
using static HollowLantern.ResultCode;

namespace Content.Simulation;

/// <summary>The player's round through mine, shelf and forge, and what it brought: beside the battle, and day by day.</summary>
internal sealed class Workshop(MainGame game)
{
    private static readonly int[] _days = [1, 3, 10, 30, 60, 100, 150, 200, 250, 300, 350];

    private readonly List<string> _pages = [], _levels = [];
    private readonly Dictionary<int, int> _made = [];
    private LargeNumber _dug, _emptied, _fought;
    private double _share, _plain, _firstMade;
    private int _visits, _benches, _idle, _day, _items;

    private static UserData Account => UserData.Data;

    public IEnumerable<string> Describe() => [.. _pages, $"forge levels: {string.Join(", ", _levels)}; first thing made on day {_firstMade:0.0}"];

    /// <summary>What the battle paid.</summary>
    public void Fought(LargeNumber gold) => _fought += gold;

    public void Visit(double time)
    {
        _emptied += Empty();
        // Later the wheel and the oracle need the clocks.
        while (Account.IsUnlockedContents(ContentsType.Mine) && !Account.IsUnlockedContents(ContentsType.Dimension) && game.FastMiningByMagicClock() == Success) Empty();
        if (Account.IsUnlockedContents(ContentsType.Item)) UseItems();
        if (Account.IsUnlockedContents(ContentsType.Forge)) Forge(time / 86400);
    }

    /// <summary>At the end of each visit.</summary>
    public void Look(double time)
    {
        if (!Account.IsUnlockedContents(ContentsType.Mine) || _fought <= LargeNumber.Zero) return;
        _visits++;
        _share += (_dug / (_dug + _fought)).ToDouble();
        _plain += (_emptied / (_emptied + _fought)).ToDouble();
        _dug = _emptied = _fought = LargeNumber.Zero;
        if (M.Data.TryGetForge(Account.ForgeLevel, out var row) && Account.IsUnlockedContents(ContentsType.Forge))
        {
            _benches += row.SlotCount;
            _idle += row.SlotCount - (Account.ForgeSlots?.Count(slot => slot.IsMaking) ?? 0);
        }
        if (_day >= _days.Length || time < _days[_day] * 86400.0) return;
        var mostMade = _made.OrderByDescending(pair => pair.Value).Select(pair => $"{pair.Value} × {Localization.Get($"name_forge_{pair.Key}")}");
        _pages.Add($"day {_days[_day++],3}: the mine alone earns {_plain / (_visits - _plain):0%} of the battle; with clocks and items {_share / _visits:0%} of the gold; {_items} items used; "
            + $"{_idle} of {_benches} benches left empty; {Account.Rune} runes left; made: {string.Join(", ", mostMade)}");
        (_visits, _share, _plain) = (0, 0, 0);
    }

    private LargeNumber Empty() => game.GetMiningReward(out var rewards) == Success ? Dug(rewards) : LargeNumber.Zero;

    private LargeNumber Dug(RewardResultInfo? rewards)
    {
        var gold = LargeNumber.Zero;
        foreach (var info in rewards?.All ?? [])
            if (info.Type == MasterElementType.Gold) gold += info.TotalCount;
        _dug += gold;
        return gold;
    }

    private void UseItems()
    {
        foreach (var item in Account.Items.Values.Where(static item => item.Count > 0).ToArray())
        {
            if (Account.UseItem(new(item.Id, item.Grade), 1, false, out var rewards) != Success) continue;
            _items++;
            Dug(rewards);
        }
    }

    /// <summary>On each free bench the thing that he has made least often of all that he can pay for.</summary>
    private void Forge(double day)
    {
        for (var slot = 0; slot < M.ForgeSlotCountMax; slot++)
        {
            if (Account.GetForgeReward(slot, out _) == Success && _made.Count > 0 && _firstMade == 0) _firstMade = day;
            foreach (var recipe in M.Data.ForgeRecipeList.OrderBy(recipe => _made.GetValueOrDefault(recipe.Id)).ThenByDescending(static recipe => recipe.Id))
            {
                // They cost prism crystals, which he has better uses for until a merge asks for them.
                if (recipe.ItemType == MasterElementType.PrismStone && !Hoard.IsWaitingForStones(game.GameData)) continue;
                if (Account.Forge(slot, recipe.Id, game.UpgradeStatus) != Success) continue;
                _made[recipe.Id] = _made.GetValueOrDefault(recipe.Id) + 1;
                break;
            }
        }
        while (Account.LevelUpForge() == Success) _levels.Add($"{Account.ForgeLevel} on day {day:0.0}");
    }
}
