namespace Engine;

/// <summary>
/// A part of a scene object. Override only the hooks you need: a component without a frame hook costs
/// nothing per frame. An exception in a hook is logged and ends only that call.
/// </summary>
public abstract class Component : EngineObject
{
    private bool _enabled = true;

    /// <summary>The object that this component is a part of.</summary>
    public SceneObject Object { get; internal set; } = null!;

    public Transform Transform => Object.Transform;

    /// <summary>The rectangle of an interface object; null on an object of the world.</summary>
    public RectTransform? Rect => Object.Transform as RectTransform;

    public Scene Scene => Object.Scene;
    public Application App => Object.Scene.App;

    public override string Name
    {
        get => Object?.Name ?? GetType().Name;
        set { if (this.Exists()) Object.Name = value; }
    }

    /// <summary>The component's own switch. It is live when this is on and its object is active in the hierarchy.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value || IsDestroyed) return;
            _enabled = value;
            Object?.Scene.Refresh(this);
        }
    }

    /// <summary>Switched on, and its object active in the hierarchy.</summary>
    public bool IsLive { get; internal set; }

    /// <summary>Once, when the object is first active in the hierarchy, even if the component is switched off.</summary>
    protected virtual void OnCreate() { }

    /// <summary>Each time the component becomes live.</summary>
    protected virtual void OnEnable() { }

    /// <summary>Each time it stops being live, also before it is destroyed.</summary>
    protected virtual void OnDisable() { }

    /// <summary>Once, before the first frame update after it became live.</summary>
    protected virtual void OnStart() { }

    /// <summary>Every frame while live.</summary>
    protected virtual void OnUpdate() { }

    /// <summary>Every frame while live, after all updates and routines: followers belong here.</summary>
    protected virtual void OnAfterUpdate() { }

    /// <summary>After the size of the object's rectangle changed; also when that happened while the component was off.</summary>
    protected virtual void OnRectChange() { }

    /// <summary>Once, when it is destroyed after having been created.</summary>
    protected virtual void OnDestroy() { }

    // The scene calls the hooks through these, so that every class overrides them with the same words.
    internal void CallCreate() => OnCreate();
    internal void CallEnable() => OnEnable();
    internal void CallDisable() => OnDisable();
    internal void CallStart() => OnStart();
    internal void CallUpdate() => OnUpdate();
    internal void CallAfterUpdate() => OnAfterUpdate();
    internal void CallRectChange() => OnRectChange();
    internal void CallDestroy() => OnDestroy();

    internal bool IsCreated, IsStarted, IsWaitingForStart;
    internal int UpdateSlot = -1, AfterUpdateSlot = -1;
    internal Hooks Hooks;
    internal System.Numerics.Vector2 KnownSize = new(float.NaN);
    internal List<Routine>? RunningRoutines;

    public T? Get<T>() where T : class => this.Exists() ? Object.Get<T>() : null;
    public T? GetBelow<T>(bool includeInactive = false) where T : class => this.Exists() ? Object.GetBelow<T>(includeInactive) : null;
    public T? GetAbove<T>() where T : class => this.Exists() ? Object.GetAbove<T>() : null;

    /// <summary>Starts a stepwise routine that lives as long as this component's object is active.</summary>
    public Routine StartRoutine(System.Collections.IEnumerator steps) => App.Routines.Start(this, steps);
}

/// <summary>
/// The hooks that a class overrides and that cost something when they are called for nothing; Drawn is not called but
/// marks what the renderer looks for.
/// </summary>
[Flags]
internal enum Hooks { None = 0, Start = 1, Update = 2, AfterUpdate = 4, RectChange = 8, Drawn = 16 }
