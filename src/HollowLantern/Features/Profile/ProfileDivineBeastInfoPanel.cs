namespace HollowLantern;

/// <summary>All beasts; those that a player doesn't have are dimmed.</summary>
public sealed class ProfileDivineBeastInfoPanel : ProfileGridPanel
{
    private readonly List<ElementScrollComponent.ViewData> _dataList = [];

    public override void Refresh()
    {
        _dataList.Clear();
        if (PlatformManager.Instance.GetUserStatistics(UserId) is { } statistics)
        {
            foreach (var beast in M.Data.DivineBeastList)
            {
                var owned = statistics.GetDivineBeastData(beast.Id);
                _dataList.Add(new() { Info = new() { Type = MasterElementType.DivineBeast, Id = beast.Id, Level = owned.Level, Enhance = owned.Ex, IsDimmed = !owned.IsHave } });
            }
        }
        _scrollPanel.MarkDataUpdated();
    }

    public override int GetDataCount() => _dataList.Count;
    public override object? GetData(int index) => index >= 0 && index < _dataList.Count ? _dataList[index] : default(ElementScrollComponent.ViewData);
    public override ScrollComponent? GetTemplate(int index) => _viewRow;
}
