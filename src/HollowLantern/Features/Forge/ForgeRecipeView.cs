using Engine;
using QuenAsset;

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
        var (recipe, isLocked) = (Data.Master, UserData.Data.ForgeLevel < Data.Master.UnlockLevel);
        var isEnough = UserData.Data.IsForgeSourceEnough(recipe.Id) == ResultCode.Success;
        E.SetInteractable(_button, Data.IsInteractable);
        E.SetToggle(_toggleUnique, recipe.IsUnique);
        if (isLocked) E.SetTextArgument(_textLocked, recipe.UnlockLevel);
        E.SetToggle(_toggleLocked, isLocked);
        E.SetTextKey(_textRecipe, $"name_forge_{recipe.Id}");
        ForgeSources.Show(recipe.Id, _source, _sourceAmount, _toggleSourceEmpty);
        var product = recipe.GetElementInfo();
        product.IsDimmed = !isEnough;
        E.SetInfo(_result, product);

        var speed = GameManager.Instance.Game?.UpgradeStatus.Get(MasterUpgradeType.ForgeSpeed, 1.0) ?? 1.0;
        E.SetText(_textMakingTime, C.GetTimeDigit(recipe.Time));
        E.SetText(_textForgeSpeed, $"{speed:0.##}");
        E.SetText(_textFinalMakingTime, C.GetTimeDigit(Math.Floor(recipe.Time / speed)));
        E.SetToggle(_toggleReadyToMake, isEnough);
    }
}
