using Engine;

namespace HollowLantern;

/// <summary>A brick that fights back. Its looks, effects and sounds are those of the brick that it was.</summary>
public class GameBrickMonster : GameEntity<GameBrickMonster.Property>
{
    public new class Property : GameEntity.Property
    {
        /// <summary>The brick that it was.</summary>
        public int BlockId;
        public LargeNumber Atk;
        public string HitFxEmitter = "", HitSfx = "", DeathFxEmitter = "", DeathSfx = "";

        public override void CopyFrom(GameEntity.Property? other)
        {
            base.CopyFrom(other);
            if (other is not Property monster) return;
            (BlockId, Atk) = (monster.BlockId, monster.Atk);
            (HitFxEmitter, HitSfx, DeathFxEmitter, DeathSfx) = (monster.HitFxEmitter, monster.HitSfx, monster.DeathFxEmitter, monster.DeathSfx);
        }
    }

    [Field] private int _unitType;
    [Field] private Animator? _animator;

    /// <summary>What it wears on bricks of each colour, in the order of the fields. Without any it looks like its brick.</summary>
    [Field] private List<Sprite> _looks = [];

    /// <summary>Comes down on its strings from this far above.</summary>
    [Field] private float _dropHeight;

    /// <summary>These show the picture of its brick, and lie below those that show its cracks.</summary>
    [Field] private List<SpriteRenderer> _sprites = [], _spriteCracks = [];
    [Field] private List<GameBlockCrackData> _cracks = [];
    [Field] private Gauge? _gaugeHp;
    [Field] private WorldText? _textHp;
    [Field] private HitSettingData _hitSetting = new();

    private LargeNumber _displayHp;
    private int _crackDataIndex, _crackIndex, _lastHitAnimFrame;
    private bool _hitAnim, _deathAnim;

    public override GameEntityType EntityType => GameEntityType.Unit;
    public int UnitType => _unitType;
    public LargeNumber Atk => TProperty.Atk;

    /// <summary>None for one that isn't in the tables.</summary>
    public MasterBlockBattle? Master { get; private set; }

    protected override void Prepare()
    {
        base.Prepare();
        _cracks.RemoveAll(static cracks => !cracks.Exists());
    }

    protected override void OnActivate()
    {
        base.OnActivate();
        Master = M.Data.TryGetBlockBattle(TProperty.BlockId, out var row) ? row : null;
        var sequenceId = SequenceId;
        if (_looks.Count > 0 && Master is { } brick)
        {
            foreach (var sprite in _sprites) sprite.Sprite = _looks[(brick.Field - 1) % _looks.Count];
        }
        else ResourceManager.Instance.LoadIcon(new() { Type = MasterElementType.Brick, Id = TProperty.BlockId }, icon =>
        {
            // It may be another monster by the time the picture is there.
            if (SequenceId != sequenceId) return;
            foreach (var sprite in _sprites) sprite.Sprite = icon;
        });
        _displayHp = Hp;
        RefreshHp();
        _crackDataIndex = _cracks.RandomIndex();
        SetCrack(CrackStage.None);
        (_hitAnim, _deathAnim, _lastHitAnimFrame) = (false, false, 0);
        EndHitDisplay();
    }

    public override void Process(float deltaTime)
    {
        base.Process(deltaTime);
        if (Hp != _displayHp)
        {
            _displayHp = Hp;
            RefreshHp();
        }
        FadeHit(_hitSetting, deltaTime);
        if (CrackStage.Of(HpRatio, _crackIndex) is var stage && stage != _crackIndex) SetCrack(stage);
        if (_deathAnim) PlayFx(TProperty.DeathFxEmitter, TProperty.DeathSfx);
        else if (_hitAnim) PlayFx(TProperty.HitFxEmitter, TProperty.HitSfx);
        _hitAnim = _deathAnim = false;
    }

    protected override void OnBeHit(in GameAttackInfo attackInfo, LargeNumber dmg, int critGrade)
    {
        base.OnBeHit(attackInfo, dmg, critGrade);
        ShowHit(_hitSetting);
        if (dmg <= LargeNumber.Zero || _lastHitAnimFrame == _game.GameTime.Frame) return;
        (_lastHitAnimFrame, _hitAnim) = (_game.GameTime.Frame, true);
    }

    /// <summary>Shows a blow that no shot has dealt.</summary>
    public void ShowBlow()
    {
        ShowHit(_hitSetting);
        _hitAnim = true;
    }

    protected override void CreatingProcess(float deltaTime)
    {
        base.CreatingProcess(deltaTime);
        if (_dropHeight > 0f) SetDisplayPosition(new(0f, _dropHeight * MathF.Pow(1f - Math.Min(AnimationSetData.Creation.NormalizedTime, 1f), 2f)));
    }

    protected override void OnDie()
    {
        base.OnDie();
        _deathAnim = true;
        foreach (var sprite in _sprites) _game.Effector.Shatter(sprite, isGlinting: false);
    }

    public void RefreshHp()
    {
        if (_gaugeHp.Exists()) _gaugeHp.Set(HpRatio, 0f, 1f);
        if (_textHp.Exists()) _textHp.Content = Extensions.Display(Hp, false);
    }

    public void SetCrack(int index)
    {
        if (_cracks.Count == 0) return;
        _crackIndex = index;
        foreach (var crack in _spriteCracks)
        {
            crack.Enabled = index >= 0;
            if (index >= 0) crack.Sprite = _cracks[_crackDataIndex].Get(index);
        }
    }

    /// <summary>A state of its animator, such as "attack".</summary>
    public void PlayAnimation(string key)
    {
        if (_animator.Exists()) _animator.Play(key);
    }

    private void PlayFx(string emitter, string sfx)
    {
        foreach (var sprite in _sprites) _game.Effector.Emit(emitter, new(sprite.Transform.Position.X, sprite.Transform.Position.Y), 1f);
        SoundManager.Instance.PlayAmongMany(sfx);
    }
}
