using System.Numerics;
using Engine;

namespace HollowLantern;

// Lines of bricks come down as the distance grows. Each line has its number, and stands that many rows above the start.
public sealed partial class GameField
{
    private const int TagPeriod = 10;

    /// <summary>How far before a line is due it is made, just out of sight.</summary>
    private const float LineLead = 0.999f;

    [Field] private GameLineDistanceTag? _lineDistanceTagTemplate;

    private static readonly int MainTexture = Material.IdOf("_MainTex");

    private Pool<GameLineDistanceTag>? _lineDistanceTagPool;
    private Material? _lineWallMaterial, _lineGroundMaterial;
    private float _lineWallMaterialWeight, _lineGroundMaterialWeight;
    private int _lineDistanceTag;

    /// <summary>As a double: far away, the step of one frame would be lost in a float.</summary>
    private double _lineDistance;

    /// <summary>Side of the field, and the rows of it that stay empty below.</summary>
    public int LineSize { get; private set; }
    public int LineBlank { get; private set; }

    /// <summary>Lines a second.</summary>
    public float LineProcessSpeed { get; private set; }

    /// <summary>The distance travelled, and how far it may grow for now.</summary>
    public float LineDistance => (float)_lineDistance;
    public int LineNumber { get; private set; }

    /// <summary>The distance at the start and a line more with each that came down since.</summary>
    public int LineCreatedNumber { get; private set; }

    /// <summary>Number of the line made last.</summary>
    public int LineCreationDistance { get; private set; }

    public void SetLineProcessSpeed(float value) => LineProcessSpeed = value;

    public void SetLineSize(int size, int blank)
    {
        (LineSize, LineBlank) = (size, blank);
        SetSize(size);
    }

    /// <summary>Fills the field with the lines that are seen at a distance.</summary>
    /// <param name="wallMaterialWeight">By how much of the texture it moves along with one line.</param>
    public void SetLineData(int distance, Material? wallMaterial, float wallMaterialWeight, Material? groundMaterial, float groundMaterialWeight)
    {
        LineNumber = LineCreatedNumber = distance;
        _lineDistance = distance;
        _lineDistanceTag = distance - distance % TagPeriod;
        (_lineWallMaterial, _lineWallMaterialWeight) = (wallMaterial, wallMaterialWeight);
        (_lineGroundMaterial, _lineGroundMaterialWeight) = (groundMaterial, groundMaterialWeight);
        for (var i = 0; i < LineSize - LineBlank; i++) CreateLine(distance + i);
    }

    /// <summary>Lets more lines come.</summary>
    public void AddLine(int count)
    {
        LineNumber += count;
        IsCreating = true;
    }

    private void CreateLine(int distance)
    {
        LineCreationDistance = distance;
        var ids = _game.GetLineBlocks(distance);
        for (var i = 0; i < LineSize / 2 && i < ids.Count; i++)
            if (ids[i] > 0) CreateBlock(ids[i], new(1 - LineSize / 2 + NormalBlockSize.X * i, FootOf(distance) + NormalBlockSizeHalf.Y));
    }

    private void ProcessLineCreation()
    {
        if (_lineDistance < LineNumber)
        {
            if (_lineDistance + LineLead > LineCreatedNumber) CreateLine(LineCreatedNumber++ + LineSize - LineBlank);
            var before = _lineDistance;
            _lineDistance = Math.Min(_lineDistance + _game.GameTime.DeltaTime * LineProcessSpeed, LineNumber);
            MoveDown((float)(_lineDistance - before));
        }
        if (_lineDistanceTag <= LineNumber + LineSize - LineBlank) PlaceTag();
        for (var i = 0; i < _lineDistanceTagPool?.Size; i++)
            if (_lineDistanceTagPool[i] is { IsUsing: true } tag && tag.Transform.Position.Y < Rect.YMin - LineSize * 0.5f) tag.Remove();
        IsCreating = _lineDistance < LineNumber;
    }

    private void MoveDown(float way)
    {
        foreach (var entity in _game.ForEachEntity(Game.BlockTeam))
            if (entity.EntityType == GameEntityType.Block) entity.SetTransform(entity.Transform.Position - new Vector3(0f, way, 0f));
        for (var i = 0; i < _lineDistanceTagPool?.Size; i++)
            if (_lineDistanceTagPool[i] is { IsUsing: true } tag) tag.Transform.Position -= new Vector3(0f, way, 0f);
        Scroll(_lineWallMaterial, way * _lineWallMaterialWeight);
        Scroll(_lineGroundMaterial, way * _lineGroundMaterialWeight);
    }

    private void PlaceTag()
    {
        _lineDistanceTag += TagPeriod;
        if (!_lineDistanceTagTemplate.Exists()) return;
        _lineDistanceTagPool ??= new(_lineDistanceTagTemplate, static copy => copy.Object.SetActive(false));
        var tag = _lineDistanceTagPool.Next;
        tag.Create(_lineDistanceTag);
        tag.Transform.Position = new(Rect.XMin, FootOf(_lineDistanceTag), 0f);
    }

    /// <summary>Height of a line's lower edge.</summary>
    private float FootOf(int distance) => Rect.YMin + LineBlank + (float)(distance - _lineDistance);

    private static void Scroll(Material? material, float way)
    {
        if (material.Exists()) material.SetTextureOffset(MainTexture, material.GetTextureOffset(MainTexture) + new Vector2(0f, way));
    }
}
