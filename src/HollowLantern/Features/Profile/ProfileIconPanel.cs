using Engine;
using static MasterData.MasterElementType;
using Kind = MasterData.DataIdType;

namespace HollowLantern;

/// <summary>The dressing table: what the player could wear, the one that he looks at, and the key that puts it on.</summary>
public sealed partial class ProfileIconPanel : UIComponent, IScrollController
{
    /// <summary>Frames from here on are given; those below come with ranks.</summary>
    public const int FirstSpecialFrame = 12100;

    [Field] private ProfileImageView _viewFrame = null!, _viewIcon = null!;
    [Field] private Image? _imageBanner;
    [Field] private ToggleComponent? _toggleImageBannerPremium, _toggleSpecial, _toggleLocked, _toggleWorn, _toggleIconInfo, _toggleBannerInfo;
    [Field] private LocalizationText[] _textName = [];
    [Field] private LocalizationText? _textLocked;
    [Field] private ScrollPanel _scrollPanel = null!;
    [Field] private ProfileIconViewRow _viewRow = null!;
    [Field] private ProfileBannerView _bannerView = null!;

    private readonly List<ProfileIconView.ViewData> _dataList = [];

    /// <summary>What is looked at, for each kind.</summary>
    private readonly Dictionary<MasterElementType, int> _selectedId = [];
    private bool _isInit, _isLocked;

    public MasterElementType Type { get; private set; } = ProfileFrame;
    public MasterElementType FrameCategory { get; private set; }
    public MasterElementType IconCategory { get; private set; }

    public void Set(MasterElementType type, MasterElementType frameCategory, MasterElementType iconCategory)
    {
        var isOther = type != Type;
        (Type, FrameCategory, IconCategory) = (type, frameCategory, iconCategory);
        Refresh(clear: isOther);
    }

    public void Refresh(bool clear)
    {
        Init();
        _dataList.Clear();
        Func<int> selected = GetSelectedId;
        foreach (var id in Listed()) _dataList.Add(new(id, IsLocked(id), selected));
        if (_dataList.Count == 0 || GetSelectedId() > 0) RefreshInfo();
        else SetSelectedId(_dataList[0].Id);
        if (clear) _scrollPanel.Clear(false);
        _scrollPanel.Refresh();
    }

    public void Init()
    {
        if (_isInit) return;
        (_isInit, _scrollPanel.Controller) = (true, this);
        _scrollPanel.OnInitComponent += view =>
        {
            if (view is ProfileIconViewRow row) row.OnSelect += OnSelectIconView;
            else if (view is ProfileBannerView banner) banner.OnSelect += OnSelectBannerView;
        };
    }

    public int GetSelectedId() => _selectedId.GetValueOrDefault(Type);

    public void SetSelectedId(int id)
    {
        _selectedId[Type] = id;
        _scrollPanel.Refresh();
        RefreshInfo();
    }

    public void OnSelectIconView(ProfileIconView view) => SetSelectedId(view.Exists() ? view.Data.Id : 0);
    public void OnSelectBannerView(ProfileBannerView view) => SetSelectedId(view.Exists() ? view.Data.Id : 0);

    /// <summary>Every header that shows the player changes at once.</summary>
    public void OnClickApply()
    {
        var id = GetSelectedId();
        if (id <= 0 || _isLocked) return;
        switch (C.GetDataIdType(id))
        {
            case Kind.ProfileBanner: UserData.Data.ProfileBanner = id; break;
            case Kind.ProfileFrame: UserData.Data.ProfileFrame = id; break;
            default: UserData.Data.ProfileIcon = id; break;
        }
        _scrollPanel.Refresh();
        RefreshInfo();
    }

    public void RefreshInfo()
    {
        var id = GetSelectedId();
        _isLocked = IsLocked(id);
        var (kind, isListed) = (C.GetDataIdType(id), M.Data.TryGetProfile(id, out var row));
        var (isBanner, isFrame) = (kind == Kind.ProfileBanner, kind == Kind.ProfileFrame);
        var isSpecial = isBanner || (isFrame ? id >= FirstSpecialFrame : isListed);
        E.SetTextKey(_textName, _isLocked && !isSpecial ? "???" : new ElementId { Type = Type, Id = id }.GetNameKey());
        if (isBanner) E.SetSprite(_imageBanner, ProfilePanel.BannerOf(id));
        else (isFrame ? _viewFrame : _viewIcon).Set(id);
        E.SetActive(_viewFrame, isFrame);
        E.SetActive(_viewIcon, !isFrame && !isBanner);
        E.SetToggle(_toggleImageBannerPremium, isBanner && row.IsPremium);
        E.SetToggle(_toggleSpecial, isSpecial);
        E.SetToggle(_toggleIconInfo, !isBanner);
        E.SetToggle(_toggleBannerInfo, isBanner);
        E.SetToggle(_toggleLocked, _isLocked);
        E.SetToggle(_toggleWorn, id == (isBanner ? UserData.Data.ProfileBanner : isFrame ? UserData.Data.ProfileFrame : UserData.Data.ProfileIcon));
        E.SetLocalizeFunction(_textLocked, () => GetLockedMessage(id));
    }

    public int GetDataCount() => _dataList.Count;
    public object? GetData(int index) => index >= 0 && index < _dataList.Count ? _dataList[index] : default(ProfileIconView.ViewData);
    public ScrollComponent? GetTemplate(int index) => Type == ProfileBanner ? _bannerView : _viewRow;

    protected override void OnCreate() => Init();

    protected override void OnEnable()
    {
        base.OnEnable();
        Refresh(clear: false);
    }

    private IEnumerable<int> Listed()
    {
        var data = M.Data;
        return (Type, Type == ProfileFrame ? FrameCategory : IconCategory) switch
        {
            (ProfileFrame, Rank) => Profiles(Kind.ProfileFrame).Where(static id => id is > 12000 and < FirstSpecialFrame),
            (ProfileFrame, ProfileFrame) => Profiles(Kind.ProfileFrame).Where(static id => id >= FirstSpecialFrame),
            (ProfileIcon, Rank) => data.RankList.Select(static row => row.Rank),
            (ProfileIcon, ProfileIcon) => Profiles(Kind.ProfileIcon),
            (ProfileIcon, Brick) => data.BlockList.Where(static row => !row.IsSpecial).Select(static row => row.Id),
            (ProfileIcon, Research) => data.UpgradeList.Where(static row => !row.IsTierBasic && C.GetDataIdType(row.Id) == Kind.Research).Select(static row => row.Id),
            (ProfileIcon, EpicUpgrade) => data.UpgradeList.Where(static row => C.GetDataIdType(row.Id) == Kind.EpicUpgrade).Select(static row => row.Id),
            (ProfileIcon, Weapon) => data.WeaponList.Where(static row => !row.IsDefault).Select(static row => row.Id),
            (ProfileIcon, Card) => data.CardList.Where(static row => !row.IsUltimate).Select(static row => row.Id),
            (ProfileIcon, DivineBeast) => data.DivineBeastList.Select(static row => row.Id),
            (ProfileIcon, Innovation) => data.InnovationList.Where(static row => C.GetDataIdType(row.Id) == Kind.Innovation).Select(static row => row.Id),
            (ProfileIcon, QuantumUpgrade) => data.QuantumUpgradeList.Select(static row => row.Id),
            (ProfileBanner, _) => Profiles(Kind.ProfileBanner),
            _ => [],
        };

        // The first of each kind stands for unknown ones.
        IEnumerable<int> Profiles(Kind kind) => data.ProfileList.Select(static row => row.Id).Where(id => C.GetDataIdType(id) == kind && id % 1000 != 0);
    }
}
