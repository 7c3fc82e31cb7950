/*
 * Sends up to a given number of kegs, each to a target that has none yet, and fires a blast where
 * a keg breaks. Act finds the targets and hooks _onBreak to each keg; _ignoreSet carries the taken
 * targets from one search to the next, until Deactivate clears it.
 */
using Engine;

namespace HollowLantern;

/// <summary>Kegs, each to a brick of its own, where it blows up.</summary>
public sealed class GameSkill_GasBarrel : TimedSkill
{
    [Field(Names = "bullet")] private string _bulletId = null!;
    [Field(Names = "bullet"), Strikes(nameof(_boomParams))] private string _boomBulletId = null!;
    [Field] private GameTargetSearch _search = new();
    [Field] private GradeParameterSet _count = null!;
    [Field] private GameBulletParams _params = new(), _boomParams = null!;

    /// <summary>Those that have a keg already.</summary>
    private readonly HashSet<int> _ignoreSet = [];
    private readonly Action<GameBullet> _onBreak;

    public GameSkill_GasBarrel() => _onBreak = OnBulletBreak;

    public override bool Deactivate()
    {
        if (!base.Deactivate()) return false;
        _ignoreSet.Clear();
        return true;
    }

    private protected override void Act(float lateness)
    {
        var from = _game.Field.GetRandomFirePosition(0f, 0f);
        for (var count = Value(_count).IntValue; count > 0; count--)
        {
            // With a count of 3 but only two targets, the third search fails and it stays at two
            // kegs.
            if (!_game.FindTarget(_search, Enemies with { IgnoredSet = _ignoreSet }, out var target)) return;
            // Noted before firing, so the target is passed over from now on even if no keg is
            // created.
            _ignoreSet.Add(target.SequenceId);
            if (Fire(_bulletId, from, target, _params) is { } keg) keg.OnBulletBreak += _onBreak;
        }
    }

    private void OnBulletBreak(GameBullet keg) => Fire(_boomBulletId, keg, keg.Position, _boomParams);
}
