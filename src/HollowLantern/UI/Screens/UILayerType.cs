namespace HollowLantern;

/// <summary>Layers of screens, from back to front. The number is the order of a layer's first screen.</summary>
public enum UILayerType
{
    Background = 0,
    Normal = 1000,
    Middle = 5000,
    High = 10000,
    Overlay = 15000,
    Popup = 20000,
    Screen = 30000,
}
