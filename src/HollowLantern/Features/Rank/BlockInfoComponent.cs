using System.Globalization;
using Engine;

namespace HollowLantern;

/// <summary>A kind of brick: what it takes, what it pays and how often it comes.</summary>
public sealed class BlockInfoComponent : UIComponent
{
    [Field] private IconLoader?[] _icon = [];
    [Field] private LocalizationText? _textName, _textHp, _textGold, _textChance, _textHighChance, _textRemainCount;

    /// <summary>It takes the place of several.</summary>
    [Field] private ToggleComponent? _toggleLarge;

    /// <param name="chances">One for each that a board may hold; null when that isn't told.</param>
    /// <param name="highChance">On the boards that are better than others.</param>
    public void Set(Game game, int id, decimal[]? chances, decimal highChance)
    {
        foreach (var icon in _icon)
            if (icon.Exists()) icon.Load(new() { Type = MasterElementType.Brick, Id = id });

        if (M.Data.TryGetBlock(id, out var block))
        {
            E.SetTextKey(_textName, Localization.GetNameKey(block.Name));
            if (!block.IsSpecial) E.SetText(_textGold, game.GetBlockGold(block).Display());
            E.SetText(_textHp, game.GetBlockHp(block).Display(true));

            var isUsedUp = ShowRemaining(game, block);
            E.SetText(_textChance, isUsedUp || chances is null ? "-" : string.Join(" / ", chances.Select(static chance => Percent(chance))));
            if (isUsedUp) highChance = 0m;
            E.SetText(_textHighChance, Percent(highChance));
        }
        else
        {
            foreach (var text in (LocalizationText?[])[_textName, _textHp, _textGold, _textChance, _textHighChance, _textRemainCount]) E.SetText(text, "");
        }
        E.SetToggle(_toggleLarge, block.Width >= 2 || block.Height > 1);
        if (_textHighChance.Exists()) _textHighChance.Object.SetActive(highChance > 0m);
    }

    /// <summary>Tells how many still come today; true when there are none.</summary>
    private bool ShowRemaining(Game game, MasterBlock block)
    {
        if (!block.IsSpecial || block.DayLimit < 1)
        {
            E.SetText(_textRemainCount, "");
            return false;
        }
        var count = game.GameData.GetBlockData(block.Id).Count;
        E.SetTextKey(_textRemainCount, "today_remains", Math.Max(block.DayLimit - count, 0));
        return count >= block.DayLimit;
    }

    private static string Percent(decimal chance) => (Math.Min(chance, 1m) * 100m).ToString("0.###", CultureInfo.InvariantCulture) + "%";
}
