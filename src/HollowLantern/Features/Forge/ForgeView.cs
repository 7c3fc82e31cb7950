using Engine;

namespace HollowLantern;

/// <summary>A bench of the forge: what goes in, the work, and what comes out.</summary>
public sealed partial class ForgeView : GameContentsUI
{
    [Field] private int _slotIndex;
    [Field] private ToggleComponent? _toggleUnique, _toggleLocked, _toggleEmpty, _toggleLucky, _toggleReadyToMake, _toggleMaking, _toggleFinished;

    /// <summary>While the player holds a clock: on where one could help, and on where it does.</summary>
    [Field] private ToggleComponent? _toggleMagicClockUseMode, _toggleMagicClockAvailable;

    /// <summary>On while the player holds a clock that doesn't help here.</summary>
    [Field] private ToggleComponent? _toggleAside;
    [Field] private LocalizationText? _textLocked, _textRecipe, _textMakingTime, _textRemainTime;
    [Field] private Gauge? _gaugeProgress;
    [Field] private ElementView?[] _source = [];
    [Field] private ValueLabel?[] _sourceAmount = [];
    [Field] private ToggleComponent?[] _toggleSourceEmpty = [];
    [Field] private ElementView? _result;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = null!;

    public int SlotIndex => _slotIndex;

    private UserData.ForgeSlotData Slot => UserData.Data.ForgeSlots is { } slots && _slotIndex < slots.Count ? slots[_slotIndex] : default;

    protected override void OnEnable()
    {
        base.OnEnable();
        _save = UserData.Data;
        _save.OnUseMagicClockInForge += OnForgeChanged;
        _save.OnForgeLevelChanged += Refresh;
        UIManager.Instance.OnTimeSeconds += Refresh;
        ForgePanel.OnMagicClockUseModeChanged += Refresh;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _save.OnUseMagicClockInForge -= OnForgeChanged;
        _save.OnForgeLevelChanged -= Refresh;
        UIManager.Instance.OnTimeSeconds -= Refresh;
        ForgePanel.OnMagicClockUseModeChanged -= Refresh;
    }

    private void OnForgeChanged(int slotIndex) => Refresh();
    private void Refresh() => Refresh(Game);

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        var isSet = false;
        if (IsOpen()) isSet = ShowRecipe(Slot);
        var isClockHelping = isSet && ForgePanel.IsMagicClockUseMode && UserData.Data.IsForgeMagicClockAvailable(_slotIndex) == ResultCode.Success;
        E.SetToggle(_toggleMagicClockAvailable, isClockHelping);
        E.SetToggle(_toggleAside, ForgePanel.IsMagicClockUseMode && !isClockHelping);
        if (!isSet) E.SetToggle(_toggleMagicClockUseMode, false);
    }

    private bool IsOpen()
    {
        var level = UserData.Data.ForgeLevel;
        var isKnown = M.Data.TryGetForge(level, out var row);
        var isOpen = isKnown && _slotIndex < row.SlotCount;
        E.SetToggle(_toggleLocked, !isOpen);
        if (!isKnown) E.SetTextArgument(_textLocked, "-");
        for (; !isOpen && isKnown && level <= M.ForgeLevelMax; level++)
        {
            if (!M.Data.TryGetForge(level, out var next) || next.SlotCount <= _slotIndex) continue;
            E.SetTextArgument(_textLocked, level);
            break;
        }
        return isOpen;
    }

    private bool ShowRecipe(UserData.ForgeSlotData slot)
    {
        var isSet = M.Data.TryGetForgeRecipe(slot.Id, out var recipe);
        var isEnough = isSet && UserData.Data.IsForgeSourceEnough(slot.Id) == ResultCode.Success;
        E.SetToggle(_toggleEmpty, !isSet);
        E.SetToggle(_toggleUnique, isSet && recipe.IsUnique);
        E.SetToggle(_toggleLucky, isSet && slot.IsLucky);
        E.SetToggle(_toggleReadyToMake, isEnough);
        E.SetToggle(_toggleMaking, isSet && slot.IsMaking);
        E.SetToggle(_toggleFinished, isSet && slot.IsMakingFinished);
        if (!isSet)
        {
            E.SetToggle(_toggleSourceEmpty, true);
            return false;
        }
        E.SetToggle(_toggleMagicClockUseMode, ForgePanel.IsMagicClockUseMode && !recipe.IsUnique);
        E.SetTextKey(_textRecipe, $"name_forge_{slot.Id}");
        ForgeSources.Show(slot.Id, _source, _sourceAmount, _toggleSourceEmpty);

        // What is made already is there to be had, whatever is left for the next one.
        var product = recipe.GetElementInfo();
        product.IsDimmed = !slot.IsMaking && !isEnough;
        if (slot.IsLucky) product.FreeCount *= 2;
        E.SetInfo(_result, product);
        ShowTime(slot, recipe);
        return true;
    }

    private void ShowTime(UserData.ForgeSlotData slot, MasterForgeRecipe recipe)
    {
        if (slot.IsMaking)
        {
            var (total, remain) = ((slot.FinishTimestamp - slot.StartTimestamp).TotalSeconds, Math.Max(0, slot.MakingRemainSeconds));
            E.SetText(_textMakingTime, C.GetTimeDigit(total));
            E.SetText(_textRemainTime, C.GetTimeDigit(remain));
            E.SetGauge(_gaugeProgress, (float)(total - remain), 0, (float)total);
        }
        else E.SetText(_textMakingTime, C.GetTimeDigit(Math.Floor(recipe.Time / ForgePace.Speed)));
    }
}
