using Engine;

namespace HollowLantern;

/// <summary>How many stamps the player has.</summary>
public sealed class StampCount : UIComponent
{
    [Field] private LocalizationText _text = null!;

    protected override void OnEnable()
    {
        StampStore.Instance.OnStampsChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable() => StampStore.Instance.OnStampsChanged -= Refresh;

    private void Refresh() => _text.SetText($"{StampStore.Instance.Stamps}");
}
