using Engine;

namespace HollowLantern;

/// <summary>The list of a <see cref="Ladder"/>: <c>&lt;LadderList&gt;&lt;ladder&gt;&lt;SoulUpgrade/&gt;&lt;/ladder&gt;&lt;/LadderList&gt;</c>.</summary>
public sealed class LadderPanel : AssistedUpgradeListPanel
{
    /// <summary>So many rows are seen in any list without scrolling.</summary>
    private const int SeenAtOnce = 3;

    [Field] private Ladder _ladder = null!;
    [Field] private LadderView _row = null!;
    [Field] private LadderView? _header;
    [Field] private LocalizationText? _textTotal;

    private readonly List<int> _ids = [];
    private bool _isChanged, _isPlaced;

    protected override MasterSystemAssistType AssistType => _ladder.Assist;
    protected override int NextIndex => _ladder.NextIndex(Game!, _ids);

    public override ScrollComponent? GetTemplate(int index) => _header.Exists() && index >= 0 && index < _ids.Count && _ladder.IsHeader(_ids[index]) ? _header : _row;

    protected override void Fill(Game game, List<object> items)
    {
        _ids.Clear();
        _ids.AddRange(_ladder.List(game));
        foreach (var id in _ids) items.Add(new LadderView.ViewData(_ladder, id, 0));
        ShowTotal();
    }

    private void ShowTotal() => E.SetText(_textTotal, _ladder.TotalOf(Game!));

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnValueChanged -= OnValueChanged;
        save.OnSystemAssistStateChanged -= OnSystemAssistStateChanged;
        game.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        if (!isOn) return;
        save.OnValueChanged += OnValueChanged;
        save.OnSystemAssistStateChanged += OnSystemAssistStateChanged;
        game.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
    }

    protected override bool IsAssistAvailable(Game game, double ratio) => _ladder.IsAssistAvailable(game, ratio);

    protected override ResultCode Assist(Game game, double ratio, out int count)
    {
        var result = _ladder.UseAssist(game, ratio, out count);
        if (count > 0 && _ladder.IsFollowed) Main.NextFrame(this, OnClickQuickDown);
        return result;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!_isPlaced && GameData is not null)
        {
            _isPlaced = true;
            GoToFirstSight();
        }
        if (!_isChanged || GameData is null) return;
        _isChanged = false;
        if (_ladder.IsChanging) RefreshList();
        else
        {
            ScrollPanel.Refresh();
            ShowTotal();
        }
        RefreshAssistState();
    }

    /// <summary>A ladder from the bottom up is first seen there, others where there is something left to buy: not at a wall of finished rows.</summary>
    private void GoToFirstSight()
    {
        if (ScrollPanel.IsReversed)
        {
            OnClickQuickUp();
            return;
        }
        var open = _ids.FindIndex(id => !_ladder.IsFinished(Game!, id));
        if (open > SeenAtOnce && !_ladder.IsLocked(Game!, _ids[open])) MoveTo(Math.Min(open + 1, _ids.Count - 1)); // It comes up from below, and some finished ones stay in sight.
    }

    /// <summary>Every purchase has the bonuses reckoned anew, and so has whatever else changes what a row says.</summary>
    protected override void OnUpgradeStatusChanged(UpgradeStatus status, UpgradeStatus withoutTemporary) => _isChanged = true;

    private void OnSystemAssistStateChanged(MasterSystemAssistType type) => _isChanged = true;

    private void OnValueChanged(ElementId element)
    {
        if (element.Type == _ladder.Money) OnMoneyChanged();
    }
}
