using Engine;

namespace HollowLantern;

/// <summary>
/// A board that no festival takes along: states of the save know where the token stands. It waits for a board outside of festivals;
/// no page has one yet.
/// </summary>
public sealed class BoardGamePanel : BoardPanel
{
    [Field] private string _stateId = null!;

    protected override int Position { get => (int)UserData.Data.GetStateValue(GetCellStateId()); set => UserData.Data.SetState(GetCellStateId(), value); }
    protected override int Stack { get => (int)UserData.Data.GetStateValue(GetStackStateId()); set => UserData.Data.SetState(GetStackStateId(), value); }

    public string GetCellStateId() => _stateId + "_cell";
    public string GetStackStateId() => _stateId + "_stack";
}
