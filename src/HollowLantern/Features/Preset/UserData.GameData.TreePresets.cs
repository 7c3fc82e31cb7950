namespace HollowLantern;

public partial class UserData
{
    // Both trees, of truth and of techs, can be kept, shared and set up again as a text.
    public partial class GameData
    {
        private readonly record struct TreeNode(int Id, int X, int Y, int Ring, int Number, MasterStandardGradeType Grade, bool IsExpansion = false);

        private sealed record PresetTree(TreeText Text, string NameKey, Func<IEnumerable<TreeNode>> Nodes, Func<GameData, Dictionary<int, UpgradeData>> Owned);

        private static readonly PresetTree
            TruthTree = new(
                new("TT", 14000, 8), "tree_of_truth",
                static () => M.Data.TruthTreeList.Select(static row => new TreeNode(row.Id, row.X, row.Y, row.Circle, row.Number, row.Grade)),
                static game => game._truthTreeUpgrades),
            TechTree = new(
                new("DT", 16000, 5), "dimension_tech",
                static () => M.Data.DimensionTechList.Select(static row => new TreeNode(row.Id, row.X, row.Y, row.Circle, row.Number, row.Grade, row.IsExpansion)),
                static game => game._dimensionTechUpgrades);

        public string? BuildTruthTreePresetData() => BuildPreset(TruthTree);
        public IReadOnlySet<int>? ParseTruthTreePresetData(string? data) => TruthTree.Text.Read(data);
        public bool IsTruthTreePresetDataValid(string? data) => TruthTree.Text.Read(data) is { Count: > 0 };
        public PresetPreview.PreviewData BuildTruthTreePresetPreviewData(string? data) => PreviewPreset(TruthTree, data);
        public string? FormatTruthTreePresetDataWithName(UserPreset.PresetData data) => FormatPreset(TruthTree, data);

        /// <param name="force">Gives all seeds back first.</param>
        public bool ApplyTruthTreePresetData(string? data, bool force)
        {
            if (force) ClearTruthTree();
            var isDone = ApplyPreset(TruthTree, data, id => TruthTreeUpgrade(id, skipEvent: true));
            TellTruthTreeChanged(-1, 0);
            return isDone;
        }

        public string? BuildDimensionTechPresetData() => BuildPreset(TechTree);
        public IReadOnlySet<int>? ParseDimensionTechPresetData(string? data) => TechTree.Text.Read(data);
        public bool IsDimensionTechPresetDataValid(string? data) => TechTree.Text.Read(data) is { Count: > 0 };
        public PresetPreview.PreviewData BuildDimensionTechPresetPreviewData(string? data) => PreviewPreset(TechTree, data);
        public string? FormatDimensionTechPresetDataWithName(UserPreset.PresetData data) => FormatPreset(TechTree, data);

        /// <param name="force">Forgets all techs first.</param>
        public bool ApplyDimensionTechPresetData(string? data, bool force)
        {
            if (force) _dimensionTechUpgrades.Clear();
            var isDone = ApplyPreset(TechTree, data, id => DimensionTechUpgrade(id, skipEvent: true));
            RefreshDimensionMilestonePoint();
            TellAllTechsChanged();
            return isDone;
        }

        private string? BuildPreset(PresetTree tree)
        {
            var owned = tree.Owned(this);
            return owned.Count == 0 ? null : tree.Text.Write(tree.Nodes().Where(node => owned.GetValueOrDefault(node.Id).Level > 0).Select(node => (node.Ring, node.Number)));
        }

        /// <summary>Lights the nodes of a text. Those that are lit already stay.</summary>
        /// <returns>Whether just the nodes of the text are lit now.</returns>
        private bool ApplyPreset(PresetTree tree, string? data, Func<int, ResultCode> buy)
        {
            var ids = tree.Text.Read(data) ?? [];
            SortedSet<int> rest = [.. ids];
            bool isAnyBought;
            do
            {
                // A node may need others that come later.
                isAnyBought = false;
                foreach (var id in rest.ToArray())
                {
                    var result = buy(id);
                    isAnyBought |= result == ResultCode.Success;
                    if (result is ResultCode.Success or ResultCode.AlreadyHaveOrSet) rest.Remove(id);
                }
            }
            while (isAnyBought && rest.Count > 0);
            var owned = tree.Owned(this);
            return owned.Count == ids.Count && ids.All(owned.ContainsKey);
        }

        private static PresetPreview.PreviewData PreviewPreset(PresetTree tree, string? data)
        {
            var nodes = tree.Nodes().ToArray();
            if (nodes.Length == 0) return default;
            var ids = tree.Text.Read(data) ?? [];
            var (width, height) = (nodes.Max(static node => node.X) + 1, nodes.Max(static node => node.Y) + 1);
            var cells = new PresetPreview.PreviewCellData[width * height];
            foreach (var node in nodes) cells[node.X + node.Y * width] = new(node.IsExpansion, ids.Contains(node.Id) ? node.Grade.ToExtended() : default);
            return new(width, height, cells);
        }

        /// <summary>A line to share: how many are lit now, the tree, the arrangement's name and its text.</summary>
        private string? FormatPreset(PresetTree tree, UserPreset.PresetData data) =>
            string.IsNullOrWhiteSpace(data.Data) ? null : $"[{tree.Owned(this).Count}] {Localization.Get(tree.NameKey)} : {data.Name} ({data.Data})";
    }
}
