namespace HollowLantern;

/// <summary>Whoever leaves the page has seen what was new there, and needn't use its switches to put the marks out.</summary>
public sealed class SeenAssists : UIComponent
{
    private UserData? _save;

    protected override void OnEnable() => _save = UserData.Data;

    protected override void OnDisable()
    {
        if (_save is null || _save != UserData.Data) return;
        foreach (var row in M.Data.SystemAssistList)
            if (row.UnlockRank <= _save.MainGame.AchievedRank && _save.GetNumberStateValue(row.Id) == 0) _save.SetNumberState(row.Id, 1);
    }
}
