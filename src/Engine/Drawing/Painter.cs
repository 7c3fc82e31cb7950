namespace Engine;

/// <summary>
/// Puts batches on a picture. One implementation draws with the machine's graphics, one with the processor; both give the
/// same picture. Places are in pixels from the upper left corner.
/// </summary>
internal interface IPainter : IDisposable
{
    /// <summary>Starts a picture of one colour.</summary>
    void Begin(int width, int height, Color background);

    void Draw(DrawBatches batches);

    /// <summary>Lays a clear sheet over the picture, which takes all that is drawn until it is closed. They may be stacked.</summary>
    void Open();

    /// <summary>Mixes the uppermost sheet into what lies below it.</summary>
    void Close(BlendMode blend);

    /// <summary>Softens all that was drawn so far, by a strength of 0 to 1.</summary>
    void Blur(float strength);

    /// <summary>The picture is complete.</summary>
    void End();

    /// <summary>The last complete picture.</summary>
    Screenshot Read();
}
