using Engine;
using Handle = HollowLantern.UIBase.StateHandle;
using Then = System.Action<HollowLantern.UICommon>;

namespace HollowLantern;

/// <summary>
/// One call opens the popup. The first lambda is always what the player's yes does; <c>onOpen</c>, which gets the filled
/// popup at once to add things or a warning, is called by its name. Yield the result to wait for the
/// player's answer. What is left out stays as the template has it; the TextKey forms look their texts up.
/// </summary>
public sealed partial class UICommon
{
    private const float UsualWarningSeconds = 3f;

    public static Handle OpenButton1(string? title, string? message, string? confirm, Then? onConfirm = null, Then? onOpen = null) =>
        Open(title, message, ui => ui.SetButton1(confirm), onConfirm, null, onOpen);

    public static Handle OpenButton1(string? message, Then? onConfirm = null, Then? onOpen = null) => OpenButton1(null, message, null, onConfirm, onOpen);
    public static Handle OpenButton1(string? title, string? message, Then? onConfirm = null, Then? onOpen = null) => OpenButton1(title, message, null, onConfirm, onOpen);

    public static Handle OpenButton1TextKey(string? message, Then? onConfirm = null, Then? onOpen = null) => OpenButton1(Words(message), onConfirm, onOpen);
    public static Handle OpenButton1TextKey(string? title, string? message, Then? onConfirm = null, Then? onOpen = null) =>
        OpenButton1(Words(title), Words(message), onConfirm, onOpen);
    public static Handle OpenButton1TextKey(string? title, string? message, string? confirm, Then? onConfirm = null, Then? onOpen = null) =>
        OpenButton1(Words(title), Words(message), Words(confirm), onConfirm, onOpen);

    public static Handle OpenButton2(
        string? title, string? message, string? confirm, string? cancel, Then? onConfirm = null, Then? onCancel = null, Then? onOpen = null) =>
        Open(title, message, ui => ui.SetButton2(confirm, cancel), onConfirm, onCancel, onOpen);

    public static Handle OpenButton2(string? message, Then? onConfirm = null, Then? onCancel = null, Then? onOpen = null) =>
        OpenButton2(null, message, null, null, onConfirm, onCancel, onOpen);
    public static Handle OpenButton2(string? title, string? message, Then? onConfirm = null, Then? onCancel = null, Then? onOpen = null) =>
        OpenButton2(title, message, null, null, onConfirm, onCancel, onOpen);

    public static Handle OpenButton2TextKey(string? message, Then? onConfirm = null, Then? onCancel = null, Then? onOpen = null) =>
        OpenButton2(Words(message), onConfirm, onCancel, onOpen);
    public static Handle OpenButton2TextKey(string? title, string? message, Then? onConfirm = null, Then? onCancel = null, Then? onOpen = null) =>
        OpenButton2(Words(title), Words(message), onConfirm, onCancel, onOpen);
    public static Handle OpenButton2TextKey(
        string? title, string? message, string? confirm, string? cancel, Then? onConfirm = null, Then? onCancel = null, Then? onOpen = null) =>
        OpenButton2(Words(title), Words(message), Words(confirm), Words(cancel), onConfirm, onCancel, onOpen);

    public static Handle OpenError(ResultCode resultCode, string? title = null) => OpenError(Localization.GetError(resultCode), title);
    public static Handle OpenError(string? message, string? title = null) => OpenButton1(title, message);

    /// <summary>What a service says of its failure, or else what the code means.</summary>
    public static Handle OpenFailure(ResultCode code, string? message) => string.IsNullOrEmpty(message) ? OpenError(code) : OpenButton1(message);

    private static string Words(string? key) => Localization.Get(key);

    private static Handle Open(string? title, string? message, Then setButtons, Then? onConfirm, Then? onCancel, Then? onOpen) => UIManager.Instance.OpenUI<UICommon>(ui =>
    {
        if (!ui.Exists()) return;
        ui.SetContent(title, message);
        ui.SetWarning(null, UsualWarningSeconds);
        ui.SetElements(null);
        setButtons(ui);
        ui.OnConfirm += onConfirm;
        ui.OnCancel += onCancel;
        onOpen.SafeInvoke(ui);
    });
}
