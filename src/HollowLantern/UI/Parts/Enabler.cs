using Engine;

namespace HollowLantern;

/// <summary>Switches on what is kept off in the template, where it would be in the way: its own mask, if nothing else is named.</summary>
public class Enabler : Component, IPostProcessAsset
{
    [Field] private Component? _target;

    public void GetMask() => _target = Get<Mask>().OrNull() ?? _target;
    public void GetRectMask() => _target = Get<RectClip>().OrNull() ?? _target;

    void IPostProcessAsset.PostProcess()
    {
        if (_target.Exists()) return;
        GetMask();
        GetRectMask();
    }

    protected override void OnCreate()
    {
        if (_target.Exists()) _target.Enabled = true;
    }
}
