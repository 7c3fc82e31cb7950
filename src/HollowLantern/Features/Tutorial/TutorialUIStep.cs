using Engine;

namespace HollowLantern;

/// <summary>Waits until a screen is open.</summary>
public sealed class TutorialUIStep : TutorialStep
{
    /// <summary>Name of the screen's class.</summary>
    [Field] private string _typeName = "";

    private Type? _type;

    public override void OnActivate() => _type = App.Types.Find<UIBase>(_typeName);
    public override bool IsDone() => base.IsDone() && UIManager.Instance.GetOpenedUI(_type, out _);
}
