using System.Runtime.CompilerServices;

namespace HollowLantern.Tests.Data.Payloads;

/// <summary>One folder for all files that tests write, gone with the run. Each test uses names of its own.</summary>
internal static class DataFolder
{
    [ModuleInitializer]
    internal static void Use()
    {
        var folder = Directory.CreateTempSubdirectory("hollow-lantern-tests-").FullName;
        DataUtil.UseFolder(folder);
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
    }
}
