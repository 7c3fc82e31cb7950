using Engine;

namespace HollowLantern;

/// <summary>Recipes side by side.</summary>
public sealed class ForgeRecipeViewRow : ScrollComponent, IScrollMultiItem
{
    [Field] private ForgeRecipeView[] _views = [];

    public event Action<ForgeRecipeView>? OnSelect;

    /// <summary>The cards are given theirs one by one.</summary>
    public override void SetData(object? raw) { }

    public int GetItemCount() => _views.Length;
    public IReadOnlyList<ScrollComponent?> GetComponents(int itemCount) => _views;
    public void OnBeforeSetData(int itemCount) { }
    public void OnAfterSetData(int itemCount) { }

    protected override void OnCreate()
    {
        foreach (var view in _views) view.OnSelect += chosen => OnSelect.SafeInvoke(chosen);
    }
}
