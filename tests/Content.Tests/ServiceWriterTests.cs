using Content.Service;
using Content.Tables;
using HollowLantern;

namespace Content.Tests;

/// <summary>What the online service gives out must exist, be told in all languages, and open.</summary>
[Collection(LoadedTables.Name)]
public sealed class ServiceWriterTests
{
    private static readonly string Pages = Repository.PathTo("content", "pages");

    public static TheoryData<string, Action<ServiceWriter>> Faults => new()
    {
        { "rw_nothing", service => service.Mail("welcome", "rw_nothing") },
        { "mail_missing_title", service => service.Mail("missing") },
        { "first day", service => service.Message("second_day", null, day: 1) },
        { "capital", service => service.Code("firstlight", "rw_code_first_light") },
        { "stands in no text", service => service.Code("SECRET", "rw_code_first_light") },
        { "doesn't open", service => service.Notice("lanterns", link: "pages/../texts/service.tsv") },
        { "doesn't open", service => service.Notice("lanterns", link: "file:///etc/passwd") },
        { "no BuffEvent", service => service.WeekendBuffs("bf_gold", "bf_nothing") },
        { "no Profile", service => service.Player("Ann", 1, 2, 3, 0, 0) },
        { "less than the one before", service => { service.Mark(1, 1, new(), new() { ["rank_v2"] = 5 }); service.Mark(2, 1, new(), []); } },
    };

    [Theory]
    [MemberData(nameof(Faults))]
    public void Each_fault_is_named(string words, Action<ServiceWriter> write)
    {
        var service = Begin();
        write(service);
        Assert.Contains(service.Faults, fault => fault.Contains(words));
    }

    [Fact]
    public void What_ships_has_none_and_reads_back()
    {
        var service = Begin();
        Giving.ServiceList.Write(service);
        Assert.Empty(service.Faults);
        var content = Backend.Local.ServiceContent.FromJson(service.ToContent().ToJson());
        var welcome = J.Decode<AdminMessageData>(content.Mails.Single(mail => mail.Key == "welcome").Body);
        Assert.Equal(6, welcome.Messages!.Length);
        Assert.True(welcome.IsRewardExist);
        Assert.Equal(10, content.SelectRewards.Count);
    }

    private static ServiceWriter Begin()
    {
        GameContent.Load(Repository.Folder);
        return new(TableSource.Read(Repository.Folder).Tables, Pages);
    }
}
