using Engine;

namespace HollowLantern;

/// <summary>What a weapon does: how often it fires, what its bullets can do, and what each of its stars brings.</summary>
public sealed partial class WeaponInfoPanel : UIPanel
{
    [Field] private ElementView _view = null!;
    [Field] private LocalizationText? _textName, _textDesc, _textCoolTime;

    /// <summary>The sign of a bonus that its bullets don't take.</summary>
    [Field] private ElementView? _optionTemplate;
    [Field] private BulletInfoView? _bulletInfoView;

    /// <summary>One for each star.</summary>
    [Field] private WeaponSpecialBonusView?[] _specialBonusViews = [];

    private ElementId _elementId;
    private FlexibleList<ElementView>? _options;
    private FlexibleList<BulletInfoView>? _bulletInfoViews;
    private Func<string>? _nameWords;

    public void Set(ElementId elementId)
    {
        _elementId = elementId;
        _view.Info = elementId.ToElementInfo();
        E.Deactivate(_optionTemplate);
        if (!M.Data.TryGetWeapon(elementId.Id, out var row)) return;
        var grade = C.GetWeaponSpecialGrade(elementId.Level);
        E.SetLocalizeFunction(_textName, _nameWords ??= () => Localization.GetWeaponName(C.GetDataName(_elementId.Id), _elementId.Level));
        E.SetTextKey(_textDesc, Localization.GetDescKey(row.Name));
        var speed = GameManager.Instance.Game?.UpgradeStatus.Get(MasterUpgradeType.AllWeaponSpd, 1f) ?? 1f;
        E.SetTextKey(_textCoolTime, "seconds", (double)(row.Cooldown / speed));
        ShowIgnored(row, grade);
        ShowBullets(row, grade);
        for (var i = 0; i < _specialBonusViews.Length; i++)
            if (_specialBonusViews[i] is { } view && view.Exists()) view.Set(row, i + 1, i < grade);
    }

    private void ShowIgnored(MasterWeapon row, int grade)
    {
        if (!_optionTemplate.Exists()) return;
        _options ??= new(_optionTemplate, E.Deactivate);
        _options.Begin();
        Add(row.SafeGetNoSpeed(grade), StatusType.NoSpeedBonus);
        Add(row.SafeGetNoDuration(grade), StatusType.NoDurationBonus);
        Add(row.SafeGetNoSize(grade), StatusType.NoSizeBonus);
        _options.End();

        void Add(bool isIgnored, StatusType status)
        {
            if (!isIgnored) return;
            var option = _options.Next;
            option.Info = new ElementId { Type = MasterElementType.Status, Id = (int)status }.ToElementInfo();
            E.Activate(option);
        }
    }

    private void ShowBullets(MasterWeapon row, int grade)
    {
        if (!_bulletInfoView.Exists()) return;
        E.Deactivate(_bulletInfoView);
        _bulletInfoViews ??= new(_bulletInfoView, E.Deactivate);
        _bulletInfoViews.Begin();
        var (name, number) = (row.Name ?? "", 1);
        var prefix = "bt_" + name[Math.Min(3, name.Length)..];
        for (var i = 0; i < row.InfoDataLength; i++)
        {
            if (Read(row.InfoData(i), prefix, number, grade) is not { Count: > 0 } lines) continue;
            var view = _bulletInfoViews.Next;
            view.Set(lines);
            E.Activate(view);
            number++;
        }
        _bulletInfoViews.End();
    }
}
