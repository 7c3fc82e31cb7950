using Engine;

namespace HollowLantern;

/// <summary>Takes back what has left the field.</summary>
internal interface IElementPool
{
    void TakeBack(GameElement element);
    void Clear();
}

/// <summary>
/// Copies of one template. Thousands can be out at once, so a free one is kept at hand instead of being looked for.
/// </summary>
internal sealed class ElementPool<T> : IElementPool where T : GameElement, IPoolable
{
    private readonly Game _game;
    private readonly Stack<T> _free = new();
    private readonly List<T> _all = [];

    public ElementPool(Game game, T template, int size)
    {
        (_game, Template) = (game, template);
        for (var i = 0; i < size; i++) _free.Push(Make());
    }

    public T Template { get; }

    /// <summary>Boards since one of them was last needed.</summary>
    public int IdleBoards { get; set; }

    public bool IsInUse => _all.Exists(static copy => copy.Exists() && copy.IsUsing);

    public T Next
    {
        get
        {
            IdleBoards = 0;
            // One that was handed out and never started is free as well; one that is busy nevertheless comes back by itself.
            while (_free.TryPop(out var free))
                if (free.Exists() && !free.IsUsing) return free;
            return Make();
        }
    }

    public void TakeBack(GameElement element) => _free.Push((T)element);

    public void Clear()
    {
        foreach (var copy in _all)
            if (copy.Exists()) copy.Scene.Destroy(copy.Object);
        _all.Clear();
        _free.Clear();
    }

    private T Make()
    {
        var copy = _game.Scene.Instantiate(Template);
        copy.Pool = this;
        copy.Init(_game);
        _all.Add(copy);
        return copy;
    }
}
