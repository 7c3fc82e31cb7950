using Engine;

namespace HollowLantern;

/// <summary>A page of a walk in the garden. It is made when it first comes into sight, and rests while it is out of it.</summary>
public sealed class GardenPage : SwipeComponent
{
    [Field(IsRequired = true)] private Template? _page;

    private SceneObject? _shown;

    protected override void OnRefresh()
    {
        var pager = GetAbove<SwipePanel>()!;
        var isSeen = pager.Spacing <= 0f ? Index == pager.StartIndex : MathF.Abs(pager.Position / pager.Spacing - Index) < 0.999f;
        if (isSeen && !_shown.Exists())
        {
            _shown = Scene.Instantiate(_page!, Object);
            Object.GetAbove<UIBase>()?.Reordering(_shown.Transform, true);
        }
        if (_shown.Exists() && _shown.IsActiveSelf != isSeen) _shown.SetActive(isSeen);
    }
}
