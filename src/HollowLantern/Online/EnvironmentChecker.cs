using Engine;

namespace HollowLantern;

/// <summary>Shows parts of a screen only where they make sense: in some builds, on some platforms, for some stores.</summary>
public sealed class EnvironmentChecker : Component
{
    /// <summary>Each list that has entries needs one that fits.</summary>
    public record struct Condition(BuildStateType[]? Build, PlatformType[]? Platform, StoreType[]? Store, ServiceType[]? Service, IdProviderType[]? IdProvider)
    {
        public readonly bool Check() =>
            IsMet(Build, BuildStateTypeCheck.Check) && IsMet(Platform, PlatformTypeCheck.Check) && IsMet(Store, StoreTypeCheck.Check) &&
            IsMet(Service, ServiceTypeCheck.Check) && IsMet(IdProvider, IdProviderTypeCheck.Check);

        private static bool IsMet<T>(T[]? allowed, Predicate<T> check) => allowed is null or [] || Array.Exists(allowed, check);
    }

    [Field] private Condition _condition;

    /// <summary>Shows or hides its own object too.</summary>
    [Field] private bool _controlSelf;

    [Field] private ToggleComponent? _toggle;
    [Field] private SceneObject[] _targets = [];

    public void Check()
    {
        Show(_condition.Check());
        if (_controlSelf) Object.SetActiveSafe(_condition.Check());
    }

    protected override void OnCreate() => Check();
    protected override void OnEnable() => Check();

    /// <summary>Who hides the whole has the last word on it.</summary>
    protected override void OnDisable() => Show(_condition.Check());

    private void Show(bool isMet)
    {
        E.SetToggle(_toggle, isMet);
        E.SetActive(_targets, isMet);
    }
}
