using Engine;

namespace HollowLantern;

// The way to the beast: what it takes, how strong its bricks will be, and the question before it begins.
public sealed partial class DivineBeastInfoPanel
{
    /// <summary>The brick that all boards of beasts are made of.</summary>
    private const int BeastBrick = 2200;

    public void OnClickCatch()
    {
        var result = UserData.Data.CanCatchDivineBeast(Data.Id);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        if (!UserData.Data.MainGame.WeaponSlots.Any(static slot => slot.Id >= 1))
        {
            UIManager.Instance.ShowToast(Localization.Get("divine_beast_catch_alert"));
            return;
        }
        var id = Data.Id;
        if (UserData.Data.GetStateValue(UserState.Help_DivineBeast) != 0) AskToLaunch(id);
        else UIManager.Instance.OpenUI<UIHelp>("UI/Help", "UIHelp_divine_beast", help =>
        {
            if (help is not null) help.OnClosing += () => AskToLaunch(id);
        });
    }

    public void OnClickEx() => UIManager.Instance.OpenUI<UIDivineBeastEx>(ui =>
    {
        if (ui is null) return;
        ui.Set(Data.Id);
        ui.OnEx += () => _onEx.Invoke();
    });

    public void OnClickHpDetailButton() => OpenDetail(static (ui, mode, id) => ui.SetDivineBeastHp(mode, id));
    public void OnClickBattleHpDetailButton() => OpenDetail(static (ui, mode, id) => ui.SetDivineBeastBattleHp(mode, id));
    public void OnClickBattleAtkDetailButton() => OpenDetail(static (ui, mode, id) => ui.SetDivineBeastBattleAtk(mode, id));

    private static void AskToLaunch(int id) => UICommon.OpenButton2TextKey("divine_beast_title", "divine_beast_confirm", _ =>
    {
        var setting = GameSetting.Default with { GameMode = MasterGameModeType.DivineBeast, NewGame = true };
        setting.DivineBeastGame.Id = id;
        GameManager.Instance.Launch(setting, static code =>
        {
            if (code != ResultCode.Success) UIManager.Instance.ShowToast(code);
            return code;
        });
    });

    private void OpenDetail(Action<UIDetail, MasterGameModeType, int> fill)
    {
        if (!M.Data.TryGetDivineBeast(Data.Id, out var row) || GameManager.Instance.GameData is null) return;
        var (mode, id) = (GameManager.Instance.GameMode, row.Id);
        UIManager.Instance.OpenUI<UIDetail>(ui => { if (ui is not null) fill(ui, mode, id); });
    }

    private void RefreshCatch(MasterDivineBeast row)
    {
        E.SetTextKey(_textCatch, "catch_level", Data.Level + 1);
        RefreshCanCatch();
        var (status, hp) = (_upgradeStatus!, LargeNumber.Zero);
        if (M.TryGetBlockByField(row.Field, out var block)) hp = C.ParseLargeNumberWithCache(block.Hp) * status.GetBlockHpBonus(block.Id);
        if (M.Data.TryGetBlock(BeastBrick, out var brick)) hp *= C.ParseLargeNumberWithCache(brick.Hp);
        hp = hp * C.ParseLargeNumberWithCache(row.HpMultiplier) * status.Get(MasterUpgradeType.BlockHpDown, 1.0)
            * status.Get(MasterUpgradeType.DivineBeastHpDown, 1.0) * status.GetDivineBeastHpBonus(row.Id);
        if (M.Data.TryGetDivineBeastLevel(Data.Level + 1, out var next))
        {
            if (_costTracePiece.Exists()) _costTracePiece.Set(new ElementId { Type = MasterElementType.TracePiece, Id = row.Id }, (long)next.TracePiece);
            ShowRunes(row, next);
            ShowSpellBooks(row, next);
            hp *= C.ParseLargeNumberWithCache(next.Hp).Pow(row.HpLevelPow);
        }
        var size = M.Data.TryGetField(row.Field, out var field) ? field.BoardSize : 2;
        var bricks = AtLeastOne(hp * (size * (size / 2)));
        E.SetText(_textBrickHp, bricks.Display());
        E.SetText(_textHp, AtLeastOne(bricks * M.Data.DivineBeastSetting.HpRatio).Display());
    }

    private static LargeNumber AtLeastOne(LargeNumber value) => value < 1.0 ? 1.0 : value;

    private void RefreshCanCatch() => E.SetToggle(_toggleCatch, UserData.Data.CanCatchDivineBeast(Data.Id) == ResultCode.Success);

    private void ShowRunes(MasterDivineBeast row, MasterDivineBeastLevel next)
    {
        if (_costRune.Exists()) _costRune.Set(new ElementId { Type = MasterElementType.Rune }, row.RunePrice(next));
    }

    private void ShowSpellBooks(MasterDivineBeast row, MasterDivineBeastLevel next)
    {
        if (_costSpellBook.Exists()) _costSpellBook.Set(new ElementId { GameMode = MasterGameModeType.Main, Type = MasterElementType.SpellBook }, row.SpellBookPrice(next));
    }

    private void OnDivineBeastChanged(int id)
    {
        if (id == Data.Id) Set(UserData.Data.GetDivineBeastData(id));
    }

    private void OnRuneChanged()
    {
        if (!M.Data.TryGetDivineBeast(Data.Id, out var row)) return;
        if (M.Data.TryGetDivineBeastLevel(Data.Level + 1, out var next)) ShowRunes(row, next);
        RefreshCanCatch();
    }

    private void OnSpellBookChanged(UserData.IReadOnlyGameData gameData)
    {
        if (!M.Data.TryGetDivineBeast(Data.Id, out var row)) return;
        if (M.Data.TryGetDivineBeastLevel(Data.Level + 1, out var next)) ShowSpellBooks(row, next);
        RefreshCanCatch();
    }
}
