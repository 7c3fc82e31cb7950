using Engine;

namespace HollowLantern;

/// <summary>
/// Sprites out of atlases and containers, and the pictures of elements. What an atlas lacks, and an atlas that is missing,
/// stay missing for the run.
/// </summary>
public sealed partial class ResourceManager
{
    private readonly Dictionary<string, SpriteAtlas?> _atlasCache = [];

    /// <summary>By name alone: the atlas that gave a name first answers for it from then on.</summary>
    private readonly Dictionary<string, Sprite?> _spriteCache = [];

    private readonly Dictionary<string, SpriteContainer?> _containerCache = [];

    /// <summary>Icons that lie alone, by path.</summary>
    private readonly Dictionary<string, Sprite> _singleCache = [];

    /// <summary>Lists ask for the same pictures over and over, and putting the names together leaves garbage.</summary>
    private readonly Dictionary<(ElementLayer, IconSizeType, ElementId), SpritePlace> _places = [];

    /// <summary>More than a game has elements, but levels and names from outside could fill any memory.</summary>
    private const int MaxPlaces = 10_000;

    protected override void OnCreate()
    {
        base.OnCreate();
        M.OnLoad += _places.Clear;
    }

    protected override void OnDestroy() => M.OnLoad -= _places.Clear;

    public void LoadSpriteFromAtlas(string atlasPath, string name, Action<Sprite?>? onLoad)
    {
        if (_spriteCache.TryGetValue(name, out var sprite)) onLoad?.Invoke(sprite);
        else if (_atlasCache.TryGetValue(atlasPath, out var atlas)) onLoad?.Invoke(Take(atlas, name));
        else LoadAtlas(atlasPath, name, onLoad);
    }

    public void LoadSpriteFromContainer(string containerPath, string name, Action<Sprite?>? onLoad)
    {
        if (_containerCache.TryGetValue(containerPath, out var container)) onLoad?.Invoke(Take(container, name));
        else LoadContainer(containerPath, name, onLoad);
    }

    public void LoadIconFromAtlas(IconSizeType size, string? atlasName, string? name, Action<Sprite?>? onLoad)
    {
        if (string.IsNullOrEmpty(atlasName) || string.IsNullOrEmpty(name)) onLoad?.Invoke(null);
        else LoadSpriteFromAtlas("Icon/" + atlasName, "ui_" + name + size.Suffix, onLoad);
    }

    public void LoadIconFromContainer(IconSizeType size, string? containerName, string? name, Action<Sprite?>? onLoad)
    {
        if (string.IsNullOrEmpty(containerName) || string.IsNullOrEmpty(name)) onLoad?.Invoke(null);
        else LoadSpriteFromContainer("Icon/" + containerName, "ui_" + name + size.Suffix, onLoad);
    }

    /// <summary>A picture that lies in a folder of its kind instead of an atlas.</summary>
    public void LoadIcon(IconSizeType size, string? category, string? name, Action<Sprite?>? onLoad)
    {
        if (string.IsNullOrEmpty(category) || string.IsNullOrEmpty(name)) onLoad?.Invoke(null);
        else LoadAsync("Icon/" + category + "/ui_" + name + size.Suffix, onLoad);
    }

    public void LoadIcon(ElementId elementId, Action<Sprite?>? onLoad) => Load(ElementLayer.Icon, IconSizeType.Normal, elementId, onLoad);
    public void LoadIcon(IconSizeType size, ElementId elementId, Action<Sprite?>? onLoad) => Load(ElementLayer.Icon, size, elementId, onLoad);
    public void LoadIconBackground(ElementId elementId, Action<Sprite?>? onLoad) => Load(ElementLayer.Background, IconSizeType.Normal, elementId, onLoad);
    public void LoadIconBackground(IconSizeType size, ElementId elementId, Action<Sprite?>? onLoad) => Load(ElementLayer.Background, size, elementId, onLoad);
    public void LoadIconFrame(ElementId elementId, Action<Sprite?>? onLoad) => Load(ElementLayer.Frame, IconSizeType.Normal, elementId, onLoad);
    public void LoadIconFrame(IconSizeType size, ElementId elementId, Action<Sprite?>? onLoad) => Load(ElementLayer.Frame, size, elementId, onLoad);

    private void Load(ElementLayer layer, IconSizeType size, ElementId element, Action<Sprite?>? onLoad)
    {
        // Only a weapon's level shows, by its background.
        if (element.Type != MasterElementType.Weapon) element.Level = 0;
        element.SubId = element.Enhance = element.Index = 0;
        if (!_places.TryGetValue((layer, size, element), out var place))
        {
            if (_places.Count >= MaxPlaces) _places.Clear();
            _places[(layer, size, element)] = place = ElementPictures.Find(layer, size, element);
        }
        if (place.Name is null) onLoad?.Invoke(null);
        else if (place.Atlas is null) LoadSingle(place.Name, onLoad);
        else LoadSpriteFromAtlas(place.Atlas, place.Name, onLoad);
    }

    private void LoadSingle(string path, Action<Sprite?>? onLoad)
    {
        if (_singleCache.TryGetValue(path, out var sprite) && sprite.Exists()) onLoad?.Invoke(sprite);
        else LoadNewSingle(path, onLoad);
    }

    private void LoadNewSingle(string path, Action<Sprite?>? onLoad) => LoadAsync<Sprite>(path, sprite =>
    {
        if (sprite is not null) _singleCache[path] = sprite;
        onLoad?.Invoke(sprite);
    });

    private void LoadAtlas(string path, string name, Action<Sprite?>? onLoad) => LoadAsync<SpriteAtlas>(path, atlas =>
    {
        _atlasCache[path] = atlas;
        onLoad?.Invoke(Take(atlas, name));
    });

    private void LoadContainer(string path, string name, Action<Sprite?>? onLoad) => LoadAsync<SpriteContainer>(path, container =>
    {
        _containerCache[path] = container;
        onLoad?.Invoke(Take(container, name));
    });

    private Sprite? Take(SpriteAtlas? atlas, string name) => atlas.Exists() ? _spriteCache[name] = atlas.GetSprite(name) : null;
    private static Sprite? Take(SpriteContainer? container, string name) => container.Exists() && container.TryGet(name, out var sprite) ? sprite : null;
}
