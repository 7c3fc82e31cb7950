namespace HollowLantern;

/// <summary>
/// A part of a machine that works by itself. It follows the save and the running game. The machine works up to thirty times a
/// second, so its events only mark what the next frame draws once.
/// </summary>
public abstract class MachineUI : GameContentsUI
{
    private bool _isInit, _isChanged;

    /// <summary>Once, before it is drawn.</summary>
    protected virtual void Init() { }

    /// <summary>Shows the machine as it is now.</summary>
    protected abstract void Draw(Game game, UserData.IReadOnlyGameData data);

    /// <summary>What runs by the clock, in each frame.</summary>
    protected virtual void DrawProgress(Game game, UserData.IReadOnlyGameData data) { }

    /// <summary>No game, nothing to show.</summary>
    protected virtual void Clear() { }

    protected override void Refresh(Game? game)
    {
        if (!_isInit)
        {
            _isInit = true;
            Init();
        }
        base.Refresh(game);
        if (GameData is null) Clear();
        else DrawAll();
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        game.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        if (isOn) game.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
    }

    protected override void OnUpdate()
    {
        if (GameData is null) return;
        if (_isChanged) DrawAll();
        else DrawProgress(Game!, GameData);
    }

    protected void MarkChanged(UserData.IReadOnlyGameData data) => _isChanged |= data == GameData;
    protected void MarkChanged() => _isChanged = true;

    /// <summary>Small amounts keep what they have behind the point.</summary>
    protected static string Write(LargeNumber value) => value < LargeNumber.One ? value.Display(5, false) : value.Display(true);

    private void DrawAll()
    {
        _isChanged = false;
        Draw(Game!, GameData!);
        DrawProgress(Game!, GameData!);
    }

    private void OnUpgradeStatusChanged(UpgradeStatus before, UpgradeStatus now) => MarkChanged();
}
