namespace Engine.Tests.Audio;

public sealed class SoundPackingTests
{
    private static readonly Random Random = new(1);

    public static TheoryData<string, float[], int> Sounds => new()
    {
        { "nothing", new float[5000], 1 },
        { "one sample", [0.5f], 1 },
        { "a tone", Make(5000, i => 0.7f * MathF.Sin(i * 0.05f)), 1 },
        { "noise at full volume", Make(4096, _ => 2f * Random.NextSingle() - 1f), 1 },
        { "clicks in silence", Make(4097, i => i % 700 == 0 ? 1f : 0f), 1 },
        { "a jump from −1 to 1", Make(2048, i => i < 1000 ? -1f : 1f), 1 },
        { "two channels", Make(9000, i => i % 2 == 0 ? MathF.Sin(i * 0.01f) : 0.3f * MathF.Cos(i * 0.013f)), 2 },
        { "opposite channels", Make(6000, i => (i % 2 == 0 ? 1f : -1f) * MathF.Sin(i / 2 * 0.3f)), 2 },
    };

    private static float[] Make(int count, Func<int, float> sample) => [.. Enumerable.Range(0, count).Select(sample)];

    [Theory]
    [MemberData(nameof(Sounds))]
    public void Without_loss_each_sample_comes_back_to_16_bits(string name, float[] samples, int channels)
    {
        Assert.NotEmpty(name);
        var (back, _) = Through(samples, channels, 0f);
        // Two channels are kept as middle and difference, which may add up their roundings.
        for (var i = 0; i < samples.Length; i++) Assert.InRange(back[i] - samples[i], -1.01f * channels / 65536f, 1.01f * channels / 65536f);
    }

    [Fact]
    public void A_little_loss_saves_much_room_and_stays_as_faint_as_asked()
    {
        var samples = Make(96000, i => 0.3f * MathF.Sin(i * 0.03f) + 0.1f * MathF.Sin(i * 0.11f) + 0.01f * (Random.NextSingle() - 0.5f));
        var (_, whole) = Through(samples, 1, 0f);
        var (back, small) = Through(samples, 1, 0.004f);

        var loss = Math.Sqrt(samples.Zip(back, (a, b) => (a - b) * (a - b)).Sum() / samples.Sum(a => a * a));
        Assert.InRange(loss, 0.0005, 0.004);
        Assert.True(small < 0.6 * whole, $"{small} of {whole} bytes");
    }

    [Fact]
    public void Damaged_bytes_make_noise_but_no_error()
    {
        var blocks = SoundPacking.Pack(Make(2048, i => MathF.Sin(i * 0.1f)), 1, 0f);
        var frames = new float[2 * 2048];
        for (var i = 0; i < 300; i++)
        {
            var block = blocks[0].ToArray()[..Random.Next(blocks[0].Length)];
            if (block.Length > 0) Random.NextBytes(block.AsSpan(Random.Next(block.Length)));
            new SoundUnpacker().Unpack(block, 1 + i % 2, frames);
        }
    }

    private static (float[] Samples, int Bytes) Through(float[] samples, int channels, float noise)
    {
        var blocks = SoundPacking.Pack(samples, channels, noise);
        var unpacker = new SoundUnpacker();
        var back = new List<float>();
        for (var (block, left) = (0, samples.Length / channels); left > 0; block++, left -= SoundPacking.Block)
        {
            var frames = new float[2 * Math.Min(left, SoundPacking.Block)];
            unpacker.Unpack(blocks[block], channels, frames);
            back.AddRange(channels == 2 ? frames : frames.Where((_, i) => i % 2 == 0));
        }
        return ([.. back], blocks.Sum(block => block.Length));
    }
}
