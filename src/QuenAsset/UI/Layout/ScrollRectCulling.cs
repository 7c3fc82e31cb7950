using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Hides a part of a scrolled page while it is out of the window.</summary>
public sealed class ScrollRectCulling : UIComponent
{
    private ScrollView? _scrollRect;
    private CanvasGroup? _canvasGroup;

    public void Refresh()
    {
        if (!_scrollRect.Exists()) return;
        var isVisible = _scrollRect.View.Contains(rectTransform);
        if (_canvasGroup.Exists()) _canvasGroup.Alpha = isVisible ? 1f : 0f;
        else Object.SetActive(isVisible);
    }

    protected override void OnCreate()
    {
        (_scrollRect, _canvasGroup) = (GetAbove<ScrollView>(), Get<CanvasGroup>());
        if (_scrollRect is not null) _scrollRect.Moved += OnMoved; // Also while it is hidden, to come back.
    }

    protected override void OnDestroy()
    {
        if (_scrollRect is not null) _scrollRect.Moved -= OnMoved;
    }

    private void OnMoved(Vector2 position) => Refresh();
}
