using Engine;

namespace HollowLantern;

/// <summary>Keys with a page each. Pages are made when they are first shown; one that is still closed says at which rank it opens.</summary>
public sealed class AltarPages : UIComponent
{
    [Field] private ToggleGroupComponent _toggleMenu = null!;
    [Field] private RectTransform _contentPivot = null!;
    [Field] private SceneObject _closed = null!;
    [Field] private LocalizationText? _textClosed;

    /// <summary>What the top bar shows with them, unless a key says otherwise; none leaves it as it is.</summary>
    [Field] private UILobbyTop.DisplayCurrencyType _currency;

    private readonly List<AltarPageKey> _keys = [];

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = UserData.Data;

    /// <summary>The page that is seen, by the value of its key.</summary>
    public string? Page { get => _toggleMenu.Value; set => _toggleMenu.Value = value; }

    protected override void OnCreate()
    {
        Object.GetAllBelow(_keys, includeInactive: true);
        _toggleMenu.OnValueChanged += _ => ShowPage();
    }

    protected override void OnEnable()
    {
        _save = UserData.Data;
        _save.OnUnlockedContentsChanged += ShowPage;
        ShowPage();
    }

    protected override void OnDisable() => _save.OnUnlockedContentsChanged -= ShowPage;

    private void ShowPage()
    {
        if (string.IsNullOrEmpty(Page) && _keys.Count > 0) _toggleMenu.SetValueWithoutNotify(_keys[0].Value);
        AltarPageKey? chosen = null;
        foreach (var key in _keys)
        {
            if (key.Value == Page) chosen = key;
            else key.HidePage();
        }
        if (chosen is null) return;
        var currency = chosen.Currency != UILobbyTop.DisplayCurrencyType.None ? chosen.Currency : _currency;
        if (currency != UILobbyTop.DisplayCurrencyType.None) AltarMenuPanel.SetDisplayCurrency(currency);
        _closed.SetActive(!chosen.IsOpen);
        if (chosen.IsOpen) chosen.ShowPage(_contentPivot);
        else
        {
            chosen.HidePage();
            if (_textClosed.Exists()) _textClosed.SetLocalizeFunction(() => TellWhen(chosen.Contents));
        }
    }

    /// <summary>The rank that opens it. An expansion must be built, too, and from some rank on it can be.</summary>
    private static string TellWhen(ContentsType contents)
    {
        if (C.GetContentsRank(contents) is > 0 and var rank) return AtRank(rank);
        var site = C.GetContentsType($"{contents}Ready");
        var text = Localization.SafeFormat("page_after_expansion", Localization.Get($"content_{site.ToSnakeCase()}"));
        return UserData.Data.IsUnlockedContents(site) ? text : $"{text}\n{AtRank(C.GetContentsRank(site))}";

        static string AtRank(int rank) => Localization.SafeFormat("need_achieve_rank", C.GetRankNumberNameWithoutPostfix(rank));
    }
}
