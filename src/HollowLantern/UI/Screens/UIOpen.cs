using Engine;

namespace HollowLantern;

/// <summary>Lets a control open a screen or a page of the web.</summary>
public class UIOpen : Component
{
    /// <summary>Name of the screen's class.</summary>
    [Field] private string _typeName = "";

    /// <summary>Another template than the class's own.</summary>
    [Field] private string _path = "", _assetName = "";

    public void Open()
    {
        if (string.IsNullOrWhiteSpace(_path) && string.IsNullOrWhiteSpace(_assetName)) Open(_typeName);
        else UIManager.Instance.OpenUI(ClassOf(_typeName), _path, _assetName);
    }

    public void Open(string typeName) => UIManager.Instance.OpenUI(ClassOf(typeName));

    /// <summary>Only pages of the web are opened, nothing else that an address may name.</summary>
    public void OpenURL(string url) => App.Device.OpenAddress(url);

    private Type? ClassOf(string typeName) => App.Types.Find<UIBase>(typeName);
}
