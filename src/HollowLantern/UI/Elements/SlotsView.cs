using Engine;

namespace HollowLantern;

/// <summary>A thing that holds others in its slots: the grade of each, and the thing itself in the best of them.</summary>
public abstract class SlotsView : UIComponent
{
    [Field] private ElementView _emptyView = null!, _view = null!;

    /// <summary>On while any slot is filled.</summary>
    [Field] private ToggleComponent? _toggleActive;
    [Field] private Image[] _previews = [];
    [Field] private GradeAsset _previewIcons = null!;

    /// <param name="type">Artifact or gear.</param>
    /// <param name="grades">Of each slot: 0 for an empty one, below that for one that is closed.</param>
    private protected void Show(MasterElementType type, int id, int[]? grades)
    {
        Object.SetActive(id != 0);
        if (id == 0) return;
        _emptyView.Info = new() { Type = type, Id = id, Grade = (MasterExtendedGradeType)1 };
        for (var i = 0; i < _previews.Length; i++)
        {
            var grade = grades is not null && i < grades.Length ? grades[i] : 0;
            _previews[i].Enabled = grade != 0;
            if (grade != 0) _previews[i].Sprite = _previewIcons.Get((MasterExtendedGradeType)Math.Max(grade, 0));
        }
        var best = Math.Max(grades is { Length: > 0 } ? grades.Max() : 0, 0);
        if (best > 0) _view.Info = new() { Type = type, Id = id, Grade = (MasterExtendedGradeType)best };
        E.SetToggle(_toggleActive, best > 0);
    }
}
