using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>
/// The square that the bricks stand on. They come as a board, all at once, or in lines that move down; and the field knows
/// where shots begin and where they can be aimed.
/// </summary>
public sealed partial class GameField : GameSystem
{
    public enum BlockCreationModeType { Board = 0, Line = 1 }

    /// <summary>A slot: bricks lie.</summary>
    public static readonly Vector2 NormalBlockSize = new(2f, 1f), NormalBlockSizeHalf = NormalBlockSize * 0.5f;

    /// <summary>Drawn as large as the field, but for these offsets.</summary>
    [Field] private SpriteRenderer? _skin;
    [Field] private List<SpriteRenderer> _board = [];
    [Field] private Vector2 _skinSizeOffset, _boardSizeOffset;

    /// <summary>Played when a board gives way to the next one.</summary>
    [Field] private TweenController? _tweenFieldChange;

    /// <summary>Grows with the field.</summary>
    [Field] private Transform? _boardSizeScale;

    /// <summary>Looks equally large on the screen, however many bricks the field has.</summary>
    [Field] private Transform? _scaleFixed;
    [Field] private int _scaleStandardFieldSize = 1;
    [Field] private ToggleComponent? _togglePowerSaving;

    /// <summary>Sequence ids of the bricks that stand, and of those that broke in this frame.</summary>
    private readonly HashSet<int> _blocks = [];
    private readonly List<int> _brokenBlocks = [];
    private readonly List<int> _blockIds = [];

    private readonly Action<GameBlock, GameEntity.Property> _onConfig;

    public GameField() => _onConfig = OnConfig;

    /// <summary>A brick was made ready; its values may still be changed.</summary>
    public event Action<GameBlock, GameEntity.Property>? OnConfigBlock;

    public BlockCreationModeType BlockCreationMode { get; private set; }

    /// <summary>More bricks are coming.</summary>
    public bool IsCreating { get; private set; }
    public bool IsEmpty => _blocks.Count == 0;

    public new Rect Rect { get; private set; }
    public MinMaxFloat RangeX { get; private set; }
    public MinMaxFloat RangeY { get; private set; }

    /// <summary>What leaves this is out of the battle.</summary>
    public Rect OuterRect { get; private set; }

    /// <summary>Which bricks the board was made of, broken ones too.</summary>
    public IReadOnlyList<int> ForEachBlockIds() => _blockIds;

    public void SetBlockCreationMode(BlockCreationModeType type) => BlockCreationMode = type;

    public override void Init(Game game)
    {
        base.Init(game);
        _lineDistanceTagTemplate.OrNull()?.Object.SetActive(false);
    }

    public override void PreReady()
    {
        BoardNumber = _lineDistanceTag = 0;
        _blocks.Clear();
        _brokenBlocks.Clear();
        if (_tweenFieldChange.Exists()) _tweenFieldChange.ShowImmediately();
    }

    public override void PostReady()
    {
        if (BlockCreationMode == BlockCreationModeType.Line) ProcessLineCreation();
    }

    public override void OnStartGame()
    {
        OnSpecSettingChanged(_game.SpecSetting);
        _game.OnSpecSettingChanged += OnSpecSettingChanged;
    }

    public override void Process()
    {
        if (BlockCreationMode == BlockCreationModeType.Line) ProcessLineCreation();
        foreach (var broken in _brokenBlocks) _blocks.Remove(broken);
        _brokenBlocks.Clear();
        if (BlockCreationMode == BlockCreationModeType.Board) ProcessNextBoard();
    }

    public override void OnCloseGame()
    {
        StopBoard();
        _nextBoard.OrNull()?.Clear();
        _game.OnSpecSettingChanged -= OnSpecSettingChanged;
    }

    /// <summary>Its bricks stay counted until the frame's end: others of this frame may still ask for them.</summary>
    public void OnInvalidateBlock(GameBlock block) => _brokenBlocks.Add(block.SequenceId);

    public void RemoveAllBlocks(bool isImmediately)
    {
        if (BoardNumber > 0 && !isImmediately && _tweenFieldChange.Exists())
        {
            _tweenFieldChange.HideImmediately();
            _tweenFieldChange.Show();
        }
        foreach (var id in _blocks)
            if (_game.GetEntity(id, out var block) && block.IsActive) block.Deactivate();
    }

    private void CreateBlock(int id, Vector2 position)
    {
        if (_game.CreateBlock(id, position, _onConfig) is not { } block) return;
        _blocks.Add(block.SequenceId);
        _blockIds.Add(block.BlockId);
    }

    /// <summary>Gives a new brick its health.</summary>
    public void OnConfig(GameBlock block, GameEntity.Property property)
    {
        if (!M.Data.TryGetBlock(block.BlockId, out var row)) return;
        property.Team = Game.BlockTeam;
        property.HpMax = _game.GetBlockHp(row);
        property.NoCreationAnim = BlockCreationMode == BlockCreationModeType.Line;
        OnConfigBlock?.Invoke(block, property);
    }

    private void OnSpecSettingChanged(UserConfig.SpecSettingType setting)
    {
        if (_togglePowerSaving.Exists()) _togglePowerSaving.IsOn = setting != UserConfig.SpecSettingType.Normal;
    }
}
