using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>All recipes of the forge, to look at or to choose one. Whoever opens it says which, and listens anew.</summary>
[UIResourcePath("UI/Forge", "UIForgeRecipe"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIForgeRecipe : UIPopup
{
    [Field] private ForgeRecipePanel? _panel;

    public event Action<ForgeRecipeView>? OnSelect;

    public void SetSelectable(bool isSelectable) => _panel.OrNull()?.SetSelectable(isSelectable);
    public void OnSelectView(ForgeRecipeView view) => OnSelect.SafeInvoke(view);

    protected override void OnOpen()
    {
        base.OnOpen();
        if (!_panel.Exists()) return;
        _panel.OnSelect -= OnSelectView;
        _panel.OnSelect += OnSelectView;
    }

    protected override void OnClose()
    {
        base.OnClose();
        OnSelect = null;
    }
}
