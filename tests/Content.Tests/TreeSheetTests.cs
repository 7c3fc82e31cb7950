using Balance;
using Content.Commands;
using MasterData;

namespace Content.Tests;

public sealed class TreeSheetTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    private string[] Import(string kind, string sheet)
    {
        var file = Path.Combine(_folder, "tree.csv");
        File.WriteAllText(file, sheet);
        Assert.Equal(0, TreeCommand.Run(kind, file));
        return File.ReadAllText(Path.Combine(_folder, "tree_result.csv")).Split('\n');
    }

    /// <summary>The game's own tree, drawn as designers draw, comes back with the same ids, places and links.</summary>
    [Fact]
    public void The_tree_of_truth_comes_back_from_its_picture()
    {
        var tables = new MasterTables();
        TruthTrees.Add(tables);
        var size = 2 * tables.TruthTree.Max(row => row.X) + 1;
        var cells = new string[size, size];
        foreach (var row in tables.TruthTree)
        {
            var (x, y) = (2 * row.X, 2 * row.Y);
            cells[y, x] = row.Circle == 0 ? "?" : "파워";
            if (row.Left) cells[y, x - 1] = "-";
            if (row.Right) cells[y, x + 1] = "-";
            if (row.Up) cells[y - 1, x] = "|";
            if (row.Down) cells[y + 1, x] = "|";
        }
        var sheet = string.Join('\n', Enumerable.Range(0, size).Select(y => string.Join(',', Enumerable.Range(0, size).Select(x => cells[y, x]))));

        var drawn = Import("truth", sheet).Select(line => string.Join(';', line.Split(';')[..9]));
        Assert.Equal(tables.TruthTree.Select(row => $"{row.Id};{row.X};{row.Y};{row.Circle};{row.Number};{row.Left};{row.Right};{row.Up};{row.Down}").Order(), drawn.Order());
    }

    [Theory]
    [InlineData("truth", "골드/R", "14001;0;0;0;1;False;False;False;False;Rare;Gold;Percent;20")]
    [InlineData("truth", "골드:35/파워", "14001;0;0;0;1;False;False;False;False;Common;\"Gold;Power\";\"Percent;Percent\";\"35;20\"")]
    [InlineData("truth", "?/L", "14001;0;0;0;1;False;False;False;False;None;None;None;0")]
    [InlineData("truth", "골드:viel", "14001;0;0;0;1;False;False;False;False;Common;Gold;Percent;0")]
    [InlineData("tech", "N: Sails /EX+/강화:5002:x1.5", "16001;Sails;0;0;0;1;False;False;False;False;True;Legendary;WeaponEnhanceBonus;5002;Multiply;1.5")]
    [InlineData("revelation", "3/랭크업:2/1.5", "22001;0;0;0;1;3;RankPowerDown;Divide;2;True;1.5")]
    [InlineData("revelation", "4", "22001;0;0;0;1;4;None;None;0;True;1")]
    public void A_cell_says_what_its_node_gives(string kind, string cell, string row) => Assert.Equal([row], Import(kind, cell));

    /// <summary>A link counts although nothing stands behind it, and what stands between the nodes never is one.</summary>
    [Fact]
    public void Links_are_what_stands_beside_a_node()
    {
        var rows = Import("truth", "파워,-,,,\n,파워,,,\n,,?,,\n,,,,\n,,,,파워");
        Assert.Equal(["14108;0;0;1;8;False;True;False;False", "14001;1;1;0;1;False;False;False;False", "14104;2;2;1;4;False;False;False;False"],
            rows.Select(row => string.Join(';', row.Split(';')[..9])));
    }

    [Fact]
    public void A_missing_sheet_is_told() => Assert.Equal(1, TreeCommand.Run("truth", Path.Combine(_folder, "none.csv")));
}
