using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>A treasure in the field. It comes flying and stays where it lands.</summary>
public sealed class MiniGameMinerObject : UIProjectile
{
    [Field] private ElementView _view = null!;

    /// <summary>It lies within the circle.</summary>
    [Field] private ToggleComponent? _toggleHighlight;

    [Field] private FxPlayer? _fxCounting;

    /// <summary>Where it lies, also while it is still on its way.</summary>
    public Vector2 Place { get; private set; }

    public FxPlayer? FxCounting => _fxCounting;

    public void Set(UserEvent.MinerData.RewardInfo reward)
    {
        if (IsUsing && Id != reward.Id) Stop();
        (Id, Place) = (reward.Id, new(reward.Position.X, reward.Position.Y));
        _view.Info = reward.ElementId.ToElementInfo(0, reward.Count);
        if (!IsUsing) Rect!.AnchoredPosition = Place;
        SetHighlight(false);
        E.Clear(_fxCounting);
    }

    public void SetHighlight(bool isWithin) => E.SetToggle(_toggleHighlight, isWithin);
}
