using Engine;

namespace HollowLantern;

/// <summary>A place of a holder: closed, empty, or with a copy that glows in its colour.</summary>
public sealed class ItemPlaceView : UIComponent
{
    [Field] private ElementView _view = null!;
    [Field] private SceneObject _closed = null!, _empty = null!, _chosen = null!;

    /// <summary>What runs while a copy is in it.</summary>
    [Field] private SceneObject? _filled;

    public event Action? OnSelect;

    /// <summary>For templates.</summary>
    public void OnClickButton() => OnSelect?.Invoke();

    internal void Show(ItemKind kind, int id, ItemPlace place, bool isChosen)
    {
        _view.Info = place.IsEmpty ? default : ElementInfo.FromElementId(kind.Copy(new(id, place.Grade), place.Index));
        _closed.SetActive(!place.IsUnlocked);
        _empty.SetActive(place is { IsUnlocked: true, IsEmpty: true });
        _chosen.SetActive(isChosen);
        E.SetActive(_filled, !place.IsEmpty);
    }
}

/// <summary>A holder on the shelf. Its nine stones tell how full it is, and how good.</summary>
public sealed class ItemHolderView : SlotsView
{
    [Field] private LocalizationText? _textName;

    /// <summary>What runs while there is anything in it.</summary>
    [Field] private SceneObject? _running;

    private readonly int[] _grades = new int[9];
    private int _id;

    public event Action<int>? OnSelect;

    /// <summary>For templates.</summary>
    public void OnClickButton() => OnSelect?.Invoke(_id);

    internal void Show(UserData.IReadOnlyGameData data, ItemKind kind, int id)
    {
        _id = id;
        for (var i = 0; i < _grades.Length; i++)
        {
            var place = data.GetPlace(kind, id, i);
            _grades[i] = place.IsUnlocked ? (int)place.Grade : -1;
        }
        Show(kind.Element, id, _grades);
        E.SetActive(_running, Array.Exists(_grades, static grade => grade > 0));
        if (_textName.Exists()) ElementTexts.ShowName(_textName, kind.Copy(new(id, MasterExtendedGradeType.Common), 0));
    }
}

/// <summary>One of the things that a holder gives in all.</summary>
public sealed class ItemBonusView : UIComponent
{
    [Field] private IconLoader _icon = null!;
    [Field] private LocalizationText _textDesc = null!;

    /// <summary>Burns while there is any of it.</summary>
    [Field] private SceneObject _lamp = null!;

    internal void Show(ItemBonus bonus, double factor, string color)
    {
        Object.SetActive(bonus.Type != default);
        if (bonus.Type == default) return;
        _lamp.SetActive(bonus.Value > 0.0);
        E.LoadIcon(_icon, new ElementId { Type = MasterElementType.Bonus, Id = (int)bonus.Type });
        _textDesc.SetLocalizeFunction(() =>
            Localization.GetUpgradeDesc(1, false, _ => bonus.Type, 1, _ => bonus.ValueType, (_, _) => bonus.Value * factor, color));
    }
}
