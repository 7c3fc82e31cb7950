namespace HollowLantern;

// The two challenges that the player sends a choice of three into.
public partial class UserData
{
    /// <summary>Takes an id out of its places, and tells of each.</summary>
    private static ResultCode Empty(int[] places, int id, Action tell)
    {
        for (var i = 0; i < places.Length; i++)
        {
            if (places[i] != id) continue;
            places[i] = 0;
            tell();
        }
        return ResultCode.Success;
    }

    private static ResultCode Fill(int[] places, int index, int id, Action tell)
    {
        if (id >= 1) places.AsSpan().Replace(id, 0);
        places[index] = Math.Max(id, 0);
        tell();
        return ResultCode.Success;
    }

    public partial class ChallengeChaosData
    {
        public ResultCode SetUnlockedStage(int stage) => Tell(out _unlockedStage, stage);
        public ResultCode SetSelectedStage(int stage) => Tell(out _selectedStage, stage);
        public ResultCode SetSeed(int value) => Store(out _seed, value);
        public ResultCode SetTime(int value) => Store(out _time, value);
        public ResultCode SetMonsterIndex(int value) => Store(out _monsterIndex, value);

        public bool IsEquipped(int id) => _divineBeasts.Contains(id);
        public ResultCode Unequip(int id) => Empty(_divineBeasts, id, TellChanged);

        /// <summary>Sends a beast, which leaves any other place. Without an id the place is left empty.</summary>
        public ResultCode SetDivineBeast(int slotIndex, int id)
        {
            if ((uint)slotIndex >= M.TempleOfChaosDeckSize) return ResultCode.OutOfRange;
            if (id >= 1 && !M.Data.DivineBeastMap.ContainsKey(id)) return ResultCode.NotFoundDivineBeast;
            if (id >= 1 && Data.GetDivineBeastData(id).Level < 1) return ResultCode.ItemNotOwned;
            return Fill(_divineBeasts, slotIndex, id, TellChanged);
        }

        public ResultCode AddArtifact(ExtendedGradeItemId id)
        {
            _artifacts.Add(id);
            return ResultCode.Success;
        }

        public ResultCode AddExtraItem(ElementInfo info)
        {
            C.Merge(_extraItems, info);
            return ResultCode.Success;
        }

        public ResultCode ClearAllItems()
        {
            _artifacts.Clear();
            _extraItems.Clear();
            return ResultCode.Success;
        }

        private ResultCode Tell(out int field, int value)
        {
            field = value;
            TellChanged();
            return ResultCode.Success;
        }

        private static void TellChanged() => Data?.OnChallengeChaosChanged.SafeInvoke();

        public void Init()
        {
            _unlockedStage = Math.Max(_unlockedStage, 1);
            _selectedStage = Math.Clamp(_selectedStage, 1, _unlockedStage);
            if (_divineBeasts.Length < 3) Array.Resize(ref _divineBeasts, 3);
        }

        public void Ready() { }

        public void ResetData()
        {
            (_unlockedStage, _selectedStage, _divineBeasts) = (1, 1, new int[3]);
            (_seed, _time, _monsterIndex) = (0, 0, 0);
            _artifacts.Clear();
            _extraItems.Clear();
        }
    }

    public partial class ChallengeLagrangeData
    {
        public ResultCode SetUnlockedStage(int stage) => Tell(out _unlockedStage, stage);
        public ResultCode SetSelectedStage(int stage) => Tell(out _selectedStage, stage);
        public ResultCode SetSeed(int value) => Store(out _seed, value);
        public ResultCode SetTime(int value) => Store(out _time, value);
        public ResultCode SetBattleIndex(int value) => Store(out _battleIndex, value);

        public bool IsEquipped(int id) => _deck.Contains(id);
        public ResultCode Unequip(int id) => Empty(_deck, id, TellChanged);

        /// <summary>Takes along a weapon that the main game has ever reached. It leaves any other place.</summary>
        public ResultCode SetDeck(int slotIndex, int id)
        {
            if ((uint)slotIndex >= M.LagrangePointDeckSize) return ResultCode.OutOfRange;
            if (!M.Data.TryGetWeapon(id, out var row) && id >= 1) return ResultCode.NotFoundWeapon;
            if (id >= 1 && row.UnlockIndex > Data.MainGame.AchievedWeaponIndex) return ResultCode.ItemNotOwned;
            return Fill(_deck, slotIndex, id, TellChanged);
        }

        public ResultCode AddReward(ElementInfo info)
        {
            C.Merge(_rewards, info);
            return ResultCode.Success;
        }

        public ResultCode ClearRewards()
        {
            _rewards.Clear();
            return ResultCode.Success;
        }

        private ResultCode Tell(out int field, int value)
        {
            field = value;
            TellChanged();
            return ResultCode.Success;
        }

        private static void TellChanged() => Data?.OnChallengeLagrangeChanged.SafeInvoke();

        public void Init()
        {
            _unlockedStage = Math.Max(_unlockedStage, 1);
            _selectedStage = Math.Clamp(_selectedStage, 1, _unlockedStage);
            if (_deck.Length < 3) Array.Resize(ref _deck, 3);
        }

        public void Ready() { }

        public void ResetData()
        {
            (_unlockedStage, _selectedStage, _deck) = (1, 1, new int[3]);
            (_seed, _time, _battleIndex) = (0, 0, 0);
            _rewards.Clear();
        }
    }
}
