namespace HollowLantern;

// From coming to going, step by step.
public abstract partial class GameEntity
{
    private bool _isPropertyRefreshReserved;
    private float _deadTimeCounter;

    protected bool IsCreating { get; private set; }
    protected bool IsCreated { get; private set; }
    protected bool IsDying { get; private set; }

    /// <summary>Takes it out of its pool, as its template describes it.</summary>
    /// <param name="onConfig">Sets its own values before it comes to life.</param>
    public void Activate<T, P>(GameEntity baseElement, Action<T, P>? onConfig) where T : GameEntity where P : Property
    {
        IsValid = _isUsing = true;
        BaseProperties.CopyFrom(baseElement.BaseProperties);
        onConfig?.Invoke((T)this, (P)BaseProperties);
        OnActivate();
    }

    protected virtual void OnActivate()
    {
        Properties.CopyFrom(BaseProperties);
        Properties.Hp = HpMax;

        (IsActive, IsLive) = (true, false);
        (ActiveTime, LiveTime, _deadTimeCounter) = (0f, 0f, 0f);
        IsCreating = !NoCreationAnim && _animationSet.Creation.Type != Animation.AnimatorType.None;
        IsCreated = IsDying = _hitAnim = _deathAnim = _isPropertyRefreshReserved = false;
        (_lastHitAnimFrame, _lastBeHitInfo) = (0, default);

        SetHighlight(0f);
        SetPhysicsPosition(Position);
        SetCollider(true);
        if (!IsCreating) SetDisplayRootScale(System.Numerics.Vector2.One);
        (_fxPosition, IsFancy) = (Position, _game.SpecSetting == UserConfig.SpecSettingType.Normal);
        _animationSet.OnActivate(this);
        _animationSet.Creation.PlayFx();

        _sequenceId = _game.OnActivateEntity(this);
        RefreshProperty();
        SetDisplayed(true);
        Object.SetActive(true);
    }

    public virtual void Process(float deltaTime)
    {
        if (!IsValid) return;
        var place = Transform.Position;
        SetPosition(new(place.X, place.Y));

        if (IsLive)
        {
            LiveProcess(deltaTime);
            LiveTime += deltaTime;
        }
        else if (IsCreated && IsDying) DyingProcess(deltaTime);
        else if (IsCreated && _deadTimeCounter < _deadTime)
        {
            DeadProcess(deltaTime);
            _deadTimeCounter += deltaTime;
        }
        else if (IsCreated) Deactivate();
        else if (IsCreating) CreatingProcess(deltaTime);
        else
        {
            // It may have been taken away while it was coming.
            (IsLive, IsCreated) = (IsActive, true);
            OnCreated();
        }

        _animationSet.Process(deltaTime);
        PlayPendingFx();
        ActiveTime += deltaTime;
    }

    protected virtual void CreatingProcess(float deltaTime)
    {
        if (!_animationSet.Creation.IsPlaying) IsCreating = false;
    }

    protected virtual void LiveProcess(float deltaTime)
    {
        if (_isPropertyRefreshReserved) RefreshProperty();
        if (LifeTime > 0f)
        {
            Properties.LifeTime -= deltaTime;
            if (LifeTime <= 0f) Die();
        }
        if (!IsImmortal && Hp <= LargeNumber.Zero) Die();
    }

    protected virtual void DyingProcess(float deltaTime)
    {
        if (_animationSet.Death.IsPlaying) return;
        SetDisplayed(false);
        IsDying = false;
    }

    protected virtual void DeadProcess(float deltaTime) { }

    protected virtual void OnCreated()
    {
        var refreshProperty = false;
        OnEntityCreate?.Invoke(this, ref refreshProperty);
        if (refreshProperty) RefreshProperty();
    }

    /// <summary>True when somebody kept it from dying.</summary>
    public bool Die()
    {
        if (!IsValid || !IsActive) return false;
        bool isBlocked = false, refreshProperty = false;
        OnEntityBeforeDie?.Invoke(this, ref isBlocked, ref refreshProperty);
        if (refreshProperty) RefreshProperty();
        if (isBlocked)
        {
            RaiseDie(isBlocked: true);
            return true;
        }
        IsLive = false;
        Properties.Hp = LargeNumber.Zero;
        IsDying = _animationSet.Death.Type != Animation.AnimatorType.None;
        OnDie();
        Invalidate();
        return false;
    }

    protected virtual void OnDie()
    {
        _fxPosition = Position;
        _animationSet.OnDie();
        _deathAnim = true;
        _game.OnDieEntity(this);
        RaiseDie(isBlocked: false);
        if (_lastBeHitInfo.IsAttackerValid) _lastBeHitInfo.Attacker!.Feedback(this, _lastBeHitInfo, LargeNumber.Zero, isDie: true);
    }

    /// <summary>Out of play; what is seen of it may still come to its end.</summary>
    public virtual bool Invalidate()
    {
        if (!IsValid || !IsActive) return false;
        IsActive = IsLive = false;
        OnInvalidate();
        return true;
    }

    protected virtual void OnInvalidate()
    {
        _game.OnInvalidateEntity(this);
        SetCollider(false);
        OnEntityInvalidate?.Invoke(this);
    }

    /// <summary>Takes it off the field at once.</summary>
    public virtual bool Deactivate()
    {
        if (!IsValid) return false;
        Invalidate();
        _game.OnDeactivateEntity(this);
        ClearPhysics();
        Object.SetActive(false);
        IsValid = false;
        return true;
    }

    public virtual void OnRemoved()
    {
        (_sequenceId, _isUsing) = (0, false);
        DropSubscribers();
    }

    /// <summary>Reckons the values that hold now anew. More health at most doesn't heal.</summary>
    public void RefreshProperty()
    {
        _isPropertyRefreshReserved = false;
        var (lifeTime, hp) = (LifeTime, Hp);
        Properties.CopyFrom(BaseProperties);
        Properties.LifeTime = lifeTime;
        OnEntityRefreshProperty?.Invoke(this, Properties);
        Properties.Hp = hp < HpMax ? hp : HpMax;
        OnRefreshProperty();
        OnEntityAfterRefreshProperty?.Invoke(this);
    }

    /// <summary>In its next step, however many ask for it.</summary>
    public void ReserveRefreshProperty() => _isPropertyRefreshReserved = true;

    protected virtual void OnRefreshProperty() { }

    private void RaiseDie(bool isBlocked)
    {
        var refreshProperty = false;
        OnEntityDie?.Invoke(this, isBlocked, ref refreshProperty);
        if (refreshProperty) RefreshProperty();
    }
}
