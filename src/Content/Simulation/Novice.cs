using HollowLantern;
using MasterData;

namespace Content.Simulation;

/// <summary>
/// A newcomer who knows nothing: he looks at one page after the other, buys what is bright, never saves up and opens no chests. The
/// lists open at his newest things, and there he begins. He goes to each new field at once, and takes a rank when its medal calls.
/// </summary>
public sealed class Novice
{
    private const int TapsOfSecond = 2, TurningPage = 2;

    /// <summary>Nobody looks at one page for longer while something else calls.</summary>
    private const int Patience = 15;

    private readonly IBattle _battle;
    private readonly Func<bool>[] _pages;
    private readonly Game _game;
    private int _page, _looked, _busy;

    public Novice(IBattle battle) => (_battle, _game, _pages) = (battle, battle.Game, [BuyWeapon, Study, GoOn]);

    private UserData.IReadOnlyGameData Data => _game.GameData;

    /// <summary>Seconds until each rank.</summary>
    public Dictionary<int, int> Ranks { get; } = [];

    /// <summary>The longest time in which nothing could be bought, and when it began.</summary>
    public (int Seconds, int From) LongestWait { get; private set; }

    /// <summary>Until he has the rank, or the time is over.</summary>
    public void Play(int rank, int seconds)
    {
        var bought = 0;
        for (var second = 1; second <= seconds && Data.Rank < rank; second++)
        {
            _battle.PlaySecond(isTouching: true);
            if (TakeRank()) Ranks[Data.Rank] = second;
            if (Buy()) bought = second;
            else if (second - bought > LongestWait.Seconds) LongestWait = (second - bought, bought);
        }
    }

    private bool TakeRank()
    {
        if (Data.IsRankUpAvailable(Data.Rank + 1, _game.UpgradeStatus) != ResultCode.Success || _battle.Hand.RankUp(Data.Rank + 1) != ResultCode.Success) return false;
        Life.Open(Data.Rank);
        ((MainGame)_game).OnRankUpFinished(true);
        _battle.Begin();
        return true;
    }

    /// <summary>What he does in a second on the page that he looks at.</summary>
    public bool Buy()
    {
        if (_busy-- > 0) return false;
        var isBought = false;
        for (var tap = 0; tap < TapsOfSecond && _pages[_page](); tap++) isBought = true;
        if (isBought && ++_looked < Patience) return true;
        (_page, _looked, _busy) = ((_page + 1) % _pages.Length, 0, TurningPage);
        return isBought;
    }

    private bool BuyWeapon()
    {
        foreach (var row in M.Data.WeaponList.Reverse())
        {
            if (row.IsDefault || row.UnlockIndex > Data.UnlockedWeaponIndex + 1) continue;
            var level = Data.GetWeaponData(row.Id).Level;
            if (level > 0 && _battle.Hand.EnhanceWeapon(row.Id, 1) == ResultCode.Success) return true;
            if (level > 0 || _battle.Hand.BuyWeapon(row.Id) != ResultCode.Success) continue;
            _battle.Hand.SetWeapon(FreeSlot(), row.Id);
            return true;
        }
        return false;
    }

    /// <summary>Without one the last place, where the weakest of his new weapons stands.</summary>
    private int FreeSlot()
    {
        for (var slot = 0; slot < Data.WeaponSlots.Count; slot++)
            if (Data.GetWeaponSlotData(slot).Id == 0) return slot;
        return Data.WeaponSlots.Count - 1;
    }

    private bool Study()
    {
        for (var tier = Data.Tier; tier >= 1; tier--)
            foreach (var row in M.TierResearches[tier])
                if (!row.IsTierBasic && _battle.Hand.Research(row.Id, 1) == ResultCode.Success) return true;
        return false;
    }

    private bool GoOn()
    {
        if (_battle.Hand.UnlockField(Data.UnlockedField + 1) != ResultCode.Success) return false;
        _battle.Hand.SelectField(Data.UnlockedField);
        return true;
    }
}
