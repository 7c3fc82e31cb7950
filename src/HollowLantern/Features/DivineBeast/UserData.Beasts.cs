using static HollowLantern.ResultCode;

namespace HollowLantern;

/// <summary>Divine beasts: trace pieces lead to a fight, a won fight raises the beast, and ex points open its ex stages.</summary>
public partial class UserData
{
    private const string ExPointGacha = "divine_beast_ex";

    /// <summary>From this stage on, ruin shards and stones pay.</summary>
    private const int LateEx = 3;

    /// <summary>Trace pieces are only ever spent by a fight.</summary>
    public ResultCode ModifyDivineBeastTracePiece(int id, long amount)
    {
        if (!M.Data.TryGetDivineBeast(id, out _)) return NotFoundDivineBeast;
        if (amount < 0) return InvalidArgument;
        var beast = GetDivineBeastData(id);
        _divineBeasts[id] = beast with { TracePiece = Sum(beast.TracePiece, amount) };
        OnDivineBeastChanged.SafeInvoke(id);
        RaiseValueChanged(MasterElementType.TracePiece, id);
        RaiseValueChanged(MasterElementType.DivineBeast, id);
        return Success;
    }

    /// <summary>A brick held a piece. No more are found than the beast's next level asks for.</summary>
    public bool FindTracePiece(int id)
    {
        var beast = GetDivineBeastData(id);
        return M.Data.TryGetDivineBeastLevel(beast.Level + 1, out var next) && beast.TracePiece < next.TracePiece && ModifyDivineBeastTracePiece(id, 1) == Success;
    }

    public ResultCode CanCatchDivineBeast(int id) => CheckCatch(id, out _, out _, out _);

    private ResultCode CheckCatch(int id, out int tracePieces, out long runes, out long spellBooks)
    {
        (tracePieces, runes, spellBooks) = (0, 0, 0);
        if (!M.Data.TryGetDivineBeast(id, out var row)) return NotFoundDivineBeast;
        var beast = GetDivineBeastData(id);
        if (beast.Level >= M.DivineBeastLevelMax) return ReachedLimitation;
        if (!M.Data.TryGetDivineBeastLevel(beast.Level + 1, out var next)) return DataError;
        (tracePieces, runes, spellBooks) = (next.TracePiece, row.RunePrice(next), row.SpellBookPrice(next));
        if (beast.TracePiece < tracePieces) return NotEnoughTracePiece;
        if (_rune < runes) return NotEnoughRune;
        return _mainGame.SpellBook < spellBooks ? NotEnoughSpellBook : Success;
    }

    /// <summary>Pays for a fight that was won.</summary>
    public ResultCode CatchDivineBeast(int id)
    {
        var result = CheckCatch(id, out var tracePieces, out var runes, out var spellBooks);
        if (result != Success) return result;
        ModifyRune(-runes);
        _mainGame.ModifySpellBook(-spellBooks);
        var beast = GetDivineBeastData(id);
        return Store(beast with { TracePiece = beast.TracePiece - tracePieces });
    }

    public ResultCode LevelUpDivineBeast(int id)
    {
        if (!M.Data.TryGetDivineBeast(id, out _)) return NotFoundDivineBeast;
        var beast = GetDivineBeastData(id);
        return beast.Level >= M.DivineBeastLevelMax ? ReachedLimitation : Store(beast with { Level = beast.Level + 1 });
    }

    public ResultCode ResetDivineBeast(int id)
    {
        if (!M.Data.TryGetDivineBeast(id, out _)) return NotFoundDivineBeast;
        _divineBeasts.Remove(id);
        return TellBeastChanged(id);
    }

    /// <summary>Pays for a draw of points towards the next ex stage. They may be more than it needs.</summary>
    public ResultCode AddExPointDivineBeast(int id, out int charge)
    {
        charge = 0;
        if (!M.Data.TryGetDivineBeast(id, out _)) return NotFoundDivineBeast;
        var (beast, setting) = (GetDivineBeastData(id), M.Data.DivineBeastSetting);
        if (beast.Ex >= setting.ExMax) return ReachedLimitation;
        if (beast.ExPoint >= setting.SafeGetExPoint(beast.Ex)) return FullExPoint;
        if (C.GetGachaElements(_mainGame, ExPointGacha) is not { Count: > 0 } elements) return DataError;
        var payment = beast.Ex >= LateEx ? ModifyRuinShard(-setting.ExPointChargeRuinShard) : ModifyBlessing(-setting.ExPointChargeBlessing);
        if (payment != Success) return payment;

        charge = DecWeightUtility.SelectElement(elements, Rand).Value.TotalCount.ToInt();
        MainManager.ReserveLocalSave();
        return Store(beast with { ExPoint = beast.ExPoint + charge });
    }

    public ResultCode CanExceedDivineBeast(int id)
    {
        var result = CheckExceed(id, out var beast, out _);
        if (result != Success) return result;
        var setting = M.Data.DivineBeastSetting;
        if (beast.Ex >= LateEx) return _ruinStone < setting.SafeGetExRuinStone(beast.Ex) ? NotEnoughRuinStone : Success;
        return _exStar < setting.SafeGetExStar(beast.Ex) ? NotEnoughExStar : Success;
    }

    private ResultCode CheckExceed(int id, out DivineBeastData beast, out int need)
    {
        (beast, need) = (GetDivineBeastData(id), 0);
        if (!M.Data.TryGetDivineBeast(id, out _)) return NotFoundDivineBeast;
        if (beast.Ex >= M.Data.DivineBeastSetting.ExMax) return ReachedLimitation;
        need = M.Data.DivineBeastSetting.SafeGetExPoint(beast.Ex);
        return beast.ExPoint < need ? NotEnoughExPoint : Success;
    }

    /// <summary>Passes an ex stage.</summary>
    public ResultCode ExceedDivineBeast(int id)
    {
        var result = CheckExceed(id, out var beast, out var need);
        if (result != Success) return result;
        var setting = M.Data.DivineBeastSetting;
        var payment = beast.Ex >= LateEx ? ModifyRuinStone(-setting.SafeGetExRuinStone(beast.Ex)) : ModifyExStar(-setting.SafeGetExStar(beast.Ex));
        if (payment != Success) return payment;
        Store(beast with { ExPoint = beast.ExPoint - need, Ex = beast.Ex + 1 });
        _mission.Progress(MasterMissionType.DivineBeastEx, 1);
        return Success;
    }

    /// <summary>What all beasts that are owned bring into a fight.</summary>
    public void GetDivineBeastTotalBattleStatus(UpgradeStatus? upgradeStatus, out LargeNumber totalHp, out LargeNumber totalAtk)
    {
        (totalHp, totalAtk) = (LargeNumber.Zero, LargeNumber.Zero);
        foreach (var beast in _divineBeasts.Values)
        {
            if (!beast.IsHave) continue;
            Expression.DivineBeastBattleHp(beast.Id, beast.Level, upgradeStatus, out var hp);
            Expression.DivineBeastBattleAtk(beast.Id, beast.Level, upgradeStatus, out var atk);
            totalHp += hp;
            totalAtk += atk;
        }
    }

    private ResultCode Store(DivineBeastData beast)
    {
        _divineBeasts[beast.Id] = beast;
        return TellBeastChanged(beast.Id);
    }

    private ResultCode TellBeastChanged(int id)
    {
        OnDivineBeastChanged.SafeInvoke(id);
        RaiseValueChanged(MasterElementType.DivineBeast, id);
        return Success;
    }
}
