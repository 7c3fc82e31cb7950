using Engine;

namespace HollowLantern;

/// <summary>The furnace in its theatre: the more it holds, the higher the flames. Each rune that it eats leaves some ash.</summary>
public sealed class RagnarokFurnace : MachineUI
{
    /// <summary>On while there is something to burn; else the furnace looks cold.</summary>
    [Field] private ToggleComponent _toggleBurning = null!;
    [Field] private TimeComponent[] _moving = [];
    [Field] private RectTransform _fire = null!;
    [Field] private Image _glow = null!;

    /// <summary>A heap of ash below the grate, in steps by what the player has.</summary>
    [Field] private SceneObject[] _heaps = [];
    [Field] private LocalizationText? _textAsh;

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        base.Listen(save, game, isOn);
        save.OnRuneIncinerationAdded -= OnRuneIncinerationAdded;
        save.OnRuneIncinerated -= MarkChanged;
        save.OnAshChanged -= MarkChanged;
        if (!isOn) return;
        save.OnRuneIncinerationAdded += OnRuneIncinerationAdded;
        save.OnRuneIncinerated += MarkChanged;
        save.OnAshChanged += MarkChanged;
    }

    protected override void Draw(Game game, UserData.IReadOnlyGameData data)
    {
        var status = game.UpgradeStatus;
        var share = Math.Clamp(data.RuneIncineration / Math.Max(status.Get(MasterUpgradeType.RuneIncinerationCapacity, 1.0), 1.0), 0.0, 1.0);
        var isBurning = data.RuneIncineration > 0;
        _toggleBurning.IsOn = isBurning;
        foreach (var part in _moving) part.Enabled = isBurning;
        var size = 0.45f + 0.55f * MathF.Sqrt((float)share);
        _fire.LocalScale = new(size, size, 1f);
        _glow.Color = _glow.Color with { A = isBurning ? 0.3f + 0.35f * (float)share : 0f };

        // Ten times as much ash for each further heap.
        for (var i = 0; i < _heaps.Length; i++) _heaps[i].SetActive(data.Ash >= new LargeNumber(10.0).Pow(i * 2));
        var speed = isBurning ? status.Get(MasterUpgradeType.RuneIncinerationSpeed) : LargeNumber.Zero;
        E.SetTextKey(_textAsh, "per_second_str", "+" + (status.Get(MasterUpgradeType.Ash) * M.Data.RagnarokSetting.AshConversion * speed).Display(true));
    }

    private void OnRuneIncinerationAdded(UserData.IReadOnlyGameData data, long added) => MarkChanged(data);
}
