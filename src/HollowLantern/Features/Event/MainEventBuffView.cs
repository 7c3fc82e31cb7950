using Engine;

namespace HollowLantern;

/// <summary>A buff of a festival, and how long it still works.</summary>
public sealed class MainEventBuffView : UIComponent
{
    [Field] private ElementView? _view;
    [Field] private ToggleComponent? _toggleActive;
    [Field] private LocalizationText? _textRemainTime, _textEffect;
    [Field] private WiredEvent _onBuff;

    private UserData _save = UserData.Data;

    public MasterItemStat Master { get; private set; }

    public void Set(int id)
    {
        Master = M.Data.ItemStatList.Find(row => row.Id == id);
        if (Master.ByteBuffer is null) return;
        E.SetInfo(_view, new() { Type = MasterElementType.EventBuff, Id = id, Grade = Master.Grade.ToExtended() });
        E.SetText(_textEffect, Localization.GetItemDesc(id, 0, Master.Grade));
        RefreshTime();
    }

    public void InvokeOnBuff() => _onBuff.Invoke();

    protected override void OnEnable()
    {
        _save = UserData.Data;
        _save.OnItemStateChanged += OnItemStateChanged;
        UIManager.Instance.OnTimeSeconds += RefreshTime;
        RefreshTime();
    }

    protected override void OnDisable()
    {
        _save.OnItemStateChanged -= OnItemStateChanged;
        UIManager.Instance.OnTimeSeconds -= RefreshTime;
    }

    private void OnItemStateChanged(int id, MasterStandardGradeType grade)
    {
        if (Master.ByteBuffer is not null && id == Master.Id) RefreshTime();
    }

    private void RefreshTime()
    {
        if (Master.ByteBuffer is null) return;
        var isKnown = UserData.Data.ActiveItems.TryGetValue(Master.Id, out var item);
        if (isKnown) E.SetText(_textRemainTime, C.GetTimeDigit(item.RemainTimeSeconds, C.TimeUnit.Seconds));
        E.SetToggle(_toggleActive, isKnown && item.RemainTimeSeconds > 0);
    }
}
