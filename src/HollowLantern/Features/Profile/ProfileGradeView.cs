using Engine;
using QuenAsset;

namespace HollowLantern;

/// <summary>The heading above the cards of a grade, or of a mode.</summary>
public sealed class ProfileGradeView : ScrollComponent<ProfileGradeView.ViewData>
{
    public record struct ViewData(MasterGameModeType GameMode, MasterStandardGradeType Grade);

    [Field] private LocalizationText _textName = null!;

    public override void Refresh() =>
        _textName.SetTextKey(Data.GameMode == MasterGameModeType.None ? Localization.GetNameKey(Data.Grade) : Localization.GetNameKey("gm_" + Data.GameMode.ToSnakeCase()));
}
