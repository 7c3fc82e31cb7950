using Engine;

namespace HollowLantern;

/// <summary>Each dimension has a sky of its own. Without being told, it shows the one in which the player lives.</summary>
public sealed class DimensionSky : Component
{
    [Field] private Image _image = null!;
    [Field] private Sprite[] _skies = [];

    private bool _isTold;

    /// <param name="dimension">Whose sky it is.</param>
    /// <param name="otherThan">A dimension that is seen right after it. There are fewer skies than dimensions, and these two must differ.</param>
    public void Show(int dimension, int? otherThan = null)
    {
        _isTold = true;
        Draw(otherThan % _skies.Length == dimension % _skies.Length ? dimension + 1 : dimension);
    }

    protected override void OnEnable()
    {
        if (!_isTold) Draw(UserData.Data.MainGame.DimensionRank);
    }

    private void Draw(int dimension) => _image.Sprite = _skies[dimension % _skies.Length];
}
