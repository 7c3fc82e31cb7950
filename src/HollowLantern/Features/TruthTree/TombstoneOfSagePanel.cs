namespace HollowLantern;

/// <summary>The stone on which the sage wrote what he asks for.</summary>
public sealed class TombstoneOfSagePanel : UIComponent;
