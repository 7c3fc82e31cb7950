using Engine;

namespace HollowLantern;

public abstract partial class GameEntity
{
    /// <summary>How an entity comes, is hit and dies.</summary>
    public sealed class AnimationSet
    {
        public Animation Creation = new(), Hit = new(), Death = new();

        internal void Init(GameEntity entity)
        {
            Creation.Init(entity, Animation.AnimationType.Creation);
            Hit.Init(entity, Animation.AnimationType.Hit);
            Death.Init(entity, Animation.AnimationType.Death);
        }

        internal void Prepare()
        {
            Creation.Prepare();
            Hit.Prepare();
            Death.Prepare();
        }

        internal void OnActivate(GameEntity entity)
        {
            Creation.OnActivate();
            Hit.OnActivate();
            Death.OnActivate();
            if (!entity.NoCreationAnim) Creation.Start();
        }

        internal void Process(float deltaTime)
        {
            Creation.Process(deltaTime);
            Hit.Process(deltaTime);
            Death.Process(deltaTime);
        }

        internal void OnHit() => Hit.Start();
        internal void OnDie() => Death.Start();
    }

    /// <summary>One motion of an entity, with what is seen and heard beside it.</summary>
    public sealed class Animation
    {
        public enum AnimatorType
        {
            None = 0,

            /// <summary>What is seen of the entity grows and shrinks by the curve.</summary>
            Scale = 1,
            Sprite = 2,

            /// <summary>The state "creation", "hit" or "death".</summary>
            Animator = 3,
            TweenPlayer = 4,
        }

        public enum AnimationType { None = 0, Creation = 1, Hit = 2, Death = 3 }

        private static readonly int[] States = [0, Engine.Animator.HashOf("creation"), Engine.Animator.HashOf("hit"), Engine.Animator.HashOf("death")];

        public AnimatorType Type;

        /// <summary>In seconds; for all but tweens, which have their own.</summary>
        public float Duration;
        public AnimationCurve? Curve;
        public SpriteAnimation? SpriteAnimation;
        public Animator? Animator;
        public TweenController? Tween;

        public ParticleSystem? Fx;

        /// <summary>Key of an effect that all share.</summary>
        [Field(Names = "fx")] public string FxEmitter = "";

        /// <summary>Key of a sound.</summary>
        [Field(Names = "sound")] public string Sfx = "";

        private GameEntity _entity = null!;
        private AnimationType _kind;
        private float _time;

        public bool IsPlaying { get; private set; }
        public float NormalizedTime => Duration <= 0f ? 1f : _time / Duration;

        internal void Init(GameEntity entity, AnimationType kind) => (_entity, _kind) = (entity, kind);

        internal void Prepare()
        {
            if (Fx.Exists()) Fx.AtEnd = ParticleEnd.Deactivate;
        }

        internal void OnActivate()
        {
            Stop();
            if (Fx.Exists()) Fx.Object.SetActive(false);
        }

        internal void Start()
        {
            switch (Type)
            {
                case AnimatorType.TweenPlayer when Tween.Exists():
                    Tween.HideImmediately();
                    Tween.Show();
                    break;
                case AnimatorType.Animator when Animator.Exists():
                    Animator.Enabled = true;
                    Animator.Play(States[(int)_kind]);
                    break;
                case AnimatorType.Sprite when SpriteAnimation.Exists():
                    SpriteAnimation.Enabled = true;
                    SpriteAnimation.Play();
                    break;
            }
            (_time, IsPlaying) = (0f, true);
            Process(0f);
        }

        internal void Process(float deltaTime)
        {
            if (!IsPlaying) return;
            _time += deltaTime;
            if (Type == AnimatorType.Scale && Curve is not null) _entity.SetDisplayRootScale(new(Curve.Evaluate(NormalizedTime)));
            if (_time >= Duration) Stop();
        }

        internal void Stop()
        {
            IsPlaying = false;
            if (Type == AnimatorType.TweenPlayer && Tween.Exists()) Tween.Enabled = false;
            else if (Type == AnimatorType.Animator && Animator.Exists()) Animator.Enabled = false;
            else if (Type == AnimatorType.Sprite && SpriteAnimation.Exists()) SpriteAnimation.Enabled = false;
        }

        /// <summary>A lower performance setting takes what is seen, never what is heard.</summary>
        internal void PlayFx()
        {
            if (Sfx.Length > 0) SoundManager.Instance.PlayAmongMany(Sfx);
            if (!_entity.IsFancy) return;
            if (Fx.Exists())
            {
                Fx.Object.SetActive(true);
                Fx.Play();
            }
            if (FxEmitter.Length > 0) _entity._game.Effector.Emit(FxEmitter, _entity._fxPosition, 1f);
        }
    }
}
