using Engine;

namespace HollowLantern;

/// <summary>Which path each family of resources has.</summary>
public sealed partial class ResourceManager
{
    public Template? LoadLoadingScreen(MasterGameModeType gameMode) => Load<Template>("Loading/loading");

    /// <summary>What darkens the screen behind a popup; the usual one without a key.</summary>
    public Template? LoadDimmedScreen(string? key) => Load<Template>("UI/Dimmed/" + (string.IsNullOrWhiteSpace(key) ? "default" : key));

    public GameThemeAsset? LoadGameThemeAsset(MasterGameModeType gameMode) => Load<GameThemeAsset>("Theme/theme_" + gameMode.ToSnakeCase());

    /// <summary>What flies to its counter when it is earned. Kinds without a flight of their own share one.</summary>
    public Template? LoadUIElementProjectile(MasterElementType type) =>
        Load<Template>("Fx/ui_fx_" + type.ToSnakeCase() is var own && App.Resources.Has(own) ? own : "Fx/ui_fx_element");

    public Template? LoadProduct(string? productId) => Load<Template>("Product/" + productId);
    public Template? LoadBoxRewardPanel(string? boxId) => Load<Template>("UI/Reward/box_" + boxId);
    public Template? LoadGachaRewardPanel(string? id) => Load<Template>("UI/Reward/gacha_" + id);

    public Template? LoadGame(MasterGameModeType gameMode) => Load<Template>(GamePath(gameMode));
    public bool HasGame(MasterGameModeType gameMode) => App.Resources.Has(GamePath(gameMode));
    public Template? LoadGameEntity(string? id) => Load<Template>("Game/Entity/Prefab/" + id);
    public Template? LoadGameBullet(string? id, bool log = true) => Load<Template>("Game/Bullet/Prefab/" + id, log);
    public Template? LoadGameSkill(string? id) => Load<Template>("Game/Skill/Prefab/" + id);
    public T? LoadGameFx<T>(string? key) where T : class => Load<T>("Game/Fx/Prefab/" + key);

    /// <summary>A film is a template that plays by itself.</summary>
    public void LoadVideo(string? name, Action<Template?>? onLoad) => LoadAsync("Videos/" + name, onLoad);

    /// <summary>The stage on which a divine beast is hunted.</summary>
    public Sprite? LoadLairSprite(string? dataName) => Load<Sprite>("Lair/" + dataName);

    public Sprite? LoadDivineBeastSprite(string? dataName) => Load<Sprite>("Game/DivineBeast/Resource/" + dataName);
    public Sprite? LoadProfileBannerSprite(string? dataName) => Load<Sprite>("Profile/Banner/" + (string.IsNullOrEmpty(dataName) ? "pb_unknown" : dataName));

    private static string GamePath(MasterGameModeType gameMode) => "Game/Mode/game_" + gameMode.ToSnakeCase();
}
