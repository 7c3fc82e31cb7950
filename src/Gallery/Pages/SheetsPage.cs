using Engine;

namespace Gallery.Pages;

/// <summary>Nested canvases that change places, clips inside clips, and a canvas group with its switches.</summary>
public sealed class SheetsPage : Component
{
    [Field] private CanvasGroup _group = null!;
    [Field] private Text _bell = null!;

    private int _top;

    /// <summary>How often a key was heard.</summary>
    public int Rings { get; private set; }

    public static void Build(SceneObject root) => root.Open("Gallery/Sheets");

    public void Raise(Canvas sheet) => sheet.Order = ++_top;

    public void Ring() => _bell.Content = $"Rang {++Rings} times";

    public void Show(float alpha) => _group.Alpha = alpha;
    public void SetReacting(bool isOn) => _group.IsInteractable = isOn;
    public void SetCatching(bool isOn) => _group.BlocksRaycasts = isOn;
}
