using System.Net;
using System.Net.Sockets;
using System.Numerics;
using System.Text;
using SkiaSharp;

namespace HollowLantern.Tests;

public sealed class SmallWidgetTests : GameStage
{
    [Theory]
    [InlineData(200, 100, 300, 300, 300, 150)]
    [InlineData(100, 200, 300, 300, 150, 300)]
    [InlineData(50, 50, 300, 300, 300, 300)]
    [InlineData(200, 100, 400, 100, 200, 100)]
    public void A_picture_fits_into_its_room_undistorted_also_the_second_time(int width, int height, float roomWidth, float roomHeight, float fitWidth, float fitHeight)
    {
        AddXml("UI/picture", $"""<Group size="{roomWidth} {roomHeight}" with="RawImage RawImageSizeFitter"/>""");
        var picture = App.Scene.Instantiate(App.Resources.Load<Template>("UI/picture")!);
        picture.Get<RawImage>()!.Texture = Blank(width, height);
        Steps(3);
        picture.Get<RawImageSizeFitter>()!.Refresh();
        Assert.Equal(new Vector2(fitWidth, fitHeight), picture.Rect!.Size);
        picture.Get<RawImage>()!.Texture = Blank(40, 40);
        picture.Get<RawImageSizeFitter>()!.Refresh();
        Assert.Equal(new Vector2(Math.Min(roomWidth, roomHeight)), picture.Rect.Size);
    }

    [Fact]
    public async Task A_late_picture_of_an_earlier_card_is_dropped()
    {
        AddXml("UI/card", """<CommunityView icon="#icon"><RawImage id="icon"/><ToggleComponent id="toggleIconLoading"/></CommunityView>""");
        var card = App.Scene.Instantiate(App.Resources.Load<Template>("UI/card")!).Get<CommunityView>()!;
        var (icon, loading) = (card.GetBelow<RawImage>()!, card.GetBelow<ToggleComponent>()!);
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        var address = $"http://127.0.0.1:{((IPEndPoint)server.LocalEndpoint).Port}/";

        card.Set(new() { IconUrl = address + "old" });
        using var old = await server.AcceptTcpClientAsync();
        card.Set(new() { IconUrl = address + "new" });
        using var next = await server.AcceptTcpClientAsync();
        await Answer(next, 2);
        await Until(() => icon.Texture.Exists());
        await Answer(old, 9);
        await Task.Delay(100);
        Assert.Equal((2, false), (icon.Texture!.Width, loading.IsOn));

        card.Set(new() { Title = "Harbour" });
        card.OnClickLink(); // Leads nowhere, and so does nothing.
        Assert.Empty(Errors);
    }

    private static async Task Answer(TcpClient client, int width)
    {
        using var bitmap = new SKBitmap(width, 1);
        var picture = bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        var stream = client.GetStream();
        _ = await stream.ReadAsync(new byte[4096]);
        await stream.WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\nContent-Length: {picture.Length}\r\nConnection: close\r\n\r\n"));
        await stream.WriteAsync(picture);
        client.Close();
    }

    private static async Task Until(Func<bool> isTrue)
    {
        for (var i = 0; i < 6000 && !isTrue(); i++) await Task.Delay(10);
        Assert.True(isTrue());
    }

    private static Texture Blank(int width, int height) => new(width, height, new byte[width * height * 4]);
}
