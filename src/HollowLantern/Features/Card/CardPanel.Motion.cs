using Engine;

namespace HollowLantern;

// The list keeps the chosen card above its panel, and the cards that can grow ask for a look, one after the other.
public sealed partial class CardPanel
{
    private const float GlideSeconds = 0.22f, HopSeconds = 1.4f, Room = 14f;

    /// <summary>How much of the list the panel of the chosen card covers.</summary>
    [Field] private float _covered;

    private (float From, float To, float Time)? _glide;
    private float _untilHop = HopSeconds;
    private int _lastHop;

    private void MakeRoom()
    {
        _glide = null;
        _scrollPanel.Padding = _scrollPanel.Padding with { Bottom = _selectedId != 0 ? (int)(_covered + Room) : (int)Room };
        _scrollPanel.MarkDirty();
        var index = _selectedId == 0 ? -1 : _dataList.FindIndex(data => data is CardView.ViewData card && card.Info.Id == _selectedId);
        if (index < 0 || !_scrollPanel.Content.Exists()) return;
        _scrollPanel.ForceUpdate(); // The room below counts from now on.
        var (from, to) = (_scrollPanel.Content.AnchoredPosition.Y, _scrollPanel.GetPositionTo(index, _covered + Room, Room));
        if (MathF.Abs(to - from) > 1f) _glide = (from, to, 0f);
    }

    private void Glide()
    {
        if (_glide is not { } glide) return;
        if (App.Pointer.IsHeld && glide.Time > 0.05f)
        {
            _glide = null; // The player moves the list himself.
            return;
        }
        glide.Time = Math.Min(glide.Time + App.Clock.UnscaledDelta / GlideSeconds, 1f);
        _scrollPanel.MoveToLerp(glide.From, glide.To, 1f - (1f - glide.Time) * (1f - glide.Time));
        _glide = glide.Time < 1f ? glide : null;
    }

    private void HopNext()
    {
        if ((_untilHop -= App.Clock.UnscaledDelta) > 0f) return;
        _untilHop = HopSeconds;
        CardView? first = null, next = null;
        foreach (var (index, view) in _scrollPanel.Components)
        {
            if (view is not CardViewRow row || index != row.Index) continue;
            foreach (var card in row.Views)
            {
                if (card.State != CardView.StateType.LevelUpAble || card.Data.Info.Id == _selectedId) continue;
                var id = card.Data.Info.Id;
                if (first is null || id < first.Data.Info.Id) first = card;
                if (id > _lastHop && (next is null || id < next.Data.Info.Id)) next = card;
            }
        }
        if ((next ?? first) is not { } chosen) return;
        _lastHop = chosen.Data.Info.Id;
        chosen.Hop();
    }
}
