using System.Numerics;
using static MasterData.MasterElementType;

namespace HollowLantern.Tests;

public class FlightTests : GameStage
{
    private static readonly ElementId Gems = new() { Type = Gem };

    private readonly UIManager _manager;
    private readonly List<(int? Id, LargeNumber Value)> _told = [];
    private readonly Transform _label;

    public FlightTests()
    {
        AddXml("UIManager", """<UIManager><Group id="root" with="CanvasGroup"/><Group id="fxCanvas" with="Canvas"/></UIManager>""");
        foreach (var type in (string[])["gem", "gold", "card", "blessing", "prestige_bonus_point"]) AddXml("Fx/ui_fx_" + type, """<UIElementProjectile body="#body"><mainCurve from="0" to="1" duration="0.4" easing="linear"/><Group id="body"/></UIElementProjectile>""");
        _manager = UIManager.Instance;
        _manager.OnAnimatingCurrencyChanged += (_, id, value) => _told.Add((id, value));
        _label = App.Scene.Create("Label").Transform;
        _label.Position = new(4f, 0f, 0f);
        Steps(1);
    }

    [Theory]
    [InlineData(Gem, 2, 2)]
    [InlineData(Gem, 100, 10)]
    [InlineData(Gem, 10_000, 80)]
    [InlineData(Blessing, 20, 20)]
    [InlineData(Blessing, 50, 31)]
    [InlineData(Card, 1e30, 80)]
    [InlineData(Gold, 32, 2)]
    [InlineData(Gold, 5e9, 26)] // Of magnitude 3.
    [InlineData(PrestigeBonusPoint, 50, 0)]
    [InlineData(Gem, 0, 0)]
    public void The_more_the_more_icons_fly(MasterElementType type, double amount, int count)
    {
        _manager.PlayCurrencyAnimation(new ElementId { Type = type }, amount, default, default(UIProjectile.TargetInfo));
        Assert.Equal(count, _manager.Object.Find("fxCanvas")!.Children.Count(icon => icon.IsActive));
    }

    [Fact]
    public void An_amount_is_in_the_air_until_its_last_icon_has_landed()
    {
        Register(Gems, _label);
        var landed = new List<LargeNumber>();
        _manager.PlayCurrencyAnimation(Gems, 777, default, onHit: projectile => landed.Add(projectile.LargeValue));
        Assert.Equal([(null, 777)], _told);
        Steps(10, 0.1);
        Assert.InRange(_manager.GetAnimatingValue(Gems).ToDouble(), 1, 776);
        Steps(20, 0.1);
        Assert.Equal((28, LargeNumber.Zero), (landed.Count, _manager.GetAnimatingValue(Gems)));
        Assert.Equal(777, landed.Sum(part => part.ToDouble()), 9);
    }

    [Fact]
    public void What_was_forgotten_lands_without_effect()
    {
        Register(Gems, _label);
        _manager.PlayCurrencyAnimation(7, Gems, 4, default);
        _manager.PlayCurrencyAnimation(Gems, 4, default);
        _manager.ClearCurrencyAnimations();
        Assert.Equal([(null, 0), (7, 0)], _told[^2..]);
        _manager.PlayCurrencyAnimation(Gems, 9, default);
        _told.Clear();
        Steps(30, 0.1);
        Assert.Equal([(null, 6), (null, 3), (null, 0)], _told);
    }

    [Fact]
    public void What_was_granted_before_and_has_nowhere_to_fly_counts_at_once()
    {
        _manager.AddAnimatingValue(new RewardResultInfo { Rewards = [new() { Type = Gem, FreeCount = 5 }, new() { Type = Soul, FreeCount = 5 }] });
        Assert.Equal([(null, 5)], _told); // Souls have no icon that flies.
        _manager.PlayCurrencyAnimation(Gems, 5, default, isAnimatingValueAdded: true);
        Assert.Equal([(null, 5), (null, 0)], _told);
    }

    [Fact]
    public void The_most_particular_place_wins_and_of_those_the_latest()
    {
        Transform Place(ElementId element)
        {
            var place = App.Scene.Create("Place").Transform;
            Register(element, place);
            return place;
        }
        var card = new ElementId { Type = Card, Id = 16001, Grade = MasterExtendedGradeType.Epic, GameMode = MasterGameModeType.Main, Level = 3 };
        Assert.Null(_manager.GetElementTarget(card).Target);
        var any = Place(new() { Type = Card });
        var epic = Place(new() { Type = Card, Grade = MasterExtendedGradeType.Epic, GameMode = MasterGameModeType.Main });
        Assert.Same(epic, _manager.GetElementTarget(card).Target);
        Assert.Same(any, _manager.GetElementTarget(card with { Grade = MasterExtendedGradeType.Rare }).Target);
        Place(card);
        var latest = Place(card with { Level = 9 });
        Assert.Same(latest, _manager.GetElementTarget(card).Target);
        _manager.UnregisterElementTarget(new(card, latest));
        Assert.NotSame(latest, _manager.GetElementTarget(card).Target);
    }

    [Fact]
    public void A_flight_follows_its_end_and_stops_when_that_is_hidden()
    {
        AddXml("Fx/test", """<UIProjectile body="#body" deadTime="0.2" delay="0.2" fixedSide="right"><mainCurve from="0" to="1" duration="0.4" easing="linear"/><sideCurve applyDistance="true" curve="0.5"/><Group id="body"/></UIProjectile>""");
        var projectile = App.Scene.Instantiate(App.Resources.Load<Template>("Fx/test")!).Get<UIProjectile>()!;
        var body = projectile.Object.Find("body")!;
        var told = "";
        void Launch()
        {
            told = "";
            projectile.Play(default, new(_label));
            projectile.OnHit += _ => told += "hit ";
            projectile.OnEnd += _ => told += "end";
        }

        Launch();
        Steps(1, 0.1);
        Assert.False(body.IsActive);
        Steps(2, 0.1); // Launched, then a quarter of the way.
        Assert.True(body.IsActive);
        Assert.Equal(new Vector3(1f, 2f, 0f), projectile.Transform.Position);
        _label.Position = new(0f, 8f, 0f);
        Steps(1, 0.1);
        Assert.Equal(new Vector3(0f, 6f, 0f), projectile.Transform.Position); // Aside it keeps the first distance and direction.
        Steps(3, 0.1);
        Assert.Equal(("hit ", false, _label.Position), (told, body.IsActive, projectile.Transform.Position));
        Steps(3, 0.1);
        Assert.Equal(("hit end", false), (told, projectile.IsUsing));

        Launch();
        Steps(3, 0.1);
        _label.Object.SetActive(false);
        Steps(1, 0.1);
        Assert.Equal(("hit end", false), (told, projectile.IsUsing));
    }

    private void Register(ElementId element, Transform place) => _manager.RegisterElementTarget(new(element, place));
}
