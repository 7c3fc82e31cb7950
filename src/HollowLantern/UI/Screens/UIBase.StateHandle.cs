using Engine;

namespace HollowLantern;

public partial class UIBase
{
    /// <summary>Follows a screen; a routine that yields it goes on when the screen has closed, or at once when there is none.</summary>
    public sealed class StateHandle : WaitObject
    {
        private UIBase? _ui;

        public UIStateType State { get; private set; }

        public override bool IsWaiting => State is not (UIStateType.Closed or UIStateType.Error);

        public void Set(UIBase? ui)
        {
            if (!ui.Exists())
            {
                State = UIStateType.Error;
                return;
            }
            _ui = ui;
            ui.OnUIStateChanged += Follow;
        }

        private void Follow(UIStateType state)
        {
            if (_ui is null) return;
            State = state;
            if (state != UIStateType.Closed) return;
            _ui.OnUIStateChanged -= Follow;
            _ui = null;
        }
    }
}
