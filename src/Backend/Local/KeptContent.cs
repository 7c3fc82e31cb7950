namespace Backend.Local;

/// <summary>
/// What the service gives out, read once. Without it there is nothing to give, but the players' saves are kept all the same; so
/// a file that was missing is looked for again. Used on the service's thread only.
/// </summary>
internal sealed class KeptContent(ServiceOptions options)
{
    private static readonly ServiceContent Nothing = new();

    private ServiceContent? _content;
    private bool _isTold;

    public ServiceContent Value
    {
        get
        {
            try
            {
                return _content ??= options.Content();
            }
            catch (Exception fault)
            {
                if (!_isTold) options.Log($"The online service has nothing to give out: {fault.Message}", true);
                _isTold = true;
                return Nothing;
            }
        }
    }
}
