namespace HollowLantern;

/// <summary>Tells of the chosen branch of truth.</summary>
public sealed class TruthTreeInfoPanel : TreeInfoPanel
{
    public MasterTruthTree Master { get; private set; }

    public void Set(int id, bool isActiveAble, bool isActivated)
    {
        Master = M.Data.GetTruthTree(id);
        if (Master.ByteBuffer is null)
        {
            Hide();
            return;
        }
        var name = Master.Circle == 0 ? Localization.Get("tree_of_truth") : Localization.Format("truth_branch", $"{Master.Circle}-{Master.Number}");
        Show(TruthTreePanel.NodeOf(Master), name, Localization.GetDesc(Master), isActiveAble, isActivated);
    }
}
