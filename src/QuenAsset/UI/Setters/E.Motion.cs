using System.Numerics;
using Engine;

namespace QuenAsset;

// What plays.
public static partial class E
{
    /// <summary>Shows the object if it is hidden, and starts from the beginning.</summary>
    public static void Play(ParticleSystem? target)
    {
        if (!target.Exists()) return;
        target.Object.SetActive(true);
        if (target.IsPlaying) target.Stop();
        target.Play();
    }
    public static void Play(IEnumerable<ParticleSystem?>? targets) => ForEach(targets, Play);

    /// <param name="position">A place in the world, to which the object moves.</param>
    public static void Play(ParticleSystem? target, Vector3 position)
    {
        if (!target.Exists()) return;
        target.Transform.Position = position;
        Play(target);
    }
    public static void Play(IEnumerable<ParticleSystem?>? targets, Vector3 position) => ForEach(targets, position, Play);

    /// <param name="isClearing">Takes away what is still in the air.</param>
    public static void Stop(ParticleSystem? target, bool isClearing = false)
    {
        if (target.Exists()) target.Stop(isClearing: isClearing);
    }
    public static void Stop(IEnumerable<ParticleSystem?>? targets, bool isClearing = false) => ForEach(targets, isClearing, Stop);

    public static void Play(Animator? target, string state, int layer = 0, float normalizedTime = 0f) => Play(target, Animator.HashOf(state), layer, normalizedTime);
    public static void Play(IEnumerable<Animator?>? targets, string state, int layer = 0, float normalizedTime = 0f) => Play(targets, Animator.HashOf(state), layer, normalizedTime);

    /// <param name="state">The <see cref="Animator.HashOf">number</see> of a state.</param>
    public static void Play(Animator? target, int state, int layer = 0, float normalizedTime = 0f)
    {
        if (target.Exists()) target.Play(state, layer, normalizedTime);
    }
    public static void Play(IEnumerable<Animator?>? targets, int state, int layer = 0, float normalizedTime = 0f) =>
        ForEach(targets, (state, layer, normalizedTime), static (target, to) => Play(target, to.state, to.layer, to.normalizedTime));

    /// <summary>False when there is no such player; so are those below.</summary>
    public static bool Init(FxPlayer? target) => Order(target, static player => player.Init());
    public static bool Play(FxPlayer? target) => Order(target, static player => player.Play());
    public static bool Finish(FxPlayer? target) => Order(target, static player => player.Finish());
    public static bool Clear(FxPlayer? target) => Order(target, static player => player.Clear());

    private static bool Order(FxPlayer? target, Action<FxPlayer> order)
    {
        if (!target.Exists()) return false;
        order(target);
        return true;
    }
}
