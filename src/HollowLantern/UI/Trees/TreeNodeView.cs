using Engine;

namespace HollowLantern;

/// <summary>A branch of a tree, or what leads to one.</summary>
public class TreeNodeView : UIComponent
{
    public enum Light
    {
        Dark = 0,

        /// <summary>Its neighbour burns.</summary>
        Waiting = 1,
        Lit = 2,
    }

    [Field] private Image? _lantern;
    [Field] private Sprite? _dark, _waiting, _lit;
    [Field] private Image? _icon;
    [Field] private Color _iconInDark = Color.White;

    private Light _light = (Light)(-1);

    public event Action<TreeNodeView>? OnClick;

    /// <summary>0 for a link.</summary>
    public int Id { get; private set; }

    /// <summary>For templates.</summary>
    public void OnClickView() => OnClick.SafeInvoke(this);

    public void Build(TreeNode node)
    {
        Id = node.Id;
        if (!_icon.Exists() || node.Bonus == MasterUpgradeType.None) return;
        ResourceManager.Instance.LoadIcon(IconSizeType.Small, new() { Type = MasterElementType.Bonus, Id = (int)node.Bonus }, sprite =>
        {
            if (_icon.Exists()) _icon.Sprite = sprite;
        });
    }

    public void Set(Light light)
    {
        if (light == _light) return;
        _light = light;
        if (_lantern.Exists()) _lantern.Sprite = light switch { Light.Lit => _lit, Light.Waiting => _waiting ?? _dark, _ => _dark };
        if (_icon.Exists()) _icon.Color = light == Light.Dark ? _iconInDark : Color.White;
    }
}
