using Engine;

namespace HollowLantern;

/// <summary>Shows how full the battery is. On a machine without one it keeps what the template says, and shows no band.</summary>
public class BatteryIndicator : Component
{
    /// <summary>What is shown up to a level.</summary>
    public sealed class BandInfo
    {
        public float Battery;
        public List<SceneObject> Targets = [];
    }

    [Field] private float _battery;
    [Field] private Gradient _gradient = new();
    [Field] private List<Graphic> _graphic = [];
    [Field] private List<Gauge> _gauge = [];
    [Field] private List<LocalizationText> _text = [];

    /// <summary>In rising order; the first that is high enough counts.</summary>
    [Field] private List<BandInfo> _infos = [];

    private int? _index;
    private int _batteryInt = -1;

    /// <summary>From 0 to 1; null without a battery.</summary>
    protected virtual float? ReadBattery() => App.Device.Battery;

    protected override void OnEnable()
    {
        UIManager.Instance.OnTimeSeconds += Refresh;
        Refresh();
    }

    protected override void OnDisable() => UIManager.Instance.OnTimeSeconds -= Refresh;

    private void Refresh()
    {
        var read = ReadBattery();
        _battery = read ?? _battery;
        ShowBand(read is null ? -1 : _infos.FindIndex(info => info.Battery >= _battery));
        // A little more, since 0.53 is a little less than 53 hundredths.
        var percent = (int)(_battery * 100f + 0.001f);
        if (percent != _batteryInt)
        {
            _batteryInt = percent;
            E.SetText(_text, $"{percent}%");
        }
        E.SetColor(_graphic, _gradient.Evaluate(_battery));
        E.SetGauge(_gauge, _battery);
    }

    private void ShowBand(int index)
    {
        if (index == _index) return;
        _index = index;
        for (var i = 0; i < _infos.Count; i++) E.SetActive(_infos[i].Targets, i == index);
    }
}
