namespace HollowLantern;

/// <summary>Walks over entities that are on the field; more may come meanwhile.</summary>
public readonly struct ValidEntities(IReadOnlyList<GameEntity> entities)
{
    public Enumerator GetEnumerator() => new(entities);

    public struct Enumerator(IReadOnlyList<GameEntity> entities)
    {
        private int _next;

        public GameEntity Current { get; private set; } = null!;

        public bool MoveNext()
        {
            while (_next < entities.Count)
            {
                Current = entities[_next++];
                if (Current.IsValid) return true;
            }
            return false;
        }
    }
}
