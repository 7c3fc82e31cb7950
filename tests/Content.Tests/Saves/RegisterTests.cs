using Balance;
using Content.Saves;
using MasterData;

namespace Content.Tests.Saves;

public class RegisterTests
{
    private static readonly Register _cards = new(Register.Ids, ["Card\t1\tfan", "Card\t2\tkettle", "Card\t3\tflag", "Card\t4\twhistle\tgone"]);

    /// <summary>Cards as "id name", in their order.</summary>
    private static List<SavedWord> Cards(string cards) => [.. cards.Split(", ").Select(card => card.Split(' ')).Select(card => new SavedWord("Card", card[0], card[1]))];

    [Theory]
    [InlineData("1 fan, 2 kettle, 3 flag")]
    [InlineData("1 fan, 5 boat, 2 kettle, 3 flag")]
    [InlineData("1 fan, 3 flag", "Card 2: is kettle in every save, which would lose it")]
    [InlineData("1 fan, 2 pot, 3 flag", "Card 2: is kettle in every save, and must not turn into pot")]
    [InlineData("1 fan, 2 boat, 3 kettle, 5 flag", "Card 2: is kettle in every save, and must not turn into boat", "Card 3: is flag in every save, and must not turn into kettle")]
    [InlineData("1 fan, 2 kettle, 3 flag, 4 boat", "Card 4: is whistle in every save, and must not turn into boat")]
    public void TellsWhatPlayersWouldLose(string cards, params string[] faults) =>
        Assert.Equal(faults, _cards.Faults(Cards(cards)).Select(fault => fault.Split(". ")[0]));

    [Theory]
    [InlineData("1 fan, 2 kettle, 3 flag, 5 boat", null)]
    [InlineData("1 fan, 5 boat, 2 kettle, 3 flag", "boat must not stand before kettle")]
    [InlineData("2 kettle, 1 fan, 3 flag", "kettle must not stand before fan")]
    public void WherePlacesAreProgressNewOnesGoToTheEnd(string cards, string? fault)
    {
        var faults = _cards.OrderFaults(Cards(cards)).ToList();
        Assert.Equal(fault is null ? 0 : 1, faults.Count);
        if (fault is not null) Assert.Contains(fault, faults[0]);
    }

    /// <summary>Two branches that grow at the same time may give out the same id.</summary>
    [Fact]
    public void AnIdHasOneMeaning() =>
        Assert.Contains("has two meanings", Assert.Single(new Register(Register.Ids, ["Card\t1\tfan", "Card\t1\tboat"]).Faults(Cards("1 fan, 1 boat"))));

    [Fact]
    public void ANewNameGetsAFreeIdAndKeepsIt()
    {
        List<WeaponRow> weapons = [];
        Assert.Equal(5002, weapons.IdOf("wp_reed_bow", 5002));
        var id = weapons.IdOf("wp_of_a_test", 5002);
        Assert.DoesNotContain(Register.Of(Register.Ids).WordsOf("Weapon"), word => word.Saved == $"{id}");
        Assert.InRange(id, 5002, 5999);
        Assert.Equal(id, weapons.IdOf("wp_of_a_test", 5002));
        Assert.NotEqual(id, weapons.IdOf("wp_of_another_test", 5002));
    }

    [Fact]
    public void WritesDownWhatIsNewBehindItsLikes()
    {
        var root = Directory.CreateTempSubdirectory("register").FullName;
        try
        {
            Directory.CreateDirectory(Path.Combine(root, "content", "saves"));
            var register = new Register(Register.Ids, ["Card\t1\tfan", "Weapon\t7\tbow"]);
            Assert.Equal(1, register.Add(root, Cards("1 fan, 2 boat")));
            Assert.Equal("Card\t1\tfan\nCard\t2\tboat\nWeapon\t7\tbow\n", File.ReadAllText(Path.Combine(root, Register.FileOf(Register.Ids))));
        }
        finally
        {
            Directory.Delete(root, recursive: true);
        }
    }
}
