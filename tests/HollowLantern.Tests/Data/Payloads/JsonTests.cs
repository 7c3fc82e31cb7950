/*
 * Pins the text that J.Encode writes and J.Decode accepts, using two private records: Lamp, whose
 * members take part through short keys, and Notice, whose public members take part under their own
 * names. The round trips compare with literal text and then encode the decoded object again, so a
 * changed key, order or default shows up as a different string. The other tests decode handwritten
 * text with missing members, unknown enumeration names or broken content, and expect either
 * defaults or a PayloadException.
 */
using System.Numerics;
using Newtonsoft.Json;

namespace HollowLantern.Tests.Data.Payloads;

public class JsonTests
{
    /// <summary>
    /// LD shares the value 2 with Loud, so both names must decode to the same mood, while encoding
    /// has to settle on "Loud".
    /// </summary>
    private enum Mood { None = 0, Quiet = 1, Loud = 2, LD = 2 }

    [JsonObject(MemberSerialization.OptIn)]
    private sealed class Lamp
    {
        [JsonProperty("n")] public string? Name;
        /// <summary>
        /// The 7 differs from the type's own default on purpose: a Height of 0 is left out of the
        /// text, and a missing "h" reads as 0, not 7.
        /// </summary>
        [JsonProperty("h")] public int Height = 7;
        [JsonProperty("m")] private Mood _mood;
        [JsonProperty("l")] public List<int>? Levels = [1, 2];
        [JsonProperty("t")] public Timestamp Lit;
        [JsonProperty("o")] public Timestamp? Out;
        [JsonProperty("c")] public Dictionary<Mood, LargeNumber>? Counts;
        [JsonProperty("s")] public HashSet<Mood>? Seen;
        public string Unkeyed = "stays here";

        public Mood Mood { get => _mood; set => _mood = value; }
    }

    private sealed class Notice
    {
        [Field] private string? Version = "1.2";
        private string _secret = "stays here";

        /// <summary>
        /// Has no setter, so it is written but cannot be restored; its value also reveals the
        /// length of _secret, which is not written.
        /// </summary>
        public string VersionText => Version + _secret.Length;
        public Vector2 Place { get; set; }
        public Version? Since;
        [JsonIgnore] public int Ignored = 5;

        public void Set(string version) => (Version, _secret) = (version, "");
    }

    [Fact]
    public void An_opt_in_record_writes_its_keyed_members_that_differ_from_their_defaults()
    {
        var lamp = new Lamp
        {
            Height = 0,
            Mood = Mood.Quiet,
            Lit = new(132_000_000_000_000_000),
            Counts = new() { [Mood.Loud] = 5, [(Mood)9] = 0 },
        };
        // The expected text stops after "Loud": so that the form of a LargeNumber is not fixed
        // here; the undefined key (Mood)9 is covered by the comparison of Counts below.
        var text = J.Encode(lamp);
        Assert.StartsWith("""{"m":"Quiet","l":[1,2],"t":132000000000000000,"c":{"Loud":""", text);

        var read = J.Decode<Lamp>(text);
        Assert.Equal((0, Mood.Quiet, lamp.Lit, null), (read.Height, read.Mood, read.Lit, read.Out));
        Assert.Equal(lamp.Counts, read.Counts);
        Assert.Equal(text, J.Encode(read));
    }

    [Fact]
    public void What_is_missing_reads_as_its_default_whatever_the_constructor_set()
    {
        var lamp = J.Decode<Lamp>("""{"unknown":{"deep":[1]}}""");
        Assert.Equal((null, 0, null), (lamp.Name, lamp.Height, lamp.Levels));
        Assert.Equal([1, 2], J.Decode<Lamp>("""{"l":null}""").Levels); // an explicit null leaves it alone
        Assert.Equal([3], J.Decode<Lamp>("""{"l":[3]}""").Levels);
    }

    [Theory]
    [InlineData("\"Loud\"")]
    [InlineData("\"LD\"")]
    [InlineData("2")]
    [InlineData("\"2\"")]
    public void An_enumeration_is_read_from_any_of_its_names_and_its_number(string value) =>
        Assert.Equal(Mood.Loud, J.Decode<Lamp>($$"""{"m":{{value}}}""").Mood);

    /// <summary>Who goes back a version keeps everything else.</summary>
    [Fact]
    public void A_name_that_only_a_newer_version_knows_costs_nothing_around_it()
    {
        // "Merry" is unknown in three positions: the member becomes None, the dictionary entry
        // goes with its whole nested object, and the set loses one element. "h" comes last to show
        // that reading resumes at the right place.
        var lamp = J.Decode<Lamp>("""{"m":"Merry","c":{"Merry":{"c":1,"m":2},"Loud":5},"s":["Quiet","Merry","Loud"],"h":3}""");
        Assert.Equal((Mood.None, 3), (lamp.Mood, lamp.Height));
        Assert.Equal([Mood.Loud], lamp.Counts!.Keys);
        Assert.Equal([Mood.Quiet, Mood.Loud], lamp.Seen!);
    }

    [Fact]
    public void An_open_record_writes_everything_public_and_marked_fields()
    {
        var notice = new Notice { Place = new(1, 2.5f), Since = new(1, 4) };
        notice.Set("2.0");
        var text = J.Encode(notice);
        Assert.Equal("""{"Since":"1.4","VersionText":"2.00","Place":{"x":1.0,"y":2.5},"Version":"2.0"}""", text);
        // The decoded Notice has its ten-character _secret again, so VersionText turns from "2.0"
        // + 0 into "2.0" + 10.
        Assert.Equal(text.Replace("2.00", "2.010"), J.Encode(J.Decode<Notice>(text)));
    }

    [Theory]
    [InlineData(null, PayloadFault.Missing)]
    [InlineData("", PayloadFault.Missing)]
    [InlineData("null", PayloadFault.Unreadable)]
    [InlineData("{\"h\":", PayloadFault.Unreadable)]
    [InlineData("[1]", PayloadFault.Unreadable)]
    [InlineData("{\"h\":99999999999999999999}", PayloadFault.Unreadable)]
    [InlineData("{\"t\":\"today\"}", PayloadFault.Unreadable)]
    [InlineData("{} {}", PayloadFault.Unreadable)]
    public void Any_other_text_fails_with_a_named_reason(string? text, PayloadFault fault) =>
        Assert.Equal(fault, Assert.Throws<PayloadException>(() => J.Decode<Lamp>(text)).Fault);

    [Fact]
    public void A_text_neither_names_types_nor_nests_without_end()
    {
        // "$type" must stay plain data: the value arrives as a JObject and no FileInfo is created.
        var made = J.Decode<Dictionary<string, object>>("""{"a":{"$type":"System.IO.FileInfo, System.Runtime","fileName":"x"}}""");
        Assert.IsType<Newtonsoft.Json.Linq.JObject>(made["a"]);
        Assert.Throws<PayloadException>(() => J.Decode<object>(new string('[', 100_000)));
    }
}
