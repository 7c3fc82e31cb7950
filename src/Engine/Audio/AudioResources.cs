using System.Runtime.InteropServices;

namespace Engine;

/// <summary>How sounds stand in a pack: written by the content build, read by the store.</summary>
public static class AudioResources
{
    private const string SoundKind = "sound", DataKind = "samples";

    /// <summary>Lets the store answer for AudioClip.</summary>
    public static void Register(ResourceStore store) => store.Register(SoundKind, (entry, bytes) => Read(store, entry, bytes.Span));

    /// <summary>Adds a sound under one or more names. Its samples lie between −1 and 1: one for each frame, or two, left and right.</summary>
    /// <param name="noise">How loud the loss of packing may be beside the sound: 0.003 is 50 dB below it, 0 keeps 16 bits.</param>
    public static void AddSound(this PackWriter pack, string[] paths, float[] samples, int channels, float noise)
    {
        var blocks = SoundPacking.Pack(samples, channels, noise);
        int[] numbers = [samples.Length / channels, channels];
        ushort[] lengths = [.. blocks.Select(static block => (ushort)block.Length)];
        byte[] head = [.. MemoryMarshal.AsBytes(numbers.AsSpan()), .. MemoryMarshal.AsBytes(lengths.AsSpan())], data = [.. blocks.SelectMany(static block => block)];
        foreach (var path in paths)
        {
            pack.Add(path, SoundKind, head);
            pack.Add(path + "/samples", DataKind, data);
        }
    }

    private static AudioClip Read(ResourceStore store, ResourceEntry entry, ReadOnlySpan<byte> bytes)
    {
        var data = store.Part(entry.Path + "/samples");
        return new AudioClip(BitConverter.ToInt32(bytes), BitConverter.ToInt32(bytes[4..]), MemoryMarshal.Cast<byte, ushort>(bytes[8..]), data.Read);
    }
}
