using System.Globalization;

namespace Backend;

/// <summary>What the service does for the game, by name. docs/service.md lists the functions with their arguments and answers.</summary>
public interface IServerFunctions
{
    /// <summary>The answer is JSON, a plain text or a number; empty when there is nothing to tell.</summary>
    /// <param name="arguments">Texts, numbers and arrays of texts.</param>
    Task<string> Call(string name, IReadOnlyDictionary<string, object>? arguments = null);
}

public static class ServerFunctionsExtensions
{
    extension(IServerFunctions functions)
    {
        /// <summary>For functions that answer with a whole number.</summary>
        public async Task<int> CallForNumber(string name) =>
            int.TryParse(await functions.Call(name), CultureInfo.InvariantCulture, out var number) ? number : throw new ServiceException($"{name} didn't answer with a number.");
    }
}
