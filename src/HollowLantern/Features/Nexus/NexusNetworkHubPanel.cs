using Engine;

namespace HollowLantern;

/// <summary>The hub that joins the machines. A connection is made once and for good; it costs nothing.</summary>
public sealed class NexusNetworkHubPanel : GameContentsUI
{
    [Field] private ScrollView _scroll = null!;
    [Field] private NexusNetworkConnectView[] _connectViews = [];

    /// <summary>On once everything that is there is joined.</summary>
    [Field] private ToggleComponent _toggleComplete = null!;
    [Field] private WiredEvent _onConnect;

    public void OnClickQuickDown() => _scroll.NormalizedPosition = _scroll.NormalizedPosition with { Y = 0f };
    public void OnClickQuickUp() => _scroll.NormalizedPosition = _scroll.NormalizedPosition with { Y = 1f };

    public ResultCode Connect(ContentsType contentsType)
    {
        if (GameManager.Instance.Game is not { } game) return ResultCode.InstanceError;
        var result = game.ConnectNetworkHub(contentsType);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return result;
        }
        Draw();
        _onConnect.Invoke();
        foreach (var view in _connectViews)
        {
            if (view.ContentsType == contentsType) view.InvokeOnConnect();
        }
        return ResultCode.Success;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var view in _connectViews) view.OnSelect += () => Connect(view.ContentsType);
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is null) return;
        Draw();
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnNetworkHubConnectionStateChanged -= OnConnectionChanged;
        save.OnUnlockedContentsChanged -= Draw;
        if (!isOn) return;
        save.OnNetworkHubConnectionStateChanged += OnConnectionChanged;
        save.OnUnlockedContentsChanged += Draw;
    }

    private static bool IsConnected(UserData.IReadOnlyGameData data, ContentsType contentsType) => contentsType switch
    {
        ContentsType.Oracle => data.NetworkHubOracleConnected,
        ContentsType.OracleExpansion => data.NetworkHubOracleExpansionConnected,
        ContentsType.Nexus => data.NetworkHubNexusConnected,
        ContentsType.NexusExpansion => data.NetworkHubNexusExpansionConnected,
        ContentsType.Ragnarok => data.NetworkHubRagnarokConnected,
        ContentsType.RagnarokExpansion => data.NetworkHubRagnarokExpansionConnected,
        _ => 0,
    } > 0;

    private void OnConnectionChanged(UserData.IReadOnlyGameData data)
    {
        if (data == GameData) Draw();
    }

    private void Draw()
    {
        var isComplete = true;
        foreach (var view in _connectViews)
        {
            var isThere = UserData.Data.IsUnlockedContents(view.ContentsType);
            var isConnected = IsConnected(GameData!, view.ContentsType);
            view.Set(isThere, isConnected);
            isComplete &= isConnected || !isThere;
        }
        _toggleComplete.IsOn = isComplete;
    }
}

/// <summary>A place with a cable to the hub. It is there when its content is open.</summary>
public sealed class NexusNetworkConnectView : UIComponent
{
    [Field] private ContentsType _contentsType;
    [Field] private ToggleComponent _toggleConnected = null!;
    [Field] private WiredEvent _onConnect;

    public event Action? OnSelect;

    public ContentsType ContentsType => _contentsType;

    public void InvokeOnConnect() => _onConnect.Invoke();

    /// <summary>For templates.</summary>
    public void OnClickButton() => OnSelect?.Invoke();

    internal void Set(bool isThere, bool isConnected)
    {
        Object.SetActive(isThere);
        _toggleConnected.IsOn = isConnected;
    }
}
