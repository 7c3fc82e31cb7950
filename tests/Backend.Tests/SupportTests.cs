/*
 * Tests the small web server that the service opens on this machine for its help page. A game
 * posts its access token with some facts about the player to one address and gets a page token
 * back. The page at the second address, opened with that token, shows the facts.
 */
using System.Net;
using System.Text;
using Newtonsoft.Json.Linq;

/// <summary>The page for players who need help.</summary>
public sealed class SupportTests
{
    [Fact]
    public async Task Facts_of_a_player_are_shown_and_nobody_else_gets_in()
    {
        using var run = new ServiceRun(content: new() { SupportPages = new Dictionary<string, string> { ["English"] = "<p>{facts}</p>", ["Japanese"] = "<b>{facts}</b>" } });
        run.Wait(run.Service.Accounts.SignIn());
        var (address, page) = (run.Wait(run.Service.Start.GetAddress("/support/token")), run.Wait(run.Service.Start.GetAddress("/portals/finder")));
        Assert.True(address.IsLoopback);
        run.Fails<ServiceException>(() => run.Service.Start.GetAddress("/other"));

        using var browser = new HttpClient();
        var own = run.Service.Accounts.AccessToken!;
        // Neither the session's token nor an access token with one character too many is accepted.
        foreach (var wrong in new[] { "", "nobody", run.Token!, own + "0" }) Assert.Equal(HttpStatusCode.Unauthorized, (await Ask(wrong)).StatusCode);
        var token = (string)JObject.Parse(await (await Ask(own)).Content.ReadAsStringAsync())["token"]!;
        // The page's language follows the applicationLanguage that was posted. The facts are
        // escaped for HTML, and pxbToken is not among them.
        Assert.Equal("<b>applicationLanguage: Japanese\nrank: &lt;7&gt;</b>", await browser.GetStringAsync($"{page}?jwt={token}"));
        // An unknown page token is no error: it gives the English page without facts.
        Assert.Equal("<p></p>", await browser.GetStringAsync($"{page}?jwt=unknown"));
        using var foreign = new HttpRequestMessage(HttpMethod.Get, page) { Headers = { Host = "elsewhere.example" } };
        Assert.Equal(HttpStatusCode.BadRequest, (await browser.SendAsync(foreign)).StatusCode);

        // The access token has run out after 13 hours on the run's clock.
        run.Now += TimeSpan.FromHours(13);
        Assert.Equal(HttpStatusCode.Unauthorized, (await Ask(own)).StatusCode);
        run.Service.Dispose();
        await Assert.ThrowsAsync<HttpRequestException>(() => browser.GetStringAsync(page));

        Task<HttpResponseMessage> Ask(string access) =>
            browser.PostAsync(address, new StringContent(new JObject { ["pxbToken"] = access, ["applicationLanguage"] = "Japanese", ["rank"] = "<7>" }.ToString(), Encoding.UTF8, "application/json"));
    }
}
