using Engine;

namespace HollowLantern;

/// <summary>The emblem of a league.</summary>
public sealed class LeaderboardTierIcon : UIComponent
{
    [Field] private IconLoader? _icon;

    /// <summary>What shines with each league, from none at all to the highest.</summary>
    [Field] private SceneObject?[] _fx = [];

    public void Set(MasterLeaderboardTierType tier)
    {
        if (_icon.Exists()) _icon.Load(new() { Type = MasterElementType.LeaderboardTier, Id = (int)tier });
        for (var i = 0; i < _fx.Length; i++) E.SetActive(_fx[i], i == (int)tier);
    }
}
