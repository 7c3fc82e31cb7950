using Content.Service;

namespace Giving;

/// <summary>All that the online service gives out. A new subject needs its line here.</summary>
public static class ServiceList
{
    public static void Write(ServiceWriter service)
    {
        Post.Write(service);
        News.Write(service);
        Players.Write(service);
        Support.Write(service);
    }
}
