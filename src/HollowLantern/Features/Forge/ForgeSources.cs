using Engine;

namespace HollowLantern;

/// <summary>Shows what goes into a recipe, on a bench and on its card alike.</summary>
internal static class ForgeSources
{
    /// <param name="amounts">What is needed, in red while there is too little of it.</param>
    /// <param name="empties">One for each place, on while nothing lies there.</param>
    public static void Show(int recipe, ElementView?[] views, ValueLabel?[] amounts, ToggleComponent?[] empties)
    {
        var count = 0;
        foreach (var row in M.Data.ForgeRecipeSourceList)
        {
            if (row.Id != recipe) continue;
            var info = row.GetElementInfo();
            info.IsDimmed = UserData.Data.IsForgeSourceEnough(info) != ResultCode.Success;
            if (count < views.Length && views[count].OrNull() is { } view)
            {
                view.Object.SetActive(true);
                view.Info = info;
            }
            if (count < amounts.Length) amounts[count].OrNull()?.Set(info.ToElementId(), info.TotalCount.ToLong());
            count++;
        }
        for (var i = 0; i < empties.Length; i++) E.SetToggle(empties[i], i >= count);
    }
}
