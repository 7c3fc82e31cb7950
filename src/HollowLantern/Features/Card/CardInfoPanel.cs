using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>The chosen card on its small stage: what it gives, and the key for its next level.</summary>
public sealed partial class CardInfoPanel : UIPanel
{
    private const float LeapSeconds = 0.3f, LeapHeight = 120f;

    [Field] private CardView _view = null!;
    [Field] private LocalizationText? _textName, _textDesc, _textGrade;
    [Field] private GradeColorAsset? _gradeColors;
    [Field] private ValueLabel? _labelLevelUpCost;
    [Field] private ToggleComponent? _toggleLevelUpExist, _toggleLevelUp, _toggleMaxLevel;
    [Field] private WiredEvent<CardInfoPanel> _onLevelUp;

    /// <summary>The card in large.</summary>
    [Field] private Image? _great;

    private ElementId _elementId;
    private (Vector2 From, float Time)? _leap;

    public event Action<CardInfoPanel>? OnLevelUp;

    public void Set(ElementId elementId)
    {
        _elementId = elementId;
        Refresh();
    }

    public void Refresh()
    {
        if (GameManager.Instance.GameData is not { } gameData)
        {
            HideImmediately();
            return;
        }
        var data = gameData.GetCardData(_elementId.Id);
        _elementId.Level = data.Level;
        var info = _elementId.ToElementInfo();
        info.FreeCount = data.Count;
        _view.Set(new() { Info = info });
        E.SetTextKey(_textName, Localization.GetNameKey(C.GetDataName(_elementId.Id)));
        GreatPicture.Show(_great, info);
        E.SetColor(_great, data.IsHave ? Color.White : CardView.MissingColor);
        if (!M.Data.TryGetCard(_elementId.Id, out var row))
        {
            E.SetText(_textDesc, "");
            return;
        }
        var grade = row.Grade;
        E.SetTextKey(_textGrade, Localization.GetNameKey(grade));
        if (_gradeColors.Exists()) E.SetColor(_textGrade, _gradeColors.Get(_elementId.Grade));
        var canGrow = row.IsUltimate || data.Level < M.CardLevelMax;
        E.SetLocalizeFunction(_textDesc, () => data.IsHave ? Localization.GetDesc(row, data.Level, canGrow) : Localization.GetDesc(row, 1, false));
        if (_labelLevelUpCost.Exists()) _labelLevelUpCost.ComparingValue = C.GetCardLevelUpSpellBook(row.IsUltimate, grade, data.Level);
        E.SetToggle(_toggleLevelUpExist, data.IsHave && canGrow);
        E.SetToggle(_toggleLevelUp, _view.State == CardView.StateType.LevelUpAble);
        E.SetToggle(_toggleMaxLevel, !canGrow);
    }

    public void OnClickLevelUp()
    {
        if (GameManager.Instance.Game is not { } game) return;
        var result = game.LevelUpCard(_elementId.Id);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        Refresh();
        SoundManager.Instance.Play("reward/sfx_grade_" + _elementId.Grade.ToStandard().ToSnakeCase(), loop: false);
        _onLevelUp.Invoke(this);
        OnLevelUp.SafeInvoke(this);
    }

    /// <summary>The card comes from its place in the rack.</summary>
    public void LeapFrom(RectTransform place)
    {
        if (!_great.Exists() || _great.Transform.Parent is not RectTransform stage) return;
        var from = stage.FromWorld(place.ToWorld(new(place.Area.Center, 0f)));
        _leap = (new Vector2(from.X, from.Y) - stage.Area.Center, 0f);
        Leap(0f);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (_leap is { } leap) Leap(Math.Min(leap.Time + App.Clock.UnscaledDelta / LeapSeconds, 1f));
    }

    private void Leap(float time)
    {
        var from = _leap!.Value.From;
        _leap = time < 1f ? (from, time) : null;
        var rest = (1f - time) * (1f - time);
        var card = (RectTransform)_great!.Transform;
        card.AnchoredPosition = from * rest + new Vector2(0f, LeapHeight * 4f * time * (1f - time));
        card.LocalScale = new(float.Lerp(1f, 0.6f, rest));
    }
}
