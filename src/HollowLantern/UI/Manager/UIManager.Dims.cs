using Engine;

namespace HollowLantern;

public partial class UIManager
{
    /// <summary>Something is being waited for.</summary>
    public bool IsLoading => false;

    public void SetLoading(object key, bool isLoading, bool isImmediately = false) { }


    private void RefreshDims() { }
}
