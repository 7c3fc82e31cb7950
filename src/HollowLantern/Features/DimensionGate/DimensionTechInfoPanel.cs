namespace HollowLantern;

/// <summary>Tells of the chosen tech.</summary>
public sealed class DimensionTechInfoPanel : TreeInfoPanel
{
    public MasterDimensionTech Master { get; private set; }

    public void Set(int id, bool isActiveAble, bool isActivated)
    {
        Master = M.Data.GetDimensionTech(id);
        if (Master.ByteBuffer is null)
        {
            Hide();
            return;
        }
        var name = !string.IsNullOrEmpty(Master.Name) ? Master.Name
            : Master.Circle == 0 ? Localization.Get("dimension_tech") : $"{Master.Circle}-{Master.Number}";
        Show(DimensionTechPanel.NodeOf(Master), name, Localization.GetDesc(Master), isActiveAble, isActivated);
    }
}
