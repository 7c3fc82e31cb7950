namespace HollowLantern;

public partial class UserData
{
    public partial class GameData
    {
        /// <summary>Lines that are sold level by level for one currency, as an assist walks through them.</summary>
        private abstract record SoldLines(Purse Purse)
        {
            protected abstract int LineCount { get; }
            protected virtual bool IsOpen(GameData game, UpgradeStatus? upgradeStatus, int line) => true;

            /// <summary>False without a next level.</summary>
            protected abstract bool TryPrice(
                GameData game, UpgradeStatus? upgradeStatus, int line, LargeNumber resource, int upgradeCount, out LargeNumber cost, out int levels);

            protected abstract void Add(GameData game, int line, int levels);

            /// <param name="ratio">The share of the currency that may be spent.</param>
            public bool IsAssistAvailable(GameData game, UpgradeStatus? upgradeStatus, double ratio)
            {
                var budget = Purse.Held(game) * ratio;
                for (var line = 0; line < LineCount; line++)
                {
                    if (IsOpen(game, upgradeStatus, line) && TryPrice(game, upgradeStatus, line, budget, 1, out var cost, out _) && cost <= budget) return true;
                }
                return false;
            }

            /// <summary>
            /// Gives each open line an equal share. One whose next level is dearer still gets it while the whole budget covers it and the
            /// currency lasts, so what nobody could buy now, nobody could buy with a larger share either.
            /// </summary>
            /// <returns>The levels bought.</returns>
            public int Assist(GameData game, UpgradeStatus? upgradeStatus, double ratio)
            {
                var (open, bought) = (0, 0);
                for (var line = 0; line < LineCount; line++)
                {
                    if (IsOpen(game, upgradeStatus, line)) open++;
                }
                if (open == 0) return 0;
                var budget = Purse.Held(game) * ratio;
                var share = budget / open;
                for (var line = LineCount - 1; line >= 0; line--)
                {
                    if (!IsOpen(game, upgradeStatus, line)) continue;
                    if (!TryPrice(game, upgradeStatus, line, share, 0, out var cost, out var levels) || cost > budget) continue;
                    if (Purse.Modify(game, -cost) != ResultCode.Success) continue;
                    Add(game, line, levels);
                    bought += levels;
                }
                return bought;
            }
        }
    }
}
