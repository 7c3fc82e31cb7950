namespace HollowLantern;

public partial class UserData
{
    public partial interface IReadOnlyShopData
    {
        /// <summary>Where a place stands. One that was never touched reads as new.</summary>
        bool TryGetPlacementState(string? shopId, int placementId, out PlacementStateData data);
        int GetGachaStack(string key);
    }

    public partial class ShopData
    {
        public void Init(MasterGameModeType gameMode) => _gameMode = gameMode;

        public bool TryGetPlacementState(string? shopId, int placementId, out PlacementStateData data)
        {
            if (shopId is not null && _shopStates.TryGetValue(shopId, out var shop) && shop.PlacementStates.TryGetValue(placementId, out data)) return true;
            data = new() { ShopId = shopId, PlacementId = placementId };
            return false;
        }

        public ResultCode SetPlacementState(PlacementStateData state)
        {
            if (string.IsNullOrWhiteSpace(state.ShopId)) return ResultCode.InvalidArgument;
            if (!_shopStates.TryGetValue(state.ShopId, out var shop)) _shopStates[state.ShopId] = shop = new(state.ShopId);
            shop.SetState(state);
            return ResultCode.Success;
        }

        public void RemoveState(string? shopId, int placementId)
        {
            if (shopId is not null && _shopStates.TryGetValue(shopId, out var shop)) shop.RemoveState(placementId);
        }

        public void ClearStates()
        {
            foreach (var shop in _shopStates.Values) shop.ClearStates();
        }

        public int GetGachaStack(string key) => _gachaStacks.GetValueOrDefault(key);
        public int GetGachaSelection(string key) => _gachaSelections.GetValueOrDefault(key);
        public ResultCode SetGachaStack(string? key, int value) => SetCount(_gachaStacks, key, value);
        public ResultCode SetGachaSelection(string? key, int value) => SetCount(_gachaSelections, key, value);

        private static ResultCode SetCount(Dictionary<string, int> counts, string? key, int value)
        {
            if (string.IsNullOrWhiteSpace(key)) return ResultCode.InvalidArgument;
            counts[key] = value;
            return ResultCode.Success;
        }
    }

    public partial class ShopStateData
    {
        public IReadOnlyDictionary<int, PlacementStateData> PlacementStates => _placementStates;

        public void SetState(PlacementStateData state) => _placementStates[state.PlacementId] = state;
        public void RemoveState(int placementId) => _placementStates.Remove(placementId);
        public void ClearStates() => _placementStates.Clear();
    }
}
