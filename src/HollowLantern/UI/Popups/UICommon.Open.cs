using Engine;
using Handle = HollowLantern.UIBase.StateHandle;
using Then = System.Action<HollowLantern.UICommon>;

namespace HollowLantern;

/// <summary>
/// One call opens the popup. <c>onOpen</c> gets it filled, to add things or a warning. Yield the result to wait for the
/// player's answer. What is left out stays as the template has it; the TextKey forms look their texts up.
/// </summary>
public sealed partial class UICommon
{
    private const float UsualWarningSeconds = 3f;

    public static Handle OpenButton1(string? title, string? message, string? confirm, Then? onConfirm, Then? onOpen) =>
        Open(title, message, ui => ui.SetButton1(confirm), onConfirm, null, onOpen);

    public static Handle OpenButton1(string? message, Then? onOpen = null) => OpenButton1(null, message, null, null, onOpen);
    public static Handle OpenButton1(string? title, string? message, Then? onOpen = null) => OpenButton1(title, message, null, null, onOpen);
    public static Handle OpenButton1(string? title, string? message, string? confirm, Then? onOpen = null) => OpenButton1(title, message, confirm, null, onOpen);
    public static Handle OpenButton1(string? title, string? message, Then? onConfirm, Then? onOpen) => OpenButton1(title, message, null, onConfirm, onOpen);

    public static Handle OpenButton1TextKey(string? message, Then? onOpen = null) => OpenButton1(Words(message), onOpen);
    public static Handle OpenButton1TextKey(string? title, string? message, Then? onOpen = null) => OpenButton1(Words(title), Words(message), onOpen);
    public static Handle OpenButton1TextKey(string? title, string? message, string? confirm, Then? onOpen = null) => OpenButton1(Words(title), Words(message), Words(confirm), onOpen);
    public static Handle OpenButton1TextKey(string? title, string? message, Then? onConfirm, Then? onOpen) => OpenButton1(Words(title), Words(message), onConfirm, onOpen);
    public static Handle OpenButton1TextKey(string? title, string? message, string? confirm, Then? onConfirm, Then? onOpen) =>
        OpenButton1(Words(title), Words(message), Words(confirm), onConfirm, onOpen);

    public static Handle OpenButton2(string? title, string? message, string? confirm, string? cancel, Then? onConfirm, Then? onCancel, Then? onOpen) =>
        Open(title, message, ui => ui.SetButton2(confirm, cancel), onConfirm, onCancel, onOpen);

    public static Handle OpenButton2(string? message, Then? onOpen = null) => OpenButton2(null, message, null, null, null, null, onOpen);
    public static Handle OpenButton2(string? title, string? message, Then? onOpen = null) => OpenButton2(title, message, null, null, null, null, onOpen);
    public static Handle OpenButton2(string? title, string? message, string? confirm, string? cancel, Then? onOpen = null) =>
        OpenButton2(title, message, confirm, cancel, null, null, onOpen);
    public static Handle OpenButton2(string? title, string? message, Then? onConfirm, Then? onCancel, Then? onOpen) =>
        OpenButton2(title, message, null, null, onConfirm, onCancel, onOpen);

    public static Handle OpenButton2TextKey(string? message, Then? onOpen = null) => OpenButton2(Words(message), onOpen);
    public static Handle OpenButton2TextKey(string? title, string? message, Then? onOpen = null) => OpenButton2(Words(title), Words(message), onOpen);
    public static Handle OpenButton2TextKey(string? title, string? message, string? confirm, string? cancel, Then? onOpen = null) =>
        OpenButton2(Words(title), Words(message), Words(confirm), Words(cancel), onOpen);
    public static Handle OpenButton2TextKey(string? title, string? message, Then? onConfirm, Then? onCancel, Then? onOpen) =>
        OpenButton2(Words(title), Words(message), onConfirm, onCancel, onOpen);
    public static Handle OpenButton2TextKey(string? title, string? message, string? confirm, string? cancel, Then? onConfirm, Then? onCancel, Then? onOpen) =>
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
