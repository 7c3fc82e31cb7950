/*
 * Draws a mission's progress on gauges and sets a marker at each stage's share of the final
 * target. Refresh rebuilds the markers, which also finds the last stage row, and then fills the
 * gauges against that row's final target, so bar and markers share one scale. While enabled, the
 * view polls its mission news on each update for a full Refresh, and listens for animated currency
 * to redraw the gauges alone.
 */
using Engine;

namespace HollowLantern;

/// <summary>One mission as a long bar with a marker for each of its stages, which can be claimed in any order.</summary>
public sealed class BigMissionView : ScrollComponent<BigMissionView.ViewData>
{
    public record struct ViewData(int Id);

    /// <summary>For a card that stands alone.</summary>
    [Field] private ToggleValue<int> _missionId;
    [Field] private LocalizationText? _textDesc;
    [Field] private Gauge[] _gaugeProgress = [];
    [Field] private MissionTargetView _targetTemplate = null!;

    /// <summary>Takes every other marker.</summary>
    [Field] private MissionTargetView? _target2Template;

    /// <summary>Along its width the markers stand.</summary>
    [Field] private RectTransform _targetRect = null!;

    private readonly MissionNews _news = new();
    private FlexibleList<MissionTargetView>? _targets, _targets2;
    /// <summary>
    /// Set by PlaceTargets and read by RefreshProgress and ShareOf, so the markers must be placed
    /// first.
    /// </summary>
    private MasterMissionStage _masterLastStage;

    /// <summary>Points that are still in the air don't show on the bar.</summary>
    private ElementId _progressingElement;

    public void Set(int id) => Set(new ViewData(id));

    public override void Refresh()
    {
        E.Deactivate(_targetTemplate);
        E.Deactivate(_target2Template);
        // The marker lists are made once and reused by later refreshes.
        _targets ??= new(_targetTemplate, 0, static copy => E.Deactivate(copy));
        if (_target2Template.Exists()) _targets2 ??= new(_target2Template, 0, static copy => E.Deactivate(copy));
        _news.MissionId = Data.Id;
        _targets.Begin();
        _targets2?.Begin();
        // Begin and End enclose this step even for an unknown mission, which then takes no
        // markers.
        var isKnown = M.Data.TryGetMission(Data.Id, out var master);
        if (isKnown) PlaceTargets(master);
        _targets.End();
        _targets2?.End();
        if (!isKnown) return;

        E.SetTextKey(_textDesc, Localization.GetDescKey(master));
        // Set before RefreshProgress, which subtracts the points in flight. Other mission types
        // reset it, so a reused view doesn't keep following the points of its former mission.
        _progressingElement = master.Type == MasterMissionType.GetMissionPoint ? new() { Type = MasterElementType.MissionPoint, Tag = master.GroupId } : default;
        RefreshProgress();
    }

    public void RefreshProgress()
    {
        if (M.Data.TryGetMission(Data.Id, out var master))
            SetProgress(master.Type.IsLargeNumberType(), UserData.Data.Mission.GetMissionData(Data.Id), _masterLastStage);
    }

    public void SetProgress(bool isLargeNumber, UserMission.MissionData data, MasterMissionStage masterStage)
    {
        // A default stage row has no buffer to read targets from, so the gauges show empty.
        if (masterStage.ByteBuffer is null)
        {
            E.SetGauge(_gaugeProgress, 0f, 0f, 1f);
            return;
        }
        // A row can cover a range of stages. Where StageMax is below Stage, the row stands for
        // Stage alone.
        var last = Math.Max(masterStage.Stage, masterStage.StageMax);
        if (isLargeNumber)
        {
            // The division happens in large numbers and only the ratio becomes a float, so the
            // gauge runs from 0 to 1 here instead of up to the target.
            E.SetGauge(_gaugeProgress, (data.LargeNumberValue / masterStage.TargetLargeNumberValue(last)).ToFloat(), 0f, 1f);
            return;
        }
        var value = data.Value;
        // With 120 points earned and 20 still flying, the bar shows 100 and grows as they land.
        if (_progressingElement.Type != MasterElementType.None) value -= UIManager.Instance.GetAnimatingValue(_progressingElement).ToLong();
        E.SetGauge(_gaugeProgress, value, 0f, masterStage.TargetValue(last));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        UIManager.Instance.OnAnimatingCurrencyChanged += OnAnimatingCurrencyChanged;
        _news.Listen(true);
        if (_missionId.IsEnabled) Set(_missionId.Value);
        else Refresh();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        // UIManager's event would otherwise go on calling this view after it is disabled.
        UIManager.Instance.OnAnimatingCurrencyChanged -= OnAnimatingCurrencyChanged;
        _news.Listen(false);
    }

    protected override void OnUpdate()
    {
        if (_news.Take() != 0) Refresh();
    }

    private void OnAnimatingCurrencyChanged(ElementId elementId, int? id, LargeNumber value)
    {
        // Without a followed element there is nothing to subtract, so the event is ignored.
        if (_progressingElement.Type != MasterElementType.None && elementId == _progressingElement) RefreshProgress();
    }

    /// <summary>Each stage stands at its share of the last target.</summary>
    private void PlaceTargets(MasterMission master)
    {
        // Keeps the final row, which relies on the rows being listed in rising order of stage.
        // ShareOf needs it before the first marker is placed.
        foreach (var row in M.MissionStages[master.Id]) _masterLastStage = row;
        var (area, count) = (_targetRect.Area, 0);
        foreach (var row in M.MissionStages[master.Id])
        {
            // A row with Stage 3 and StageMax 5 gives three markers. The count runs on across
            // rows, so the two templates keep alternating.
            for (var stage = row.Stage; stage <= Math.Max(row.Stage, row.StageMax); stage++, count++)
            {
                var marker = count % 2 == 1 && _targets2 is not null ? _targets2.Next : _targets!.Next;
                marker.Set(master.Id, stage);
                // A target of 50 out of a final 200 stands a quarter of the width from the left
                // edge; the last stage stands at the right edge.
                marker.rectTransform.AnchoredPosition = marker.rectTransform.AnchoredPosition with { X = area.XMin + ShareOf(master, row, stage) * area.Width };
            }
        }
    }

    private float ShareOf(MasterMission master, MasterMissionStage row, int stage)
    {
        var last = Math.Max(_masterLastStage.Stage, _masterLastStage.StageMax);
        return master.Type.IsLargeNumberType()
            ? (row.TargetLargeNumberValue(stage) / _masterLastStage.TargetLargeNumberValue(last)).ToFloat()
            : (float)row.TargetValue(stage) / _masterLastStage.TargetValue(last);
    }
}
