using Engine;

namespace HollowLantern;

// The beast on the sign above the stage, and how many of its pieces the player has.
public sealed partial class MainWindow
{
    [Field] private IconLoader?[] _iconDivineBeast = [];
    [Field] private ToggleComponent? _toggleDivineBeast;
    [Field] private ValueLabel? _labelTracePiece;
    [Field] private Gauge? _gaugeTracePiece;

    private void RefreshDivineBeast(int id)
    {
        var piece = new ElementId { Type = MasterElementType.TracePiece, Id = id };
        if (GameData is null || !M.Data.TryGetDivineBeast(id, out var row))
        {
            ShowBeast(default, isOwned: false);
            ShowPieces(piece, 0, 0);
            return;
        }
        var beast = UserData.Data.GetDivineBeastData(id);
        ShowBeast(new() { Type = MasterElementType.DivineBeast, Id = row.Id }, beast.IsHave);
        ShowPieces(piece, beast.TracePiece, M.Data.TryGetDivineBeastLevel(beast.Level + 1, out var next) ? next.TracePiece : 0);
    }

    private void ShowBeast(ElementId icon, bool isOwned)
    {
        foreach (var loader in _iconDivineBeast)
            if (loader.Exists()) loader.Load(icon);
        E.SetToggle(_toggleDivineBeast, isOwned);
    }

    /// <param name="need">For the next level; 0 when there is none.</param>
    private void ShowPieces(ElementId piece, long have, long need)
    {
        if (_labelTracePiece.Exists()) _labelTracePiece.Set(piece, need);
        E.SetActive(_gaugeTracePiece.OrNull()?.Object, need > 0);
        if (need > 0) E.SetGauge(_gaugeTracePiece, have, 0f, need);
        else E.SetGauge(_gaugeTracePiece, 0f);
    }

    private void OnDivineBeastChanged(int id) => RefreshDivineBeast(id);
}
