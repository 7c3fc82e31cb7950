namespace HollowLantern;

public partial class UserData
{
    // Fields are bought with gold. Another one that is open can be selected, and is entered after a while.
    public partial class GameData
    {
        public ResultCode SetField(int field, Action<ResultCode>? onResult = null)
        {
            if (!IsField(field)) return Answer(ResultCode.OutOfRange, onResult);
            (_field, _selectedField) = (field, 0);
            if (_achievedField < field) SetAchievedField(field);

            Answer(ResultCode.Success, onResult);
            Data?.OnFieldChanged.SafeInvoke(this);
            RaiseValueChanged(MasterElementType.Field, field);
            return ResultCode.Success;
        }

        public ResultCode SetAchievedField(int field, Action<ResultCode>? onResult = null)
        {
            if (!IsField(field)) return Answer(ResultCode.OutOfRange, onResult);
            if (_achievedField == field) return Answer(ResultCode.AlreadyHaveOrSet, onResult);
            _achievedField = field;

            Answer(ResultCode.Success, onResult);
            Data?.OnAchievedFieldChanged.SafeInvoke(this);
            if (_gameMode != MasterGameModeType.Main) return ResultCode.Success;
            Progress(MasterMissionType.AchievedField, field);
            L.EventAchieveField(_gameMode, field, Timestamp.Now - _newFieldTimestamp);
            _newFieldTimestamp = Timestamp.Now;
            return ResultCode.Success;
        }

        private bool IsField(int field) => field >= 1 && field <= M.GetFieldMax(_gameMode);

        /// <summary>Buys a field. Those before it open with it.</summary>
        public ResultCode UnlockField(int field, Action<ResultCode>? onResult = null)
        {
            if (!M.Data.TryGetField(field, out var row)) return Answer(ResultCode.NotFoundField, onResult);
            if (_unlockedField >= field) return Answer(ResultCode.AlreadyHaveOrSet, onResult);
            var payment = ModifyGold(-PriceOf(row));
            if (payment != ResultCode.Success) return Answer(payment, onResult);
            _unlockedField = field;
            if (_achievedField < field) SetAchievedField(field);

            Answer(ResultCode.Success, onResult);
            Data?.OnUnlockedFieldChanged.SafeInvoke(this);
            return ResultCode.Success;
        }

        public bool IsUnlockFieldAssistAvailable() => M.Data.TryGetField(_unlockedField + 1, out var row) && _gold >= PriceOf(row);

        /// <summary>Buys every field that can be paid, also past one that can't.</summary>
        public ResultCode UnlockFieldAssist(out int count, Action<ResultCode>? onResult = null)
        {
            count = 0;
            foreach (var row in M.Data.FieldList)
            {
                if (_unlockedField >= row.Level || _gold < PriceOf(row) || ModifyGold(-PriceOf(row)) != ResultCode.Success) continue;
                count++;
                _unlockedField = row.Level;
            }
            if (_achievedField < _unlockedField) SetAchievedField(_unlockedField);

            Answer(ResultCode.Success, onResult);
            Data?.OnUnlockedFieldChanged.SafeInvoke(this);
            return ResultCode.Success;
        }

        private static LargeNumber PriceOf(MasterField row) => C.ParseLargeNumberWithCache(row.Price);

        /// <summary>Where to go next. The same field again, or the one being played, means to stay.</summary>
        public ResultCode SetSelectedField(int field, Action<ResultCode>? onResult = null)
        {
            if (field > _unlockedField) return Answer(ResultCode.NotUnlocked, onResult);
            if (field == _selectedField)
            {
                _selectedField = 0;
                return Answer(ResultCode.Success, onResult);
            }
            if (_selectedField < 1) _fieldChangeTimer = M.Data.GameSetting.BoardChangeTime;
            _selectedField = field == _field ? 0 : field;

            Answer(ResultCode.Success, onResult);
            Data?.OnSelectedFieldChanged.SafeInvoke(this);
            return ResultCode.Success;
        }

        public ResultCode SetMaxClearedField(int field, Action<ResultCode>? onResult = null)
        {
            AtLeast(ref _maxClearedField, field);
            Answer(ResultCode.Success, onResult);
            Data?.OnMaxClearedFieldChanged.SafeInvoke(this);
            return ResultCode.Success;
        }

        public ResultCode SetFieldChangeTimer(float value)
        {
            _fieldChangeTimer = value;
            return ResultCode.Success;
        }
    }
}
