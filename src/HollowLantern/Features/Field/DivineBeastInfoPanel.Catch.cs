using Engine;

namespace HollowLantern;

// The way to the beast: what it takes, how strong its bricks will be, and the question before it begins.
public sealed partial class DivineBeastInfoPanel
{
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
            if (help is not null) help.OnClosing += () =>
            {
                if (PlatformManager.Instance.IsGamePlaying) AskToLaunch(id); // Else it closes on the way to the title.
            };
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
        if (M.Data.TryGetDivineBeastLevel(Data.Level + 1, out var next))
        {
            if (_costTracePiece.Exists()) _costTracePiece.Set(new ElementId { Type = MasterElementType.TracePiece, Id = row.Id }, (long)next.TracePiece);
            ShowRunes(row, next);
            ShowSpellBooks(row, next);
        }
        var size = Expression.DivineBeastBoardSize(row);
        var bricks = Expression.DivineBeastBrickHp(row, Data.Level + 1, _upgradeStatus!) * (size * (size / 2));
        E.SetLocalizeFunction(_textBrickHp, () => bricks.Display());
        E.SetLocalizeFunction(_textHp, () => MathUtil.Max(bricks * M.Data.DivineBeastSetting.HpRatio, LargeNumber.One).Display());
    }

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
