using Engine;

namespace HollowLantern;

/// <summary>The things of a <see cref="Ladder"/> on a stage: who looks at it sees what he has and what waits for him.</summary>
public sealed class LadderStage : GameContentsUI
{
    [Field] private Ladder? _ladder;

    private readonly List<LadderPlace> _places = [];
    private UserData? _save;
    private bool _isChanged;

    protected override void OnCreate() => Object.GetAllBelow(_places, includeInactive: true);

    protected override void Refresh(Game? game)
    {
        if (_save is not null)
        {
            _save.OnSystemAssistStateChanged -= OnSystemAssistStateChanged;
            Game!.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        }
        _save = null;
        base.Refresh(game);
        if (GameData is null || _ladder is null) return;
        _save = UserData.Data;
        _save.OnSystemAssistStateChanged += OnSystemAssistStateChanged;
        Game!.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
        Show();
    }

    protected override void OnUpdate()
    {
        if (_isChanged && GameData is not null) Show();
    }

    private void OnSystemAssistStateChanged(MasterSystemAssistType type) => _isChanged = true;
    private void OnUpgradeStatusChanged(UpgradeStatus status, UpgradeStatus withoutTemporary) => _isChanged = true;

    private void Show()
    {
        _isChanged = false;
        var next = 0;
        foreach (var id in _ladder!.List(Game!))
        {
            if (next == _places.Count) return;
            _places[next++].Show(_ladder, Game!, id);
        }
        for (; next < _places.Count; next++) _places[next].Object.SetActive(false);
    }
}
