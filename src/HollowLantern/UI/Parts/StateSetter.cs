using Engine;

namespace HollowLantern;

/// <summary>Lets a template remember something in the save.</summary>
public class StateSetter : Component
{
    [Field] private string _id = "";

    public void SetState(long value) => UserData.Data.SetState(new() { Id = _id, Value = value });
}
