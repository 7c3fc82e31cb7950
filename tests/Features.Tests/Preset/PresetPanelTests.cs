using Engine;
using MasterData;
using QuenAsset;
using static HollowLantern.Features.Tests.GameRun;

namespace HollowLantern.Features.Tests;

public sealed class PresetPanelTests : IClassFixture<GameRun>
{
    private readonly GameRun _run;
    private readonly PresetPanel _panel;
    private readonly UserPreset.PresetDataSet _presets;

    /// <summary>What the screen around the panel has; it takes no more than nine signs.</summary>
    private string? _state = "ok first";
    private string? _drawn;
    private bool? _wasForced;
    private int _looks;

    public PresetPanelTests(GameRun run)
    {
        _run = run;
        _panel = run.App.Scene.Instantiate(run.App.Resources.Load<Template>("Pieces/Presets")!).Get<PresetPanel>()!;
        _panel.Set(() => _state, IsValid, Apply, preset => $"{preset.Name}: {preset.Data}", Draw);
        _presets = UserData.Data.Preset.GetOrCreate("");
        while (_presets.List.Count > 1) _presets.Delete(0);
        _presets.Set(0, default);
        Open();
    }

    private string? DataOf(int index) => _presets.Get(index).Data;

    [Fact]
    public void Each_set_keeps_its_own_and_a_deleted_one_gives_way_to_its_neighbour()
    {
        Assert.Equal((5, "ok first"), (_presets.List.Count, DataOf(0)));
        Choose(1);
        Assert.Equal((null, true), (_state, _wasForced));
        _state = "ok other";
        Open();
        Choose(0);
        Assert.Equal(("ok first", "ok other", "ok first"), (_state, DataOf(1), _drawn));

        _panel.OnClickDelete();
        Confirm();
        Assert.Equal(("ok other", "ok other", 0, 5), (_state, DataOf(0), _presets.Selected, _presets.List.Count));

        // The others are empty: what the screen has stays.
        _panel.OnClickDelete();
        Confirm();
        Assert.Equal(("ok other", "ok other"), (_state, DataOf(0)));
    }

    [Fact]
    public void A_panel_that_nobody_has_set_up_yet_loses_nothing()
    {
        _panel.Set(null, null, null, null, null);
        Open();
        Choose(1);
        Choose(0);
        Assert.Equal("ok first", DataOf(0));
    }

    [Fact]
    public void A_name_has_twenty_characters_at_most_and_no_half_signs()
    {
        foreach (var (written, kept) in (ReadOnlySpan<(string, string)>)[("1234567890123456789012345", "12345678901234567890"), ("1234567890123456789🏮", "1234567890123456789")])
        {
            _panel.OnClickChangedName();
            var field = Part(_panel.Object, "name").Get<InputField>()!;
            field.Limit = 0;
            field.Value = written;
            field.Submit();
            Assert.Equal((kept, "ok first", false), (_presets.Get(0).Name, DataOf(0), field.Object.IsActive));
        }
    }

    [Fact]
    public void Names_follow_the_language_until_the_player_chooses_one()
    {
        var language = Localization.Language;
        _presets.SetName(2, "Boss 2");
        Localization.SetLanguage(LanguageType.Japanese);
        Open();
        var names = (_presets.Get(1).Name, _presets.Get(2).Name);
        Localization.SetLanguage(language);
        Open();
        Assert.Equal((("セット 1", "Boss 2"), "Set 1"), (names, _presets.Get(1).Name));
    }

    [Fact]
    public void Only_a_usable_text_of_the_clipboard_is_offered()
    {
        foreach (var (text, isOffered, looks) in (ReadOnlySpan<(string, bool, int)>)[("", false, 1), ("a letter", false, 1), (new('x', 5_000_000), false, 0), ("ok", true, 1), ("ok " + new string('x', 500), true, 1)])
        {
            (_looks, _run.App.Clipboard.Text) = (0, text);
            _panel.OnClickOpenImportPanel();
            Assert.Equal((isOffered, looks), (Part(_panel.Object, "found").IsActive, _looks));
        }
        _panel.CopyClipboardDataToImport();
        _run.Run(0.5);
        Assert.Equal(_run.App.Clipboard.Text, _drawn); // The picture stays when the sheet has come in.
    }

    [Fact]
    public void A_set_goes_out_with_or_without_its_name_and_comes_in_without_force()
    {
        _panel.OnClickOpenExportPanel();
        _panel.OnClickExport();
        Assert.Equal($"{_presets.Get(0).Name}: ok first", _run.App.Clipboard.Text);
        _panel.OnClickExportIncludeNameOption();
        _panel.OnClickExport();
        Assert.Equal("ok first", _run.App.Clipboard.Text);
        _panel.OnClickExportIncludeNameOption();

        _panel.OnClickOpenImportPanel();
        Part(_panel.Object, "data").Get<InputField>()!.Value = "ok but too long";
        _panel.OnClickImport();
        Confirm();
        Assert.Equal(("ok but to", "ok but to", false), (_state, DataOf(0), _wasForced));
    }

    [Fact]
    public void The_lights_stand_around_the_middle()
    {
        var preview = Part(_panel.Object, "preview").Get<PresetPreview>()!;
        preview.Set(new(3, 2, [new(false, MasterExtendedGradeType.Rare)]));
        var gap = 20f;
        var lights = preview.Object.Children.Where(light => light.IsActive).Select(light => light.Rect!.AnchoredPosition / gap);
        Assert.Equal([new(-1, 0.5f), new(0, 0.5f), new(1, 0.5f), new(-1, -0.5f), new(0, -0.5f), new(1, -0.5f)], lights);
        preview.Set(default);
        Assert.DoesNotContain(preview.Object.Children, light => light.IsActive);
    }

    private bool IsValid(string? text)
    {
        _looks++;
        return text?.StartsWith("ok") == true;
    }

    private bool Apply(string? text, bool force)
    {
        _wasForced = force;
        _state = text?.Length > 9 ? text[..9] : text;
        return _state == text;
    }

    private PresetPreview.PreviewData Draw(string? text)
    {
        _drawn = text;
        return default;
    }

    private void Open()
    {
        var tween = Part(_panel.Object, "tween").Get<TweenController>()!;
        tween.HideImmediately();
        tween.Show();
        _run.Run(0.4);
    }

    private void Choose(int index)
    {
        var views = new List<PresetView>();
        _panel.Object.GetAllBelow(views);
        views.Single(view => view.Index == index).OnClickButton();
    }

    private void Confirm()
    {
        _run.RunUntil(() => UIManager.Instance.GetOpenedUI<UICommon>() is { State: UIPanel.StateType.Shown }, limit: 2);
        UIManager.Instance.GetOpenedUI<UICommon>()!.OnClickConfirm();
        _run.Run(0.5);
        Assert.Empty(_run.Errors);
    }
}
