using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>Gives up the run and some ranks for soul.</summary>
[UIResourcePath("UI/Prestige", "UIPrestige"), UIManage(UIInstanceType.Single, Caching)]
public sealed partial class UIPrestige : UIPopup
{
    [Field] private IconLoader? _iconRank, _iconAfterRank;
    [Field] private LocalizationText? _textPower, _textAfterRank, _textAfterRankName, _textSoul;

    /// <summary>The mode and the save that it was opened for.</summary>
    private Game? _game;
    private UserData? _boundData;
    private bool _isChanged;

    public void Refresh()
    {
        if (GameManager.Instance.Game is not { } game)
        {
            E.SetText(_textPower, "");
            E.SetText(_textSoul, "");
            return;
        }
        var (data, status) = (game.GameData, game.UpgradeStatus);
        Expression.PrestigeSoul(data.Power, status, out var soul);
        E.SetText(_textPower, data.Power.Display());
        E.SetText(_textSoul, soul.Display());

        KeptRank.Show(game, _iconAfterRank, _textAfterRank, _textAfterRankName);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        (_game, _boundData) = (GameManager.Instance.Game, UserData.Data);
        UIManager.Instance.OnTimeSeconds += Refresh;
        _boundData.OnPowerChanged += OnPowerChanged;
        _game?.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
        GameManager.Instance.OnChangeGame += OnChangeGame;
        if (_game is not null) KeptRank.ShowIcon(_iconRank, _game.GameData.Rank);
        Refresh();
    }

    protected override void OnClose()
    {
        UIManager.Instance.OnTimeSeconds -= Refresh;
        _boundData?.OnPowerChanged -= OnPowerChanged;
        _game?.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        GameManager.Instance.OnChangeGame -= OnChangeGame;
        base.OnClose();
    }

    protected override void OnEndShow()
    {
        base.OnEndShow();
        if (GameManager.Instance.Game is null) Close();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!_isChanged) return;
        _isChanged = false;
        Refresh();
    }

    private void OnPowerChanged(UserData.IReadOnlyGameData data) => _isChanged = true;
    private void OnUpgradeStatusChanged(UpgradeStatus prev, UpgradeStatus current) => _isChanged = true;

    private void OnChangeGame(Game? game)
    {
        if (game != _game) Close();
    }
}
