using Engine;

namespace HollowLantern;

/// <summary>Lets a template remember something in the save.</summary>
public class StateSetter : Component
{
    [Field] private string _id = "";

    /// <summary>Remembers by itself that its page was seen.</summary>
    [Field] private bool _whenSeen;

    public void SetState(long value) => UserData.Data.SetState(new() { Id = _id, Value = value });

    protected override void OnEnable()
    {
        if (_whenSeen) SetState(1);
    }
}
