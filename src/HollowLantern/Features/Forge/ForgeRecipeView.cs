using Engine;

namespace HollowLantern;

/// <summary>A recipe: what goes in, what comes out, how long it takes, and whether it can be made now.</summary>
public sealed class ForgeRecipeView : ScrollComponent<ForgeRecipeView.ViewData>
{
    public readonly record struct ViewData(MasterForgeRecipe Master, bool IsInteractable);

    [Field] private ToggleComponent? _toggleUnique, _toggleLocked, _toggleReadyToMake;
    [Field] private LocalizationText? _textLocked, _textRecipe, _textMakingTime, _textForgeSpeed, _textFinalMakingTime;
    [Field] private Button? _button;
    [Field] private ElementView?[] _source = [];
    [Field] private ValueLabel?[] _sourceAmount = [];
    [Field] private ToggleComponent?[] _toggleSourceEmpty = [];
    [Field] private ElementView? _result;

    public event Action<ForgeRecipeView>? OnSelect;

    private bool HasRecipe => Data.Master.ByteBuffer is not null;

    public override void SetActive(bool isEnabled) => base.SetActive(isEnabled && HasRecipe);

    public void OnClickSelect() => OnSelect.SafeInvoke(this);

    public override void Refresh()
    {
        SetActive(true);
        if (!HasRecipe) return;
        var recipe = Data.Master;
        var isEnough = UserData.Data.IsForgeSourceEnough(recipe.Id) == ResultCode.Success;
        E.SetInteractable(_button, Data.IsInteractable);
        E.SetToggle(_toggleUnique, recipe.IsUnique);
        ShowLock(recipe);
        E.SetTextKey(_textRecipe, $"name_forge_{recipe.Id}");
        ForgeSources.Show(recipe.Id, _source, _sourceAmount, _toggleSourceEmpty);
        var product = recipe.GetElementInfo();
        product.IsDimmed = !isEnough;
        E.SetInfo(_result, product);

        var speed = ForgePace.Speed;
        E.SetText(_textMakingTime, C.GetTimeDigit(recipe.Time));
        E.SetText(_textForgeSpeed, $"{speed:0.##}");
        E.SetText(_textFinalMakingTime, C.GetTimeDigit(Math.Floor(recipe.Time / speed)));
        E.SetToggle(_toggleReadyToMake, isEnough);
    }

    /// <summary>Some recipes wait for a rank, too. The forge's level is told first.</summary>
    private void ShowLock(MasterForgeRecipe recipe)
    {
        var (isLevelMissing, isRankMissing) = (UserData.Data.ForgeLevel < recipe.UnlockLevel, UserData.Data.MainGame.AchievedRank < recipe.UnlockRank);
        if (isLevelMissing) E.SetTextKey(_textLocked, "forge_locked_short", recipe.UnlockLevel);
        else if (isRankMissing) E.SetTextKey(_textLocked, "need_achieve_rank", C.GetRankNumberNameWithoutPostfix(recipe.UnlockRank));
        E.SetToggle(_toggleLocked, isLevelMissing || isRankMissing);
    }
}
