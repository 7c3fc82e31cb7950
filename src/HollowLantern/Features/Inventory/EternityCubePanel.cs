using Engine;

namespace HollowLantern;

/// <summary>The shrines. Each asks for a few artifacts of a certain grade; what is given to one is gone for ever.</summary>
public sealed class EternityCubePanel : GameContentsUI, IStepBack
{
    private const float Room = 12f;

    [Field] private ScrollPanel _list = null!;
    [Field] private EternityCubeView _row = null!;

    /// <summary>The copies that could be given, while a niche is chosen.</summary>
    [Field] private SceneObject _giving = null!;
    [Field] private InventoryPanel _copies = null!;
    [Field] private ToggleComponent _toggleUse = null!, _toggleHidden = null!;

    /// <summary>On while nothing is listed, since all are completed.</summary>
    [Field] private ToggleComponent _toggleFinished = null!;

    /// <summary>On while there is no copy of the grade that the chosen niche asks for.</summary>
    [Field] private ToggleComponent _toggleMissing = null!;

    private int _id, _index;

    /// <summary>The shrine that closes just now. It stays in sight for that, whatever else is listed.</summary>
    private int _closing;
    private bool _isChanged, _isHidingCompleted;

    private ElementId Required => M.Data.TryGetEternityCube(_id, out var row) ? row.GetElementId(_index) : default;

    /// <summary>For templates: shows only what can still be completed, or all.</summary>
    public void OnClickHideCompleted()
    {
        _isHidingCompleted = !_isHidingCompleted;
        _isChanged = true;
    }

    public void OnClickClose() => Choose(0, 0);

    public bool GoBack()
    {
        if (_id == 0) return false;
        Choose(0, 0);
        return true;
    }

    public void OnClickQuickUp() => _list.MoveTo(0, false, Room, Room);
    public void OnClickQuickDown() => _list.MoveTo(Math.Max(0, _list.Controller!.GetDataCount() - 1), false, Room, Room);

    public void OnClickUse()
    {
        if (Game is not { } game || _id == 0) return;
        var pick = _copies.SelectedId;
        var result = !pick.IsValid ? ResultCode.NoArtifactSelected
            : GameData!.IsEquippedArtifact(pick) ? ResultCode.UsingArtifact
            : !Required.EqualWithoutIndex(pick) ? ResultCode.NeedSameGradeArtifact
            : ResultCode.Success;
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        var (id, index) = (_id, _index);
        UICommon.OpenButton2TextKey("eternity_cube", "eternity_cube_completion_alert", _ =>
        {
            var given = game.CompleteEternityCube(id, index, pick);
            if (given != ResultCode.Success)
            {
                UIManager.Instance.ShowToast(given);
                return;
            }
            Celebrate(id, index);
            Choose(0, 0);
        }, onOpen: ui => ui.SetElements([ElementInfo.FromElementId(pick)]));
    }

    private void Celebrate(int id, int index)
    {
        var isCompleted = GameData!.GetEternityCubeData(id).IsAllCompleted;
        foreach (var view in _list.ForEachComponent(includeInactive: false))
        {
            if (view is not EternityCubeView cube || cube.Data.Id != id) continue;
            cube.PlayGiven(index);
            if (!isCompleted) continue;
            _closing = id;
            cube.PlayCompleted(() =>
            {
                _closing = 0;
                _isChanged = true;
            });
        }
    }

    private void Choose(int id, int index)
    {
        (_id, _index) = (id, index);
        _giving.SetActive(id != 0);
        if (id != 0) _copies.SetFilter(Required.Id, Required.Grade);
        _isChanged = true;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _list.OnInitComponent += view => ((EternityCubeView)view).OnSelect += Choose;
        _copies.OnSelected += () => _isChanged = true;
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is null) return;
        Choose(0, 0);
        Show();
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnEternityCubeChanged -= OnEternityCubeChanged;
        if (isOn) save.OnEternityCubeChanged += OnEternityCubeChanged;
    }

    protected override void OnUpdate()
    {
        if (_isChanged && GameData is not null) Show();
    }

    private void OnEternityCubeChanged(UserData.IReadOnlyGameData data, int id) => _isChanged = true;

    private void Show()
    {
        _isChanged = false;
        List<EternityCubeView.Line> lines = [];
        foreach (var row in M.Data.EternityCubeList)
        {
            var cube = GameData!.GetEternityCubeData(row.Id);
            if (_isHidingCompleted && cube.IsAllCompleted && row.Id != _closing) continue;
            lines.Add(new(row.Id, cube.Flags, cube.IsAllCompleted, GameData.AchievedRank < row.UnlockRank, Game!.UpgradeStatus.TargetEnhances.GetValueOrDefault(row.Id, LargeNumber.One).ToDouble()));
        }
        _list.Show(lines, _row);
        _toggleHidden.IsOn = _isHidingCompleted;
        _toggleFinished.IsOn = lines.Count == 0;
        _toggleMissing.IsOn = _id != 0 && GameData!.GetItemCount(ItemKind.Artifact, new ExtendedGradeItemId(Required.Id, Required.Grade)) == 0;
        var pick = _copies.SelectedId;
        _toggleUse.IsOn = pick.IsValid && Required.EqualWithoutIndex(pick) && !GameData!.IsEquippedArtifact(pick);
    }
}

/// <summary>A shrine with its niches. What was given stands in them; what is missing is a ghost.</summary>
public sealed class EternityCubeView : ScrollComponent<EternityCubeView.Line>
{
    /// <param name="Flags">A bit for each niche that is filled.</param>
    /// <param name="Factor">What strengthens it.</param>
    public readonly record struct Line(int Id, int Flags, bool IsCompleted, bool IsLocked, double Factor);

    [Field] private ElementPreviewView[] _niches = null!;
    [Field] private LocalizationText _textName = null!, _textReward = null!, _textLocked = null!;
    [Field] private ToggleComponent _toggleLocked = null!, _toggleCompleted = null!;
    [Field] private FxPlayer? _fxCompleted;

    /// <summary>Hears of the shrine and the niche that were tapped.</summary>
    public event Action<int, int>? OnSelect;

    /// <summary>A niche takes what it was given.</summary>
    public void PlayGiven(int index) => _niches[index].PlayFx();

    /// <summary>The shrine closes over all that it was given, and its bonus lights up.</summary>
    public void PlayCompleted(Action onEnd)
    {
        if (_fxCompleted.Exists()) _fxCompleted.Play(onEnd);
        else onEnd();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        for (var i = 0; i < _niches.Length; i++)
        {
            var index = i;
            _niches[i].OnSelect += (_, _, isGhost) =>
            {
                if (isGhost && !Data.IsLocked) OnSelect?.Invoke(Data.Id, index);
            };
        }
    }

    public override void Refresh()
    {
        var (id, flags, isCompleted, isLocked, factor) = Data;
        if (!M.Data.TryGetEternityCube(id, out var row)) return;
        _textName.SetTextKey(Localization.GetNameKey($"eternity_cube_{id}"));
        for (var i = 0; i < _niches.Length; i++)
        {
            var isUsed = i < row.ArtifactCount;
            _niches[i].Object.SetActive(isUsed);
            if (isUsed) _niches[i].Set(ElementInfo.FromElementId(row.GetElementId(i)), isPreview: (flags & 1 << i) == 0);
        }
        _toggleLocked.IsOn = isLocked;
        _toggleCompleted.IsOn = isCompleted;
        if (isLocked) _textLocked.SetTextKey("need_achieve_rank", C.GetRankNumberNameWithoutPostfix(row.UnlockRank));
        _textReward.SetLocalizeFunction(() => Localization.GetDesc(row, (factor - 1.0) * 100.0));
    }
}
