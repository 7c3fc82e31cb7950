/*
 * Throws bananas and cherries from one place, and more of the same kind from where each of them
 * breaks. Act throws the bananas first, then the cherries, and hooks a break handler to each; the
 * handlers throw the smaller fruits without one, so it ends after one generation. Except for the
 * first banana, targets come from the shared _targetPositions, those of the smaller fruits too,
 * and Deactivate empties it.
 */
using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>Two kinds of fruit fly apart over the field, and each breaks into more of its kind.</summary>
public sealed class GameSkill_CherryAndBanana : TimedSkill
{
    /// <summary>The first banana flies about as near to the middle.</summary>
    [Field] private float _centerRandom = 2f;
    [Field(Names = "bullet"), Strikes(nameof(_cherryParams))] private string _bulletCherry = null!;
    [Field(Names = "bullet"), Strikes(nameof(_bananaParams))] private string _bulletBanana = null!;
    [Field(Names = "bullet"), Strikes(nameof(_cherrySubParams))] private string _bulletCherrySub = null!;
    [Field(Names = "bullet"), Strikes(nameof(_bananaSubParams))] private string _bulletBananaSub = null!;

    /// <summary>Fruits, and how many more each becomes.</summary>
    [Field] private ParameterValue _cherryCount = null!, _bananaCount = null!, _cherrySubCount = null!, _bananaSubCount = null!;

    /// <summary>How far apart they fall at least, in units.</summary>
    [Field] private float _overlapCheck = 1.5f;
    [Field] private GameBulletParams _cherryParams = null!, _bananaParams = null!, _cherrySubParams = null!, _bananaSubParams = null!;

    private readonly PlacesApart _targetPositions = new();
    private readonly Action<GameBullet> _onBreakCherry, _onBreakBanana;

    /// <summary>
    /// The handlers read the fields only when a fruit breaks, so it does no harm that these aren't
    /// filled yet while the object is constructed.
    /// </summary>
    public GameSkill_CherryAndBanana()
    {
        _onBreakCherry = bullet => Throw(_bulletCherrySub, _cherrySubCount, bullet.Position, _cherrySubParams, null);
        _onBreakBanana = bullet => Throw(_bulletBananaSub, _bananaSubCount, bullet.Position, _bananaSubParams, null);
    }

    public override bool Deactivate()
    {
        // False means that the skill had ended before, so its places were cleared then.
        if (!base.Deactivate()) return false;
        _targetPositions.Clear();
        return true;
    }

    private protected override void Act(float lateness)
    {
        var from = _game.Field.GetRandomFirePosition(0f, 0f);
        var bananas = _bananaCount.Get().IntValue;
        if (bananas > 0)
        {
            var first = _game.Field.GetRandomPosition(Vector2.Zero, 0f, 0f, _centerRandom);
            _targetPositions.Begin(_game.Field, first, _overlapCheck);
            Throw(_bulletBanana, from, first, _bananaParams, _onBreakBanana);
        }
        // Starts at 1 because the first banana is out already: a count of 3 leaves two, and a
        // count of 0 or 1 none.
        for (var i = 1; i < bananas; i++) Throw(_bulletBanana, from, GetTargetPosition(), _bananaParams, _onBreakBanana);
        Throw(_bulletCherry, _cherryCount, from, _cherryParams, _onBreakCherry);
    }

    private Vector2 GetTargetPosition() => _targetPositions.Next(_game.Field, _overlapCheck);

    private void Throw(string bulletId, ParameterValue count, Vector2 from, GameBulletParams bulletParams, Action<GameBullet>? onBreak)
    {
        // The count is read once, and 0 or less throws nothing. Each fruit takes a place, even if
        // no bullet comes of it.
        for (var i = count.Get().IntValue; i > 0; i--) Throw(bulletId, from, GetTargetPosition(), bulletParams, onBreak);
    }

    private void Throw(string bulletId, Vector2 from, Vector2 target, GameBulletParams bulletParams, Action<GameBullet>? onBreak)
    {
        if (Fire(bulletId, from, target, bulletParams) is { } fruit && onBreak is not null) fruit.OnBulletBreak += onBreak;
    }
}
