namespace Engine;

/// <summary>What the keys do while the player writes.</summary>
public partial class InputField : IKeyTarget
{
    /// <summary>What an input method is still putting together; it isn't part of the text yet.</summary>
    private string _composed = "";

    void IKeyTarget.OnKey(in InputEvent input)
    {
        var before = Value;
        switch (input.Kind)
        {
            case InputKind.Composition:
                _composed = input.Text ?? "";
                break;
            case InputKind.Text:
                _composed = "";
                _editor.Insert(input.Text ?? "");
                break;
            case InputKind.KeyDown when _composed.Length == 0: // Else the keys steer the input method.
                Press(input);
                break;
        }
        if (Value != before) ReportChange();
        else Show();
    }

    void IKeyTarget.OnFocusLost()
    {
        if (_composed.Length > 0)
        {
            var composed = _composed;
            _composed = "";
            _editor.Insert(composed);
            ReportChange();
        }
        Show();
        RaiseState();
        _wiredEnd.Invoke(Value);
        Ended.Raise(Value, App.Log);
    }

    private void Press(in InputEvent input)
    {
        if (KeyTaker?.Invoke(input.Key) == true) return;
        var (isSelecting, isControl) = (input.IsShift, input.IsControl);
        switch (input.Key)
        {
            case Key.Left or Key.Right: _editor.Move(input.Key == Key.Left, byWord: isControl, isSelecting); break;
            case Key.Home or Key.Up: _editor.MoveTo(0, isSelecting); break;
            case Key.End or Key.Down: _editor.MoveTo(Value.Length, isSelecting); break;
            case Key.Backspace or Key.Delete: _editor.Delete(input.Key == Key.Backspace, byWord: isControl); break;
            case Key.A when isControl: _editor.SelectAll(); break;
            case Key.C when isControl: CopySelection(); break;
            case Key.V when isControl: _editor.Insert(App.Clipboard.Text); break;
            case Key.X when isControl && _editor.HasSelection:
                CopySelection();
                _editor.Delete(isBack: true);
                break;
            case Key.Escape: App.Keys.Focus = null; break;
            case Key.Enter: Submit(); break;
        }
    }

    private void CopySelection()
    {
        if (_editor.HasSelection) App.Clipboard.Text = _editor.Selection;
    }

    /// <summary>Does what Enter does.</summary>
    public void Submit()
    {
        _wiredSubmit.Invoke(Value);
        Submitted.Raise(Value, App.Log);
        if (IsFocused) App.Keys.Focus = null;
    }
}
