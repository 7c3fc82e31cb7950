using Engine;

namespace HollowLantern;

/// <summary>Frames or portraits side by side.</summary>
public sealed class ProfileIconViewRow : ScrollComponent, IScrollMultiItem
{
    [Field] private ProfileIconView[] _views = [];

    /// <summary>Hears which one was tapped.</summary>
    public event Action<ProfileIconView>? OnSelect;

    public int GetItemCount() => _views.Length;

    /// <summary>The views are given theirs one by one.</summary>
    public override void SetData(object? raw) { }
    public void OnBeforeSetData(int itemCount) { }
    public void OnAfterSetData(int itemCount) { }
    public IReadOnlyList<ScrollComponent?> GetComponents(int itemCount) => _views;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var view in _views) view.OnSelect += selected => OnSelect.SafeInvoke(selected);
    }
}
