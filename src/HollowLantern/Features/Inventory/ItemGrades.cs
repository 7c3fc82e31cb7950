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

    /// <summary>The names of grades, the lowest first.</summary>
    public static string Names(ExtendedGradeTypeFlag grades) => string.Join(
        ", ", Enum.GetValues<MasterExtendedGradeType>().Where(grade => grade.ToFlag() != 0 && grades.HasFlag(grade.ToFlag())).Select(Localization.GetName));

    /// <param name="grades">Those that it can be done to.</param>
    public static void Choose(long state, string messageKey, ExtendedGradeTypeFlag grades, Action onClosing) => UIManager.Instance.OpenUI<UIGradeSelect>(ui =>
    {
        if (ui is null) return;
        ui.Set(state, Localization.Get(messageKey), grades);
        ui.OnClosing += onClosing;
    });
}
