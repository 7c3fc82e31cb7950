namespace Engine;

/// <summary>Draws caret, selection and the underline of a composed syllable over an input field's text.</summary>
internal sealed class CaretMark : Graphic
{
    private const float BlinkSeconds = 0.53f, Width = 3f;

    private Rect _caret, _selection, _underline;
    private float _shownFor;

    /// <summary>Places all of it and lights the caret up.</summary>
    public void Set(Rect caret, Rect selection, Rect underline)
    {
        (_caret, _selection, _underline, _shownFor) = (caret, selection, underline, 0f);
        MarkMesh();
    }

    protected override void OnUpdate()
    {
        var wasLit = IsLit;
        _shownFor = (_shownFor + App.Clock.UnscaledDelta) % (2f * BlinkSeconds);
        if (wasLit != IsLit) MarkMesh();
    }

    private bool IsLit => _shownFor < BlinkSeconds;

    protected override void Build(MeshBuilder mesh)
    {
        if (_selection.Width > 0f) mesh.AddRect(null, _selection, default, Color.WithAlpha(0.3f));
        if (_underline.Width > 0f) mesh.AddRect(null, _underline with { Height = 2f }, default, Color);
        if (IsLit) mesh.AddRect(null, _caret with { X = _caret.X - Width * 0.5f, Width = Width }, default, Color);
    }
}
