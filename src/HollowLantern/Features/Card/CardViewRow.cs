using Engine;

namespace HollowLantern;

/// <summary>A row of a rack. The first and the last one of a grade have the rack's rounded edges.</summary>
public sealed class CardViewRow : ScrollComponent, IScrollMultiItem
{
    /// <summary>Reaches beyond the row where the rack goes on, so that its edge is cut off.</summary>
    private const float Beyond = 32f;

    /// <summary>The first card, of which the others are copies.</summary>
    [Field] private CardView _view = null!;
    [Field] private RectTransform? _ground;

    private readonly List<CardView> _views = [];

    /// <summary>Hears which card was tapped.</summary>
    public event Action<CardView>? OnSelect;

    /// <summary>Tells of the row that begins at an index whether it is the first and whether it is the last one of its rack.</summary>
    internal Func<int, (bool IsFirst, bool IsLast)>? FindEdges { get; set; }

    public IReadOnlyList<CardView> Views => _views;

    public int GetItemCount() => 0;

    /// <summary>The cards are given theirs one by one.</summary>
    public override void SetData(object? raw) { }

    public void OnBeforeSetData(int itemCount) { }

    public void OnAfterSetData(int itemCount)
    {
        if (!_ground.Exists() || FindEdges is null) return;
        var (isFirst, isLast) = FindEdges(Index);
        _ground.OffsetMin = new(0f, isLast ? 0f : -Beyond);
        _ground.OffsetMax = new(0f, isFirst ? 0f : Beyond);
    }

    public IReadOnlyList<ScrollComponent?> GetComponents(int itemCount)
    {
        if (_views.Count == 0) Add(_view);
        while (_views.Count < itemCount)
        {
            var card = Scene.Instantiate(_view, _view.Object.Parent);
            card.Object.SetName(_view.Object.Name, _views.Count);
            card.Set(default);
            Add(card);
        }
        for (var i = itemCount; i < _views.Count; i++)
            if (_views[i].Data.Info.IsValid) _views[i].Set(default);
        return _views;
    }

    private void Add(CardView card)
    {
        card.OnSelect += Select;
        _views.Add(card);
    }

    private void Select(CardView card) => OnSelect?.Invoke(card);
}
