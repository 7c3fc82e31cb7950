namespace HollowLantern;

// How much the player's weapons deal in a second.
public partial class Game
{
    private readonly LargeNumber[] _dpsValues = new LargeNumber[DpsAverageTime];
    private int _dpsInput;
    private LargeNumber _prevDeal;

    /// <summary>The mean of the last half minute, or of fewer seconds soon after the start.</summary>
    public LargeNumber Dps { get; private set; }

    public void ClearDps()
    {
        Array.Clear(_dpsValues);
        _dpsInput = 0;
    }

    /// <summary>Once a second.</summary>
    public void RefreshDps()
    {
        var total = LargeNumber.Zero;
        foreach (var deal in _weaponDealMap.Values) total += deal;
        if (total < _prevDeal)
        {
            ClearDps();
            _prevDeal = total;
        }
        _dpsValues[_dpsInput % DpsAverageTime] = total - _prevDeal;
        _prevDeal = total;
        _dpsInput++;

        var sum = LargeNumber.Zero;
        foreach (var value in _dpsValues) sum += value;
        Dps = sum / Math.Min(_dpsInput, DpsAverageTime);
    }
}
