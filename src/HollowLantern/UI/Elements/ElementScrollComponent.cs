using Engine;

namespace HollowLantern;

/// <summary>One element in a list; without an element it is not there.</summary>
public class ElementScrollComponent : ScrollComponent<ElementScrollComponent.ViewData>, ICell<ElementScrollComponent>
{
    public struct ViewData
    {
        public ElementInfo Info;

        /// <summary>Something can be done with it now.</summary>
        public bool IsHighlighted;

        /// <summary>The player hasn't seen it yet.</summary>
        public bool IsNew;
    }

    [Field] private ElementView _view = null!;
    [Field] private SceneObject? _highlight, _news;

    public event Action<ElementScrollComponent>? OnSelect;

    public override void Refresh()
    {
        E.SetInfo(_view, Data.Info);
        E.SetActive(_highlight, Data.IsHighlighted);
        E.SetActive(_news, Data.IsNew);
        SetActive(Data.Info.IsValid);
    }

    public override void SetActive(bool isEnabled) => base.SetActive(isEnabled && Data.Info.IsValid);

    protected override void OnCreate()
    {
        base.OnCreate();
        _view.OnSelect += _ => OnSelect.SafeInvoke(this);
    }
}
