using Engine;

namespace HollowLantern;

/// <summary>Names, and the way to other players and back.</summary>
public sealed partial class PresetPanel
{
    private const int LongestName = 20, LongestSample = 32;

    /// <summary>Whatever is longer is no arrangement, and isn't even looked at: anything may lie on the clipboard.</summary>
    private const int LongestText = 10_000;

    [Field] private InputField? _inputName;
    [Field] private ToggleComponent? _toggleNameEdit;

    [Field] private TweenController? _tweenImport;
    [Field] private InputField? _inputImportData;
    [Field] private ToggleComponent? _toggleImportClipboardData;
    [Field] private LocalizationText? _textImportClipboardData;

    [Field] private TweenController? _tweenExport;
    [Field] private ToggleComponent? _toggleIncludeName;
    [Field] private LocalizationText? _textExportData;

    private static bool IsNameIncluded => UserData.Data.GetNumberStateValue(UserState.UI_Preset_DataOnly) == 0;

    private bool HasData => !string.IsNullOrEmpty(_selectedData.Data);

    public void OnClickChangedName()
    {
        if (!_selectedView.Exists() || !_inputName.Exists()) return;
        E.SetToggle(_toggleNameEdit, true);
        _inputName.Value = _selectedData.Name ?? "";
        _inputName.Focus();
    }

    public void OnClickOpenImportPanel()
    {
        if (_tweenImport.Exists()) _tweenImport.Show();
        if (_inputImportData.Exists()) _inputImportData.Value = "";
        var text = App.Clipboard.Text;
        var isUsable = text.Length <= LongestText && _funcDataValidation?.Invoke(text) == true;
        if (isUsable) E.SetText(_textImportClipboardData, $"{Localization.Get("preset_clipboard_data")}\n{(text.Length > LongestSample ? Cut(text, LongestSample) + "..." : text)}");
        E.SetToggle(_toggleImportClipboardData, isUsable);
    }

    public void CopyClipboardDataToImport()
    {
        if (_inputImportData.Exists()) _inputImportData.Value = Cut(App.Clipboard.Text, LongestText);
    }

    public void OnClickImport()
    {
        if (!_inputImportData.Exists() || _funcBuildData is null || _funcDataValidation is null || _funcApplyData is null) return;
        var text = _inputImportData.Value;
        if (string.IsNullOrWhiteSpace(text)) UIManager.Instance.ShowToastTextKey("preset_import_error_no_data");
        else if (!_funcDataValidation(text)) UIManager.Instance.ShowToastTextKey("preset_validation_failed");
        else UICommon.OpenButton2TextKey("preset", "preset_import_alert", _ => Import(text));
    }

    public void OnClickOpenExportPanel()
    {
        if (!HasData)
        {
            UIManager.Instance.ShowToastTextKey("preset_export_error_no_data");
            return;
        }
        if (_tweenExport.Exists()) _tweenExport.Show();
        RefreshExport();
    }

    public void OnClickExport()
    {
        if (!_textExportData.Exists()) return;
        if (!HasData)
        {
            UIManager.Instance.ShowToastTextKey("preset_export_error_no_data");
            return;
        }
        App.Clipboard.Text = _textExportData.Text!.Content;
        UIManager.Instance.ShowToastTextKey("data_copied");
        RefreshState();
    }

    public void OnClickExportIncludeNameOption()
    {
        UserData.Data.SetNumberState(UserState.UI_Preset_DataOnly, IsNameIncluded ? 1 : 0);
        E.SetToggle(_toggleIncludeName, IsNameIncluded);
        RefreshExport();
    }

    private void ListenToInputs()
    {
        if (_inputName.Exists())
        {
            _inputName.Submitted += Rename;
            _inputName.Ended += _ => Refresh();
        }
        if (_inputImportData.Exists())
        {
            _inputImportData.Limit = LongestText;
            _inputImportData.Changed += Draw;
        }
        if (_tweenImport.Exists())
        {
            _tweenImport.HideImmediately();
            _tweenImport.OnStateChanged += _ => PreviewImport();
        }
        if (_tweenExport.Exists()) _tweenExport.HideImmediately();
    }

    /// <summary>What was pasted while the panel was on its way in stays in the picture.</summary>
    private void PreviewImport()
    {
        if (IsOpen(_tweenImport) && _inputImportData.Exists() && _inputImportData.Value.Length > 0) Draw(_inputImportData.Value);
        else RefreshPreview();
    }

    private void Rename(string name)
    {
        if (!_selectedView.Exists()) return;
        _preset.SetName(_selectedView.Index, Cut(name, LongestName));
        Refresh();
    }

    private void Import(string text)
    {
        if (!this.Exists()) return;
        UIManager.Instance.ShowToastTextKey(_funcApplyData!(text, false) ? "data_imported" : "data_imported_diff");
        TakeState();
        RefreshState();
        RefreshPreview();
    }

    private void RefreshExport() =>
        E.SetText(_textExportData, IsNameIncluded && _funcFormatDataWithName is { } format ? format(_selectedData) : _selectedData.Data);

    /// <summary>Never half a sign.</summary>
    private static string Cut(string text, int length) => text.Length <= length ? text : text[..(char.IsHighSurrogate(text[length - 1]) ? length - 1 : length)];
}
