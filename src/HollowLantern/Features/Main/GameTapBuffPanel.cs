using Engine;

namespace HollowLantern;

/// <summary>Shows what the shots of the player's finger add to each other, while any are in the air.</summary>
public sealed class GameTapBuffPanel : GameContentsUI
{
    [Field] private TweenController? _tapBuff;
    [Field] private LocalizationText? _textTapBuff;

    private LargeNumber _tapBuffDisplay;

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is null && _tapBuff.Exists()) _tapBuff.HideImmediately();
    }

    protected override void OnUpdate()
    {
        var stack = GameData is null ? 0 : Game!.TapBuffStack;
        if (GameData is not null) Show(stack < 1 ? LargeNumber.Zero : Game!.TapBuffBonus);
        if (_tapBuff.Exists()) _tapBuff.Set(stack > 0, false);
    }

    private void Show(LargeNumber bonus)
    {
        if (bonus == _tapBuffDisplay) return;
        _tapBuffDisplay = bonus;
        if (_textTapBuff.Exists()) _textTapBuff.SetText($"+{bonus.Display(true)}%");
    }
}
