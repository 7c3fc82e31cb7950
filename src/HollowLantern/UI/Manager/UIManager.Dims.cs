using Engine;

namespace HollowLantern;

public partial class UIManager
{
    /// <summary>Something is being waited for.</summary>
    public bool IsLoading => false;

    public void SetLoading(object key, bool isLoading, bool isImmediately = false) { }

    public void ShowToast(string message) => L.LogAlways(LogCategory.UI, message);
    public void ShowToast(ResultCode code) => ShowToast(Localization.GetError(code));

    private void RefreshDims() { }
}
