using System.Collections;
using System.Net.Http.Headers;
using System.Text;
using Newtonsoft.Json;

namespace HollowLantern;

// Help for players: a portal gets the facts of the account and shows its page to the player's browser.
public partial class PlatformManager
{
    private const string PortalPage = "/portals/finder";

    // Facts go straight to where they were meant to go, and one's own machine is never reached through another.
    private static readonly HttpClient Portal = new(new SocketsHttpHandler { AllowAutoRedirect = false, UseProxy = true }) { Timeout = TimeSpan.FromSeconds(20), MaxResponseContentBufferSize = 64 * 1024 };
    private static readonly HttpClient OwnPortal = new(new SocketsHttpHandler { AllowAutoRedirect = false, UseProxy = false }) { Timeout = TimeSpan.FromSeconds(20), MaxResponseContentBufferSize = 64 * 1024 };

    public string GameServiceUserName { get; private set; } = "";

    /// <summary>Opens the page of those who help players, signed in as this one. Only what hinders it from the start is answered.</summary>
    public void OpenCustomerCenter(Action<ResultCode, string?>? onResult) => _ = new SafeCoroutine(this, OpenCustomerCenterRoutine(onResult));

    private IEnumerator OpenCustomerCenterRoutine(Action<ResultCode, string?>? onResult)
    {
        L.LogAlways(LogCategory.Service, "OpenCustomerCenter.");
        var refusal = C.IsNetworkNotReachable ? Fail("OpenCustomerCenter", "Network not reachable.", ResultCode.NetworkNotReachable) :
            !IsGameServiceLogined ? Fail("OpenCustomerCenter", "Not logined.", ResultCode.NotLogined) : ResultCode.Success;
        if (refusal != ResultCode.Success)
        {
            onResult.SafeInvoke(refusal, null);
            yield break;
        }
        UIManager.Instance.SetLoading(this, true, isImmediately: true);
        var request = RequestPortal();
        while (!request.IsCompleted) yield return null;
        UIManager.Instance.SetLoading(this, false);
        if (request.Exception is { } fault) L.LogError(LogCategory.Service, $"OpenCustomerCenter. Failed. {fault.InnerException!.Message}");
        else if (request.IsCanceled) L.LogError(LogCategory.Service, "OpenCustomerCenter. Failed. No answer in time.");
        else App.Device.OpenAddress(request.Result);
    }

    /// <summary>The address of the player's page. It holds a token, so it stays out of the log.</summary>
    private async Task<string> RequestPortal()
    {
        var url = Localization.Get("customer_service_url");
        L.LogAlways(LogCategory.Service, $"OpenCustomerCenter. URL: {url}");
        var endpoint = await PortalAddress(url);
        var facts = JsonConvert.SerializeObject(CustomerCenterPayload.Make(this));
        using var content = new ByteArrayContent(Encoding.UTF8.GetBytes(facts)) { Headers = { ContentType = new MediaTypeHeaderValue("application/json") } };
        using var answer = await (endpoint.IsLoopback ? OwnPortal : Portal).PostAsync(endpoint, content);
        answer.EnsureSuccessStatusCode();
        var token = J.Decode<CustomerCenterResponse>(await answer.Content.ReadAsStringAsync()).token;
        L.Log(LogCategory.Service, "OpenCustomerCenter. The portal token has come.");
        var page = await PortalAddress(ShippedSettings.Read().SupportPortal.TrimEnd('/') + PortalPage);
        return $"{page}?jwt={Uri.EscapeDataString(token ?? "")}";
    }

    /// <summary>A path alone is one of the online service's. The player's token goes to no address that others could listen to.</summary>
    private async Task<Uri> PortalAddress(string address)
    {
        if (address.StartsWith('/')) return await Service.Start.GetAddress(address);
        if (Uri.TryCreate(address, UriKind.Absolute, out var whole) && (whole.Scheme == Uri.UriSchemeHttps || (whole.Scheme == Uri.UriSchemeHttp && whole.IsLoopback))) return whole;
        throw new InvalidOperationException($"\"{address}\" is no safe address.");
    }
}
