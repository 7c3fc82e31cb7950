using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>The one door to all that is bought: what shops sell, purchases, scenes that pay a reward, and what is owned in the store.</summary>
public partial class MonetizationManager : Component
{
    private static MonetizationManager? _instance;

    [Field] private TestAdsService? _testAdsService;
    [Field] private MediationAdsService? _mediationAdsService;

    private readonly List<AdsService> _adsServices = [];
    private IAPService? _iapService;
    private SafeCoroutine? _start;

    /// <summary>The player has got what was paid for.</summary>
    public static event Action? OnPurchased;

    public static MonetizationManager Instance
    {
        get
        {
            var manager = Fixture.Get(ref _instance, nameof(MonetizationManager));
            manager.Init();
            return manager;
        }
    }

    /// <summary>For developers: a plain popup stands for every scene. It holds from the next use on.</summary>
    public static bool IsInEditor
    {
        get;
        set
        {
            field = value;
            if (_instance.Exists() && _instance._start is not null) _instance.ChooseAdsService();
        }
    }

    /// <summary>The shops know what the store has told.</summary>
    public bool IsInitialized { get; private set; }

    public bool IsAdsAvailable => _adsServices.Exists(static service => service.IsAvailable);
    public bool IsIAPAvailable => _iapService is { IsAvailable: true };
    public bool IsAdsReady(string? placementId) => _adsServices.Exists(service => service.IsReady(placementId));
    public bool IsAdsCapped(string? placementId) => _adsServices.Exists(service => service.IsCapped(placementId));

    /// <summary>Starts it once; later calls do nothing.</summary>
    public void Init()
    {
        if (_start is null && Surroundings.Scene is not null) _start = Main.StartSafeCoroutine(InitRoutine());
    }

    /// <summary>The same, and again after a fault. Whoever needs it waits for what this returns, and so hears of a fault too.</summary>
    public SafeCoroutine? Begin()
    {
        if (_start is { Fault: not null }) _start = null;
        Init();
        return _start;
    }

    protected override void OnStart() => Init();

    protected override void OnEnable() => UIManager.Instance.OnTimeSeconds += CountDay;

    protected override void OnDisable()
    {
        UIManager.Instance.OnTimeSeconds -= CountDay;
        UserData.OnSegmentUpdated -= UpdateUserSegment;
    }

    /// <summary>The next stamp waits for a midnight that goes with the clock: one that was set back shows dates that were never played.</summary>
    private static void CountDay()
    {
        if (!PlatformManager.Instance.IsGamePlaying) return;
        if (((Timestamp)UserData.Data.GetStateValue(UserState.Stamp_Next)).IsOver && StampStore.Instance.CountDay(C.DateTimeNow))
            UserData.Data.SetState(UserState.Stamp_Next, C.NextMidnight);
        StampStore.Instance.Follow();
    }

    private IEnumerator InitRoutine()
    {
        if (PlatformManager.Instance.Store is StoreType.GooglePlayStore or StoreType.AppleAppStore)
        {
            ChooseAdsService();
            _iapService = new StoreIAPService(StampStore.Instance);
        }
        L.LogAlways(LogCategory.Service, $"<Environment> Ads service : {string.Join(", ", _adsServices)}");
        L.LogAlways(LogCategory.Service, $"<Environment> IAP service : {_iapService}");

        var waiting = _iapService is null ? 0 : 1;
        _iapService?.Init(false, () => waiting--);
        while (waiting > 0) yield return null;
        BuildCatalogue(GetStoreData);
        IsInitialized = true;

        while (_adsServices.Exists(static service => !service.IsInit)) yield return null;
        UserData.OnSegmentUpdated += UpdateUserSegment;
        L.LogAlways(LogCategory.Service, "[MonetizationManager] Initialization finished.");
    }

    private ProductStoreData GetStoreData(string storeProductId) => _iapService is not null && _iapService.TryGetProduct(storeProductId, out var data) ? data : default;

    private void ChooseAdsService()
    {
        _adsServices.Clear();
        if ((IsInEditor ? (AdsService?)_testAdsService : _mediationAdsService) is not { } service) return;
        _adsServices.Add(service);
        service.Init(false, null);
    }

    public void UpdateUserSegment()
    {
        foreach (var service in _adsServices) service.UpdateUserSegment();
        _iapService?.UpdateUserSegment();
    }
}
