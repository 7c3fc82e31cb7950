namespace Engine;

/// <summary>Puts batches on a target. One implementation draws with the machine's graphics, one with the processor.</summary>
internal interface IPainter : IDisposable
{
    /// <summary>Starts a picture of one colour.</summary>
    void Begin(int width, int height, Color background);

    void Draw(DrawBatches batches);

    /// <summary>The picture as it is now.</summary>
    Screenshot Read();
}
