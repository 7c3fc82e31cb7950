using System.Runtime.InteropServices;
using Engine;

namespace HollowLantern;

/// <summary>What is in the air, and where it flies to.</summary>
public partial class UIManager
{
    private readonly Dictionary<ElementId, List<UIElementTargetInfo>> _uiElementTargetInfoMap = [];
    private readonly Dictionary<ElementId, LargeNumber> _animatingCurrency = [];
    private readonly Dictionary<int, LargeNumber> _animatingCurrencyId = [];

    /// <summary>Goes up when everything in the air is forgotten.</summary>
    private int _flightGeneration;

    /// <summary>An amount in the air is another one now. What a handler throws reaches whoever changed it.</summary>
    public event Action<ElementId, int?, LargeNumber>? OnAnimatingCurrencyChanged;

    public IReadOnlyDictionary<ElementId, LargeNumber> AnimatingCurrency => _animatingCurrency;
    public IReadOnlyDictionary<int, LargeNumber> AnimatingCurrencyId => _animatingCurrencyId;

    public LargeNumber GetAnimatingValue(ElementId elementId) => _animatingCurrency.GetValueOrDefault(elementId with { Index = 0 });
    public LargeNumber GetAnimatingValue(int id) => _animatingCurrencyId.GetValueOrDefault(id);

    /// <summary>Puts into the air what was granted and will fly later.</summary>
    public void AddAnimatingValue(ElementId elementId, LargeNumber amount)
    {
        if (GetProjectiles(elementId.Type, GetCurrencyAnimationProjectileCount(elementId, amount)) is not null) ChangeAnimatingValue(null, elementId, amount);
    }

    public void AddAnimatingValue(IEnumerable<ElementInfo>? infos)
    {
        foreach (var info in infos ?? []) AddAnimatingValue(info.ToElementId(), info.TotalCount);
    }

    /// <summary>Everything that rewards gave, boxes and gachas included.</summary>
    public void AddAnimatingValue(RewardResultInfo? info) => AddAnimatingValue(info?.All);

    /// <summary>Counts at once what was put into the air and won't fly.</summary>
    public void RemoveAnimatingValue(IEnumerable<ElementInfo>? infos)
    {
        foreach (var info in infos ?? [])
        {
            var (id, amount) = (info.ToElementId(), info.TotalCount);
            if (GetProjectiles(id.Type, GetCurrencyAnimationProjectileCount(id, amount)) is not null) ChangeAnimatingValue(null, id, -amount);
        }
    }

    /// <summary>Forgets what is in the air: labels show all that is owned. Icons on their way land without effect.</summary>
    public void ClearCurrencyAnimations()
    {
        _flightGeneration++;
        var elements = _animatingCurrency.Keys.ToArray();
        _animatingCurrency.Clear();
        foreach (var element in elements) OnAnimatingCurrencyChanged?.Invoke(element, null, LargeNumber.Zero);
        var ids = _animatingCurrencyId.Keys.ToArray();
        _animatingCurrencyId.Clear();
        foreach (var id in ids) OnAnimatingCurrencyChanged?.Invoke(default, id, LargeNumber.Zero);
    }

    /// <param name="isLast">Only for as long as there is no other one.</param>
    public void RegisterElementTarget(UIElementTargetInfo value, bool isLast = false)
    {
        var key = PlaceOf(value.ElementId);
        if (!_uiElementTargetInfoMap.TryGetValue(key, out var targets)) _uiElementTargetInfoMap[key] = targets = [];
        targets.Insert(isLast ? 0 : targets.Count, value);
    }

    public void UnregisterElementTarget(UIElementTargetInfo value) =>
        _uiElementTargetInfoMap.GetValueOrDefault(PlaceOf(value.ElementId))?.RemoveAll(info => !info.Target.Exists() || info.Target == value.Target);

    /// <summary>The place registered last for an element, or else for less and less particular ones of its type, or else for no type at all.</summary>
    public UIElementTargetInfo GetElementTarget(ElementId elementId)
    {
        var key = PlaceOf(elementId);
        if (TryGetTarget(key, out var found)) return found;
        key = key with { Tag = null, Id = 0, SubId = 0 };
        if (TryGetTarget(key, out found)) return found;
        key.Grade = MasterExtendedGradeType.None;
        if (TryGetTarget(key, out found)) return found;
        key.GameMode = MasterGameModeType.None;
        return TryGetTarget(key, out found) || TryGetTarget(default, out found) ? found : default;
    }

    private bool TryGetTarget(ElementId key, out UIElementTargetInfo found)
    {
        found = _uiElementTargetInfoMap.GetValueOrDefault(key) is [.., var last] ? last : default;
        return found.Target is not null;
    }

    private static ElementId PlaceOf(ElementId elementId) => elementId with { Level = 0, Enhance = 0, Index = 0 };

    private void ChangeAnimatingValue(int? id, ElementId elementId, LargeNumber change)
    {
        AddInAir(id, elementId, change);
        RaiseAnimatingValue(id, elementId);
    }

    private void AddInAir(int? id, ElementId elementId, LargeNumber change)
    {
        ref var value = ref id is { } own
            ? ref CollectionsMarshal.GetValueRefOrAddDefault(_animatingCurrencyId, own, out _)
            : ref CollectionsMarshal.GetValueRefOrAddDefault(_animatingCurrency, elementId with { Index = 0 }, out _);
        value += change;
        // Less than nothing can't be in the air, nor the dust that sums of broken numbers leave.
        if (change < LargeNumber.Zero && value < -change * 1e-9) value = LargeNumber.Zero;
    }

    private void RaiseAnimatingValue(int? id, ElementId elementId) =>
        OnAnimatingCurrencyChanged?.Invoke(elementId with { Index = 0 }, id, id is { } own ? GetAnimatingValue(own) : GetAnimatingValue(elementId));
}
