namespace HollowLantern;

/// <summary>The board of a festival: its record knows where the token stands.</summary>
public sealed class NewBoardGamePanel : BoardPanel
{
    private UserEvent.BoardGameData Data => Festival.BoardGame ?? Festival.CreateBoardGameData();

    protected override int Position { get => Data.Position; set => Data.SetPosition(value); }
    protected override int Stack { get => Data.Stack; set => Data.SetStack(value); }

    protected override void Save() => MainManager.ReserveLocalSave();
}
