/*
 * Checks the path of saved data: text is compressed and encrypted as the options say, written to a
 * file, and read back the same way. Broken input has to surface as a PayloadException, and a
 * failed or interrupted write must leave a whole file behind. The tests share the folder set by
 * DataFolder, which is why each uses its own directory name.
 */
using System.Text;

namespace HollowLantern.Tests.Data.Payloads;

public class DataUtilTests
{
    private static readonly DataUtil.Options Both = DataUtil.Options.All;
    /// <summary>
    /// Three hundred entries make a text long enough to span many cipher blocks.
    /// </summary>
    private static readonly string Text = J.Encode(Enumerable.Range(0, 300).ToDictionary(i => "k" + i, i => i * i));

    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(false, false)]
    public void Every_choice_of_options_reads_back(bool compressed, bool encrypted)
    {
        var options = new DataUtil.Options(compressed, encrypted);
        foreach (var text in new[] { "{}", Text, "등불 🏮" })
        {
            var bytes = DataUtil.ProcessForWrite(Encoding.UTF8.GetBytes(text), options);
            // Encrypted output fills whole blocks of 16 bytes.
            if (encrypted) Assert.Equal(0, bytes.Length % 16);
            Assert.Equal(text, DataUtil.ProcessForRead(bytes, options));
            // The string overload expects Base64 of the same bytes.
            Assert.Equal(text, DataUtil.ProcessForRead(Convert.ToBase64String(bytes), options));
        }
    }

    [Fact]
    public void Damaged_payloads_fail_with_a_named_reason()
    {
        var payload = DataUtil.ProcessForWrite(Encoding.UTF8.GetBytes(Text), Both);
        // Each length is tried twice: cut off there, and at full size with the rest zeroed, as
        // after a write that lost its tail.
        for (var length = 0; length < payload.Length; length++)
        {
            AssertDamaged(payload[..length]);
            AssertDamaged([.. payload[..length], .. new byte[payload.Length - length]]);
        }
        // Options are not stored with the payload in a way that rescues a mismatch: encrypted but
        // uncompressed data read with both options counts as damaged.
        AssertDamaged(DataUtil.ProcessForWrite(Encoding.UTF8.GetBytes(Text), new(false, true)));
        Assert.Throws<PayloadException>(() => DataUtil.ProcessForRead("no Base64!", Both));
        Assert.Throws<PayloadException>(() => DataUtil.ProcessForRead((string?)null, Both));

        // A changed byte may pass unseen, since the format has no checksum, but nothing else may come of it.
        for (var i = 0; i < payload.Length; i++)
        {
            var changed = payload.ToArray();
            // One bit changes per byte, and its position moves with i so that all eight are tried.
            changed[i] ^= (byte)(1 << (i % 8));
            var fault = Record.Exception(() => J.Decode<Dictionary<string, int>>(DataUtil.ProcessForRead(changed, Both)));
            if (fault is not null) Assert.IsType<PayloadException>(fault);
        }

        static void AssertDamaged(byte[] bytes) =>
            Assert.Equal(PayloadFault.Damaged, Assert.Throws<PayloadException>(() => DataUtil.ProcessForRead(bytes, Both)).Fault);
    }

    [Fact]
    public void A_small_payload_that_unpacks_to_gigabytes_is_refused()
    {
        // Zeros shrink to under 100,000 bytes, so the size of the payload gives no warning. The
        // limit has to apply to the unpacked text, here one byte too long.
        var payload = DataUtil.ProcessForWrite(new byte[DataUtil.MaxTextSize + 1], Both);
        Assert.InRange(payload.Length, 0, 100_000);
        Assert.Throws<PayloadException>(() => DataUtil.ProcessForRead(payload, Both));
    }

    [Fact]
    public void A_file_is_replaced_whole_and_leaves_nothing_beside_it()
    {
        Assert.True(DataUtil.WriteToFile("notes", "first", new List<int> { 1, 2 }, Both));
        Assert.True(DataUtil.WriteToFile("notes", "first", new List<int> { 3 }, Both));
        // Empty text is refused, and the list written before it stays.
        Assert.False(DataUtil.WriteToFile("notes", "first", "", Both));
        Assert.Equal([3], DataUtil.ReadFromFile<List<int>>("notes", "first", Both));
        // The directory listing shows that no temporary file remains after the writes.
        Assert.Equal([DataUtil.GetPath("notes", "first")], Directory.GetFiles(DataUtil.GetPath("notes", "")));

        Assert.True(DataUtil.DeleteFile("notes", "first"));
        Assert.False(DataUtil.DeleteFile("notes", "first"));
        // Read tells a missing file by null, while ReadFromFile throws with the fault Missing.
        Assert.Null(DataUtil.Read(DataUtil.GetPath("notes", "first"), Both));
        Assert.Equal(PayloadFault.Missing, Assert.Throws<PayloadException>(() => DataUtil.ReadFromFile<List<int>>("notes", "first", Both)).Fault);
    }

    [Fact]
    public void A_write_that_fails_leaves_the_old_file()
    {
        DataUtil.WriteToFile("blocked", "save", "old", Both);
        var path = DataUtil.GetPath("blocked", "save");
        // New text goes to this path first. A directory in its place makes that step fail before
        // the old file is touched.
        Directory.CreateDirectory(path + "_tmp"); // nothing can be written there now
        Assert.ThrowsAny<Exception>(() => DataUtil.Write(path, "new", Both));
        Assert.Equal("old", DataUtil.Read(path, Both));
    }

    [Fact]
    public void A_killed_process_leaves_a_whole_file()
    {
        using var writes = new KilledWrites();
        writes.Run(kills: 5, limit: TimeSpan.FromSeconds(20));
        // Without at least one kill, an empty list of faults would prove nothing. The count may
        // stay below five if the time limit comes first.
        Assert.NotEqual(0, writes.Kills);
        Assert.Empty(writes.Faults);
    }
}
