using static MasterData.MasterStandardGradeType;

namespace HollowLantern;

public partial class UserData
{
    // Copies and spell books raise a card. Mystic ones are made of molds, tokens and prism cards instead.
    public partial class GameData
    {
        /// <summary>For development.</summary>
        public ResultCode SetCardData(CardData data)
        {
            _cards[data.Id] = data;
            return ResultCode.Success;
        }

        /// <summary>Adds copies. The first one brings the card; a mystic card waits for its first level.</summary>
        public ResultCode AddCard(int id, int amount, Action<ResultCode>? onResult = null)
        {
            if (amount < 1) return Answer(ResultCode.InvalidArgument, onResult);
            if (!M.Data.TryGetCard(id, out var row)) return Answer(ResultCode.NotFoundCard, onResult);
            var card = GetCardData(id);
            if (row.Grade != Mystic) AtLeast(ref card.Level, 1);
            card.Count = (int)Math.Min((long)card.Count + amount, int.MaxValue);
            _cards[id] = card;

            Answer(ResultCode.Success, onResult);
            if (row.Grade == Legendary) Data?.SetState(new() { Id = "first_legend_card", Value = 1 });
            TellCardChanged(card);
            Progress(MasterMissionType.GetCard, amount);
            return ResultCode.Success;
        }

        public ResultCode LevelUpCard(int id, Action<ResultCode>? onResult = null)
        {
            if (!M.Data.TryGetCard(id, out var row)) return Answer(ResultCode.NotFoundCard, onResult);
            if (row.Grade == Mystic) return Answer(ResultCode.InvalidOperation, onResult);
            var card = GetCardData(id);
            AtLeast(ref card.Level, 1);
            var copies = C.GetCardLevelUpCount(row.IsUltimate, row.Grade, card.Level);
            var books = C.GetCardLevelUpSpellBook(row.IsUltimate, row.Grade, card.Level);
            if (copies < 1 || books < 1) return Answer(ResultCode.DataError, onResult);
            if (card.Count < copies) return Answer(ResultCode.NeedMoreCard, onResult);
            var payment = ModifySpellBook(-books);
            if (payment != ResultCode.Success) return Answer(payment, onResult);

            StoreNextLevel(card, copies, onResult);
            Progress(MasterMissionType.LevelUpCard, 1);
            return ResultCode.Success;
        }

        public ResultCode UpMysticCard(UserData? userData, int id, Action<ResultCode>? onResult = null)
        {
            if (userData is null) return Answer(ResultCode.InstanceError, onResult);
            if (!M.Data.TryGetCard(id, out var row)) return Answer(ResultCode.NotFoundCard, onResult);
            if (row.Grade != Mystic) return Answer(ResultCode.InvalidOperation, onResult);
            var card = GetCardData(id);
            if (!C.TryGetMysticCardCost(card.Level, out var cost)) return Answer(ResultCode.DataError, onResult);
            if (card.Count < cost.Mold) return Answer(ResultCode.NotEnoughCardMold, onResult);
            if (_mysticToken < cost.Token) return Answer(ResultCode.NotEnoughMysticToken, onResult);
            if (userData.PrismCard < cost.PrismCard) return Answer(ResultCode.NotEnoughPrismCard, onResult);
            ModifyMysticToken(-cost.Token);
            userData.ModifyPrismCard(-cost.PrismCard);
            return StoreNextLevel(card, cost.Mold, onResult);
        }

        private ResultCode StoreNextLevel(CardData card, int copies, Action<ResultCode>? onResult)
        {
            card.Level++;
            card.Count -= copies;
            _cards[card.Id] = card;
            Answer(ResultCode.Success, onResult);
            TellCardChanged(card);
            return ResultCode.Success;
        }

        private void TellCardChanged(CardData card)
        {
            Data?.OnCardChanged.SafeInvoke(this, card.Id);
            RaiseValueChanged(MasterElementType.Card, card.Id, card.Level);
        }
    }
}
