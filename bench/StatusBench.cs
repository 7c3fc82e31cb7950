using Content.Saves;
using Content.Tables;
using HollowLantern;
using MasterData;
using static HollowLantern.UpgradeStatus;

namespace Bench;

/// <summary>Sums up the bonuses of a player who owns everything.</summary>
public static class StatusBench
{
    public static void Run()
    {
        M.UseSource(() => TableSource.Read(Environment.CurrentDirectory).Tables.ToBytes());
        M.Load(force: true);
        LateSave.Play();
        var status = new UpgradeStatus(MasterGameModeType.Main, ContentType.All, TemporaryType.All, isInfoIncluded: false);
        Measure.Frames("a refresh, after every successful command", status.Refresh);
        Measure.Frames("the same with lines, for a screen", () => _ = new UpgradeStatus(MasterGameModeType.Main, ContentType.All, TemporaryType.All, isInfoIncluded: true), 200, 100);
    }
}
