/*
 * Turns both float tracks of a tape into 16-bit stereo samples behind a RIFF header, even when the
 * sides are alike.
 */
using System.Text;

namespace Content.Sound;

/// <summary>Writes a tape as a file that any player opens.</summary>
public static class WaveFile
{
    public static void Save(Tape tape, string file)
    {
        const int frame = 2 * sizeof(short);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var writer = new BinaryWriter(File.Create(file), Encoding.ASCII);
        writer.Write("RIFF"u8);
        // What follows this field: 4 bytes of "WAVE", 24 of format, 8 before the samples, then 4 a
        // frame.
        writer.Write(36 + tape.Frames * frame);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)2);
        writer.Write(Tape.Rate);
        writer.Write(Tape.Rate * frame);
        writer.Write((short)frame);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(tape.Frames * frame);
        for (var i = 0; i < tape.Frames; i++)
        {
            // Without the clamp, a peak above 1 would not fit a short.
            writer.Write((short)Math.Clamp(tape.Left[i] * 32767, -32767, 32767));
            writer.Write((short)Math.Clamp(tape.Right[i] * 32767, -32767, 32767));
        }
    }
}
