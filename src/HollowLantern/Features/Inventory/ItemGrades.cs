namespace HollowLantern;

/// <summary>The grades that the player has chosen for something that is done to many copies at once.</summary>
internal static class ItemGrades
{
    /// <summary>Common ones, until he chooses.</summary>
    public static ExtendedGradeTypeFlag Get(long state)
    {
        if (!UserData.Data.TryGetNumberState(state, out _)) UserData.Data.SetNumberState(state, (long)ExtendedGradeTypeFlag.Common);
        return (ExtendedGradeTypeFlag)UserData.Data.GetNumberStateValue(state);
    }

    public static void Choose(long state, string messageKey, Action onClosing) => UIManager.Instance.OpenUI<UIGradeSelect>(ui =>
    {
        if (ui is null) return;
        ui.Set(state, Localization.Get(messageKey));
        ui.OnClosing += onClosing;
    });
}
