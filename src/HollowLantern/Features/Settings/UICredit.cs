using Engine;

namespace HollowLantern;

/// <summary>What the game is made with, rolling by. A held key or finger makes it faster.</summary>
[UIResourcePath("UI/Common", "UICredit"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UICredit : UIPopup
{
    [Field] private ScrollView? _scroll;

    /// <summary>In whole lengths a second.</summary>
    [Field] private float _autoSpeed = 1f, _touchSpeed = 2f;

    private float _position = 1f;
    private bool _isRolling;

    protected override void OnBeginShow()
    {
        base.OnBeginShow();
        (_position, _isRolling) = (1f, true);
        if (_scroll.Exists()) _scroll.VerticalPosition = _position;
    }

    protected override void OnUpdate()
    {
        if (!_isRolling || !_scroll.Exists()) return;
        var speed = _autoSpeed + (App.Pointer.IsHeld || App.Keys.IsAnyHeld ? _touchSpeed : 0f);
        _position -= speed * App.Clock.UnscaledDelta;
        _scroll.VerticalPosition = Math.Max(0f, _position);
        if (_position > 0f) return;
        _isRolling = false;
        Close();
    }
}
