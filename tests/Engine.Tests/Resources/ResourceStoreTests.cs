using System.Runtime.CompilerServices;

namespace Engine.Tests.Resources;

public sealed class ResourceStoreTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("resources").FullName;
    private readonly Application _app = TestApplication.Create();
    private readonly List<string> _log = [];
    private readonly ResourceStore _store;

    public ResourceStoreTests()
    {
        _app.Log.Written += line => _log.Add(line.Text);
        _store = _app.Resources;
    }

    public void Dispose()
    {
        _app.Dispose();
        Directory.Delete(_folder, true);
    }

    private void Pack(Action<PackWriter> fill, string name = "art")
    {
        var pack = new PackWriter();
        fill(pack);
        pack.Save(Path.Combine(_folder, name + ".pack"));
    }

    /// <summary>A page of 4 × 4 pixels whose left half is solid, and a sprite of its right half under three names.</summary>
    private void PackPicture() => Pack(pack =>
    {
        var pixels = new byte[4 * 4 * 4];
        for (var i = 0; i < 16; i++) pixels[i * 4 + 3] = i % 4 < 2 ? (byte)255 : (byte)40;
        var sprite = new SpriteData("Page/one", new Rect(2, 0, 2, 4)) { Overhang = new Border(0, 0, 1, 0), Border = new Border(1, 0, 0, 0) };
        pack.AddTexture("Page/one", 4, 4, pixels);
        pack.AddAtlas("Icon/tools");
        foreach (var name in new[] { "ui_axe_s", "ui_axe", "ui_axe_l" }) pack.AddSprite("Icon/tools/" + name, sprite);
    });

    [Fact]
    public void Sprites_come_with_their_page_and_by_each_of_their_names()
    {
        PackPicture();
        _store.OpenFolder(_folder);

        var atlas = _store.Load<SpriteAtlas>("Icon/tools")!;
        var axe = atlas.GetSprite("ui_axe")!;
        Assert.Equal(("ui_axe", new Rect(2, 0, 2, 4), new Border(0, 0, 1, 0), new Border(1, 0, 0, 0)), (axe.Name, axe.Area, axe.Overhang, axe.Border));
        Assert.Same(axe, _store.Load<Sprite>("Icon/tools/ui_axe"));
        Assert.Same(axe.Texture, atlas.GetSprite("ui_axe_l")!.Texture);
        Assert.Null(atlas.GetSprite("UI_axe"));
        Assert.Equal(3, _store.LoadAll<Sprite>("Icon").Length);
        Assert.Empty(_store.LoadAll<Sprite>("Ico"));
        Assert.Equal((true, false, false), (axe.Texture.IsSolid(1, 3), axe.Texture.IsSolid(2, 3), axe.Texture.IsSolid(1, 4)));
        Assert.Equal(40, axe.Texture.Pixels[11]);
    }

    [Fact]
    public void What_nobody_holds_is_released_and_what_is_held_stays_the_same()
    {
        PackPicture();
        _store.OpenFolder(_folder);
        var held = _store.Load<Sprite>("Icon/tools/ui_axe")!;
        var lost = LoadForAMoment();
        _store.ReleaseUnused();
        Assert.False(lost.IsAlive);
        Assert.Same(held, _store.Load<Sprite>("Icon/tools/ui_axe"));
        Assert.Same(held.Texture, _store.Load<Sprite>("Icon/tools/ui_axe_l")!.Texture);

        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference LoadForAMoment() => new(_store.Load<Sprite>("Icon/tools/ui_axe_l"));
    }

    [Fact]
    public void Only_names_of_the_index_are_answered_and_each_missing_one_is_logged_once()
    {
        var secret = Path.Combine(_folder, "secret");
        File.WriteAllText(secret, "outside");
        Pack(pack => pack.AddBytes("Data/blob", [1, 2]));
        _store.OpenFolder(_folder);

        string?[] names = [null, "", "Data", "data/blob", "Data/blob ", "Data//blob", "Data/../Data/blob", "./Data/blob", "Data\\blob", "/Data/blob", secret, "../secret", "C:\\secret"];
        foreach (var name in names)
        {
            Assert.False(_store.Has(name));
            Assert.Null(_store.Load<byte[]>(name));
            Assert.Null(_store.Load<byte[]>(name));
        }
        Assert.Equal(names.Length - 1, _log.Count); // null and "" read the same
        Assert.Null(_store.Load<Sprite>("Data/blob", log: false));
        Assert.Equal([1, 2], _store.Load<byte[]>("Data/blob")!);
        Assert.Equal(names.Length - 1, _log.Count);
    }

    [Theory]
    [InlineData("a/../b")]
    [InlineData("/a")]
    [InlineData("a\\b")]
    [InlineData("c:/a")]
    [InlineData("")]
    public void The_build_refuses_names_that_look_like_file_paths(string name) =>
        Assert.Throws<ArgumentException>(() => new PackWriter().AddBytes(name, []));

    [Fact]
    public void Asynchronous_loads_answer_in_the_next_frame_and_at_once_when_loaded()
    {
        Pack(pack => pack.AddBytes("blob", new byte[10_000]));
        _store.OpenFolder(_folder);
        var answers = new List<byte[]?>();

        _store.LoadAsync<byte[]>("blob", answers.Add);
        _store.LoadAsync<byte[]>("blob", answers.Add);
        _store.LoadAsync<byte[]>("nothing", answers.Add);
        Assert.Empty(answers);
        _app.Steps(1);
        Assert.Equal(3, answers.Count);
        Assert.Equal((10_000, null), (answers[0]!.Length, answers[2]));
        Assert.Same(answers[0], answers[1]);

        _store.LoadAsync<byte[]>("blob", answers.Add);
        Assert.Equal(4, answers.Count);
    }

    [Fact]
    public void Unloaded_and_replaced_things_count_as_destroyed_and_are_made_anew()
    {
        PackPicture();
        _store.OpenFolder(_folder);
        var changed = new List<string>();
        _store.Changed += changed.Add;

        var first = _store.Load<Texture>("Page/one");
        _store.Unload(first);
        var second = _store.Load<Texture>("Page/one");
        Assert.Equal((false, true), (first.Exists(), second.Exists()));

        _store.Replace("Page/one", "bytes", [7]);
        Assert.Same(second, _store.Load<Texture>("Page/one")); // another kind of thing under the same name
        _store.Replace("Page/one", "bytes", [8]);
        Assert.Equal([8], _store.Load<byte[]>("Page/one")!);
        Assert.Equal(["Page/one", "Page/one"], changed);
    }

    [Fact]
    public void Broken_content_is_one_log_line_and_nothing_loaded()
    {
        File.WriteAllBytes(Path.Combine(_folder, "broken.pack"), new byte[40]);
        Pack(pack => pack.Add("Page/lost", "texture", [1]));
        _store.OpenFolder(_folder);
        Assert.Null(_store.Load<Texture>("Page/lost"));
        Assert.Null(_store.Load<Texture>("Page/lost"));
        Assert.Equal(2, _log.Count);

        _store.OpenFolder(Path.Combine(_folder, "none"));
        Assert.Equal(3, _log.Count);
    }

    /// <summary>None reserves what a damaged length says, and none breaks the start.</summary>
    [Fact]
    public void Wherever_a_pack_is_damaged_it_is_read_or_told()
    {
        Pack(pack =>
        {
            for (var i = 0; i < 5; i++) pack.AddBytes($"Folder/{i}", new byte[i * 2000]);
        });
        var file = Path.Combine(_folder, "art.pack");
        var whole = File.ReadAllBytes(file);
        var before = GC.GetAllocatedBytesForCurrentThread(); // Other tests run beside this one.
        for (var at = 0; at < 200; at++)
        {
            var damaged = (byte[])whole.Clone();
            damaged[at] ^= 0x7F;
            File.WriteAllBytes(file, damaged);
            using var app = TestApplication.Create();
            app.Resources.OpenFolder(_folder);
            for (var i = 0; i < 5; i++) app.Resources.Load<byte[]>($"Folder/{i}");
        }
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100_000_000);
    }

    [Fact]
    public void The_same_things_give_the_same_pack()
    {
        byte[] shared = [1, 2, 3];
        byte[] Written(bool turned)
        {
            var pack = new PackWriter();
            string[] names = ["b", "a/b", "c"];
            foreach (var name in turned ? names.Reverse() : names) pack.AddBytes(name, shared);
            var stream = new MemoryStream();
            pack.Write(stream);
            return stream.ToArray();
        }
        Assert.Equal(Written(false), Written(true));
        Assert.Equal(shared, Written(false)[^3..]);
    }
}
