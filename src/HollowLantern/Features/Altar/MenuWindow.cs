using Engine;

namespace HollowLantern;

/// <summary>A tab whose menus open over it. They are made when they are first opened, and kept.</summary>
public abstract class MenuWindow : LobbyWindow
{
    [Field(IsRequired = true)] private RectTransform _contentPivot = null!;

    private readonly Dictionary<Template, UIPanel> _menus = [];

    public override bool GoBack()
    {
        foreach (var menu in _menus.Values)
        {
            if (menu.State is not (StateType.Showing or StateType.Shown)) continue;
            if (menu is not AltarMenuPanel steps || !steps.GoBack()) menu.Hide();
            return true;
        }
        return false;
    }

    protected void Open(Template? template)
    {
        if (template is null) return;
        if (!_menus.TryGetValue(template, out var menu))
        {
            _menus[template] = menu = Scene.Instantiate(template, _contentPivot.Object).Get<UIPanel>()!;
            GetAbove<UIBase>()?.Reordering(menu.Transform, true);
        }
        menu.Show();
    }
}
