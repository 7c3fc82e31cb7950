namespace HollowLantern;

/// <summary>A screen as its manager sees it.</summary>
public interface IUIBase
{
    UILayerType LayerType { get; }
    ToggleValue<string> DimmedScreen { get; }
    bool IsPassingInput { get; }
    int SortingLayerId { get; }
    int SortingOrder { get; }
    UIStateType UIState { get; }
    bool IsActivated { get; }

    /// <summary>Once, right after it was made.</summary>
    void OnLoad();
    void OnOpen();
    void OnClose();

    /// <summary>Before a kept screen is given up.</summary>
    void OnUnload();
    void OnOrdering(int layerId, int order);
    void OnCameraChange();
    void OnClickDimmedScreen();

    /// <summary>True when the key was meant for this screen.</summary>
    bool OnBackKey();
}
