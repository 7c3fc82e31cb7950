/*
 * On enabling, hands the text its chances as arguments in the order of the list, so the text must
 * number its gaps to match.
 */
using Engine;

namespace HollowLantern;

/// <summary>Puts a fixed chance of a game into the words of a text, in percent.</summary>
public sealed class GameChance : Component
{
    public enum ChanceType { Smash, Smith, SmithGold, SmithGolden, Photo, Bomb, Miner }

    [Field] private ChanceType[] _chances = [];
    [Field] private LocalizationText _text = null!;

    protected override void OnEnable() => _text.Arguments = [.. _chances.Select(static chance => (object)$"{Percent(chance):0.#}")];

    private static double Percent(ChanceType chance)
    {
        var setting = M.Data.MiniGameSetting;
        // These settings are percents already, but the miner's is a share above which a roll
        // doubles: 0.75 gives (1 - 0.75) * 100 = 25. A new type without an arm would land there
        // too.
        return chance switch
        {
            ChanceType.Smash => setting.SmashChance,
            ChanceType.Smith => setting.BrickSmithEnhanceChance,
            ChanceType.SmithGold => setting.BrickSmithGoldChance,
            ChanceType.SmithGolden => setting.BrickSmithGoldEnhanceChance,
            ChanceType.Photo => setting.TakePhotoDoubleChance,
            ChanceType.Bomb => setting.BombFishingDoubleChance,
            _ => (1 - M.Data.MiniGameMinerSetting.DoubleChance) * 100,
        };
    }
}
