using Engine;
using static MasterData.MasterElementType;

namespace HollowLantern;

/// <summary>After hours away, the first look at a machine tells what it made: amounts run from what was there to what is there now.</summary>
public sealed class Homecoming : GameContentsUI
{
    private static readonly MasterElementType[] _made = [BlessEnergy, MiracleCrystal, RevelationLight, DestinyEnergy, QuantumPoint, Ash];
    private static readonly TimeSpan _absence = TimeSpan.FromHours(1);

    /// <summary>What the player held when he came back, as long as he hasn't looked at it.</summary>
    private static readonly Dictionary<MasterElementType, LargeNumber> _held = [];
    private static (UserData? Save, Timestamp Time) _last;

    [Field] private MasterElementType[] _types = [];
    [Field] private AnimatingLabel[] _amounts = [];
    [Field] private FxPlayer _show = null!;

    private readonly List<(AnimatingLabel Label, LargeNumber Now)> _running = [];

    /// <summary>Before the machines catch up with an absence.</summary>
    internal static void Note(UserData save, Game game)
    {
        var now = Timestamp.Now;
        var left = _last.Save == save ? _last.Time : save.LiveTimestamp;
        if (_last.Save?.CreationTimestamp != save.CreationTimestamp) _held.Clear(); // What another player held says nothing of this one.
        _last = (save, now);
        if (!left.IsValid || now - left < _absence) return;
        _held.Clear();
        foreach (var type in _made)
            if (save.TryGetLargeNumberValue(out var amount, game.GameMode, type)) _held[type] = amount;
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is null) return;
        for (var i = 0; i < _types.Length; i++)
        {
            var isMade = _held.Remove(_types[i], out var before) & UserData.Data.TryGetLargeNumberValue(out var now, GameMode, _types[i]) && now > before;
            _amounts[i].Object.SetActive(isMade);
            if (!isMade) continue;
            _amounts[i].Set(before, isImmediately: true);
            _running.Add((_amounts[i], now));
        }
    }

    protected override void OnUpdate()
    {
        if (_running.Count == 0 || GetAbove<ICovered>() is { IsCovered: true }) return;
        // What has just come up first stands at what was there.
        _show.Play();
        foreach (var (label, now) in _running) label.Set(now, isImmediately: false);
        _running.Clear();
    }
}
