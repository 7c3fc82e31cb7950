using Giving;
using HollowLantern;
using MasterData;

namespace Content.Service;

/// <summary>Checks and packs what the online service gives out. It needs the master data, and is built with it.</summary>
public static class ServiceBuild
{
    public static string FileOf(string root) => Path.Combine(root, "build", "content", OwnService.ContentFile);

    /// <summary>Writes the file if nothing is wrong, and answers what is.</summary>
    public static IReadOnlyList<string> Run(string root, MasterTables tables)
    {
        var service = new ServiceWriter(tables, Path.Combine(root, "content", "pages"));
        ServiceList.Write(service);
        if (service.Faults.Count == 0) DataUtil.Write(FileOf(root), service.ToContent().ToJson(), DataUtil.Options.All);
        return [.. service.Faults.Select(fault => "content/service: error: " + fault)];
    }
}
