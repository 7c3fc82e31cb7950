namespace HollowLantern;

/// <summary>Named arrangements. Each feature keeps its own few and knows what their texts mean.</summary>
public partial class UserPreset
{
    private UserData? _data;
    private UserDataEventInvoker? _event;

    public void Init(UserData data)
    {
        (_data, _event) = (data, data);
    }

    /// <summary>The arrangements of a feature, by a key of its own.</summary>
    public PresetDataSet GetOrCreate(string id)
    {
        if (!_presets.TryGetValue(id, out var presets)) _presets[id] = presets = new();
        return presets;
    }

    public partial class PresetDataSet
    {
        /// <summary>Fills up to as many as a feature shows. Names that nobody chose follow the language.</summary>
        public void Init()
        {
            Fill(M.PresetCountMax);
            for (var i = 0; i < _list.Count; i++)
                if (_list[i].Name?.Split(' ') is [var word, var number] && int.TryParse(number, out var value) && Localization.IsTextOf("preset", word))
                    _list[i] = _list[i] with { Name = Numbered(value) };
        }

        public void AddNew()
        {
            if (_list.Count < M.PresetCountMax) Fill(_list.Count + 1);
        }

        private void Fill(int count)
        {
            while (_list.Count < count) _list.Add(new() { Name = NewName() });
        }

        /// <summary>The first number that no other has.</summary>
        private string NewName()
        {
            var number = 1;
            while (_list.Exists(preset => preset.Name == Numbered(number))) number++;
            return Numbered(number);
        }

        private static string Numbered(int number) => $"{Localization.Get("preset")} {number}";

        public bool TryGet(int index, out PresetData preset)
        {
            var isThere = index >= 0 && index < _list.Count;
            preset = isThere ? _list[index] : default;
            return isThere;
        }

        public PresetData Get(int index) => TryGet(index, out var preset) ? preset : default;

        public void Set(int index, PresetData preset)
        {
            if (index < 0) return;
            Fill(index + 1);
            _list[index] = preset;
        }

        public void SetName(int index, string? name)
        {
            Fill(index + 1);
            Set(index, Get(index) with { Name = name });
        }

        public void SetData(int index, string? data)
        {
            Fill(index + 1);
            Set(index, Get(index) with { Data = data });
        }

        /// <summary>The last one stays.</summary>
        public void Delete(int index)
        {
            if (_list.Count <= 1 || !TryGet(index, out _)) return;
            _list.RemoveAt(index);
            if (_selected >= index) _selected = Math.Max(_selected - 1, 0);
        }

        public void Select(int index) => _selected = index < 0 ? 0 : Math.Min(index, _list.Count - 1);
    }
}
