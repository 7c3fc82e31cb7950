using Engine;
using QuenAsset;

namespace HollowLantern;

/// <summary>Tells once that something has opened here. The save remembers that it was read.</summary>
public sealed class ContentNotice : UIComponent
{
    /// <summary>What must be open for the notice to be seen.</summary>
    [Field] private ContentsType _contents;

    /// <summary>Above 0 once it was read.</summary>
    [Field] private long _stateId;
    [Field] private UIPanel _panel = null!;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = UserData.Data;

    /// <summary>For templates: it has been read.</summary>
    public void OnClickRead()
    {
        if (UserData.Data.GetNumberStateValue(_stateId) > 0) return;
        UserData.Data.SetNumberState(_stateId, 1);
        _panel.Hide();
    }

    protected override void OnEnable()
    {
        _save = UserData.Data;
        _save.OnUnlockedContentsChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable() => _save.OnUnlockedContentsChanged -= Refresh;

    private void Refresh() => _panel.Set(UserData.Data.IsUnlockedContents(_contents) && UserData.Data.GetNumberStateValue(_stateId) == 0, isImmediately: true);
}
