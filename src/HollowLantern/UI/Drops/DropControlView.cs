using Engine;

namespace HollowLantern;

/// <summary>A thing that can drop: how much weight the player gives it, and the chance that comes of it.</summary>
public sealed class DropControlView : ScrollComponent<DropControlView.ViewData>
{
    public readonly record struct ViewData(MasterDropControl Master);

    [Field] private IconLoader? _icon;
    [Field] private LocalizationText? _textName, _textValue, _textValueMin, _textValueMax, _textChance;
    [Field] private Gauge? _gaugeValue;

    /// <summary>On while the weight can still be lowered, or raised.</summary>
    [Field] private ToggleComponent? _toggleDown, _toggleUp;
    [Field] private WiredEvent _onValueChanged;

    private static UserData.IReadOnlyGameData? GameData => GameManager.Instance.GameData;

    public override void SetActive(bool isActive) => base.SetActive(isActive && Data.Master.ByteBuffer is not null);

    public void OnClickChangeLevel(int amount)
    {
        if (Data.Master.ByteBuffer is null || GameManager.Instance.Game is not { } game || !game.Exists()) return;
        var code = game.ModifyDropControlValue(Data.Master.Id, amount);
        if (code != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(code);
            return;
        }
        Refresh();
        _onValueChanged.Invoke();
    }

    public override void Refresh()
    {
        var row = Data.Master;
        if (row.ByteBuffer is null || GameData is not { } data) return;
        var (level, highest) = (LevelOf(data, row), data.GetDropControlUpgradeData(row.Id).Level);
        var (weight, most) = (row.GetValue(level), row.GetValue(highest));
        E.LoadIcon(_icon, new ElementId { Type = C.GetDataIdType(row.Id).ToMasterElementType(), Id = row.Id });
        E.SetTextKey(_textName, Localization.GetNameKey(row.Name));
        E.SetText(_textValue, $"{weight:0.##}");
        E.SetText(_textValueMin, "1");
        E.SetText(_textValueMax, $"{most:0.##}");
        E.SetGauge(_gaugeValue, (float)weight, 1f, (float)most);
        E.SetToggle(_toggleDown, level > 0);
        E.SetToggle(_toggleUp, level < highest);
        E.SetText(_textChance, $"{(decimal)weight * 100m / WeightOfAll(data, C.GetDataIdType(row.Id)):0.##}%");
    }

    protected override void OnEnable() => UserData.Data.OnDropControlValueChanged += OnDropControlValueChanged;
    protected override void OnDisable() => UserData.Data.OnDropControlValueChanged -= OnDropControlValueChanged;

    /// <summary>One change moves the chances of all.</summary>
    private void OnDropControlValueChanged(UserData.IReadOnlyGameData _, int id) => Refresh();

    private static int LevelOf(UserData.IReadOnlyGameData data, MasterDropControl row) => data.DropControlValues.GetValueOrDefault(row.Id);

    private static decimal WeightOfAll(UserData.IReadOnlyGameData data, DataIdType type)
    {
        var sum = 0m;
        foreach (var row in M.Data.DropControlList)
            if (C.GetDataIdType(row.Id) == type) sum += row.GetWeight(data);
        return sum;
    }
}
