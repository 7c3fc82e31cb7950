namespace HollowLantern;

/// <summary>The three that the player sends into a challenge, and all whom he could send.</summary>
internal abstract class Deck
{
    public static readonly Deck DivineBeasts = new BeastDeck(), Weapons = new WeaponDeck();

    public abstract IReadOnlyList<int> Places { get; }

    /// <summary>Those whom the player may send, in the order of the game.</summary>
    public abstract IEnumerable<int> Candidates { get; }

    public abstract bool IsCandidate(int id);
    public abstract bool IsEquipped(int id);
    public abstract ElementInfo InfoOf(int id);

    /// <summary>What he brings himself; weapons bring nothing of their own.</summary>
    public virtual (LargeNumber Hp, LargeNumber Atk) StrengthOf(int id, UpgradeStatus status) => default;

    /// <summary>Without an id the place is left empty.</summary>
    public abstract ResultCode Set(int slotIndex, int id);

    /// <summary>Hears of changes to the deck and of new candidates.</summary>
    /// <returns>Ends that.</returns>
    public abstract Action Listen(UserData data, Action onChange);

    private sealed class BeastDeck : Deck
    {
        public override IReadOnlyList<int> Places => UserData.Data.ChallengeChaos.DivineBeasts;
        public override IEnumerable<int> Candidates => M.Data.DivineBeastList.Select(static row => row.Id).Where(IsCandidate);

        public override bool IsCandidate(int id) => id != 0 && UserData.Data.GetDivineBeastData(id).IsHave;
        public override bool IsEquipped(int id) => UserData.Data.ChallengeChaos.IsEquipped(id);

        public override ElementInfo InfoOf(int id)
        {
            var beast = UserData.Data.GetDivineBeastData(id);
            return new() { Type = MasterElementType.DivineBeast, Id = id, Level = beast.Level, Enhance = beast.Ex };
        }

        public override (LargeNumber, LargeNumber) StrengthOf(int id, UpgradeStatus status)
        {
            var level = UserData.Data.GetDivineBeastData(id).Level;
            Expression.DivineBeastBattleHp(id, level, status, out var hp);
            Expression.DivineBeastBattleAtk(id, level, status, out var atk);
            return (hp, atk);
        }

        public override ResultCode Set(int slotIndex, int id) => UserData.Data.ChallengeChaos.SetDivineBeast(slotIndex, id);

        public override Action Listen(UserData data, Action onChange)
        {
            data.OnChallengeChaosChanged += onChange;
            data.OnDivineBeastChanged += OnCandidate;
            return () =>
            {
                data.OnChallengeChaosChanged -= onChange;
                data.OnDivineBeastChanged -= OnCandidate;
            };

            void OnCandidate(int id) => onChange();
        }
    }

    private sealed class WeaponDeck : Deck
    {
        public override IReadOnlyList<int> Places => UserData.Data.ChallengeLagrange.Deck;
        public override IEnumerable<int> Candidates => M.Data.WeaponList.Where(static row => !row.IsDefault).Select(static row => row.Id).Where(IsCandidate);

        public override bool IsCandidate(int id) => M.Data.TryGetWeapon(id, out var row) && row.UnlockIndex <= UserData.Data.MainGame.AchievedWeaponIndex;
        public override bool IsEquipped(int id) => UserData.Data.ChallengeLagrange.IsEquipped(id);
        public override ElementInfo InfoOf(int id) => new() { Type = MasterElementType.Weapon, Id = id };
        public override ResultCode Set(int slotIndex, int id) => UserData.Data.ChallengeLagrange.SetDeck(slotIndex, id);

        public override Action Listen(UserData data, Action onChange)
        {
            data.OnChallengeLagrangeChanged += onChange;
            data.OnWeaponChanged += OnCandidate;
            return () =>
            {
                data.OnChallengeLagrangeChanged -= onChange;
                data.OnWeaponChanged -= OnCandidate;
            };

            void OnCandidate(UserData.IReadOnlyGameData game, int id) => onChange();
        }
    }
}
