using System.Globalization;
using Content.Saves;
using Content.Tables;
using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;
using static HollowLantern.UpgradeStatus;

namespace Content.Commands;

/// <summary>
/// "stat SAVE STAT": every bonus on a stat in the order in which they count, and what comes out. SAVE is a save file, a
/// script, or "late" for a player who owns everything; STAT is a name such as Gold, or the id of a weapon, brick or beast.
/// Without one it prints what comes out for all of them: what has run away shows at a glance.
/// </summary>
public static class StatCommand
{
    public static int Run(string root, string save, string? stat)
    {
        try
        {
            GameContent.Load(root);
            Localization.SetLanguage(LanguageType.English);
            Play(save);
        }
        catch (Exception e) when (e is FormatException or IOException or PayloadException)
        {
            Console.Error.WriteLine(e.Message);
            return 1;
        }

        var status = new UpgradeStatus(MasterGameModeType.Main, ContentType.All, TemporaryType.All, isInfoIncluded: true);
        if (stat is null) return PrintAll(status);
        if (int.TryParse(stat, out var id)) return PrintFactors(status, id);
        if (!Enum.TryParse<MasterUpgradeType>(stat, ignoreCase: true, out var type) || !status.TryGet(type, out var value)) return Fail($"Nothing gives {stat}.");
        Print(status.UpgradesInfoMap!.GetValueOrDefault(type), value);
        return 0;
    }

    private static void Play(string save)
    {
        if (save == "late")
        {
            LateSave.Play();
            return;
        }
        if (!File.Exists(save)) throw new FileNotFoundException($"There is no save {save}.");
        var isScript = Path.GetExtension(save) == ".txt";
        UserData.Data = isScript ? new() : J.Decode<UserData>(Path.GetExtension(save) == ".json" ? File.ReadAllText(save) : DataUtil.Read(save, UserData.DataOptions));
        UserData.Data.Init();
        UserData.Data.Ready();
        if (isScript) PlayScript(save);
    }

    /// <summary>What the script saves is not kept.</summary>
    private static void PlayScript(string file)
    {
        var folder = Directory.CreateTempSubdirectory("hollow-lantern-stat-");
        try
        {
            DataUtil.UseFolder(folder.FullName);
            var time = new SteppedTime(DateTimeOffset.UtcNow, TimeZoneInfo.Local);
            Surroundings.Time = time;
            var script = new SaveScript(time, _ => { });
            foreach (var line in File.ReadLines(file)) script.Run(line);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    private static int PrintAll(UpgradeStatus status)
    {
        foreach (var type in Enum.GetValues<MasterUpgradeType>())
            if (status.TryGet(type, out var value)) Console.WriteLine($"{type,-36} {Text(value)}");
        return 0;
    }

    private static int PrintFactors(UpgradeStatus status, int id)
    {
        (string Name, IReadOnlyDictionary<int, LargeNumber> Values, IReadOnlyDictionary<int, List<BonusInfo>>? Infos)[] kinds =
        [
            ("Damage", status.WeaponDmgBonus, status.WeaponDmgBonusInfoMap),
            ("Cost of enhancing", status.WeaponEnhanceCostDown, status.WeaponEnhanceCostDownInfoMap),
            ("Gold", status.BlockGoldBonus, status.BlockGoldBonusInfoMap),
            ("Hit points", status.BlockHpBonus, status.BlockHpBonusInfoMap),
            ("Hit points", status.DivineBeastHpBonus, status.DivineBeastHpBonusInfoMap),
            ("Battle", status.DivineBeastBattleStatBonus, status.DivineBeastBattleStatBonusInfoMap),
            ("Own bonuses", status.TargetEnhances, status.TargetEnhanceInfoMap),
        ];
        foreach (var (name, values, infos) in kinds)
        {
            if (!values.TryGetValue(id, out var value)) continue;
            Console.WriteLine(name);
            Print(infos?.GetValueOrDefault(id), value);
        }
        return kinds.Any(kind => kind.Values.ContainsKey(id)) ? 0 : Fail($"Nothing raises {id}.");
    }

    private static void Print(List<BonusInfo>? infos, LargeNumber value)
    {
        foreach (var info in infos ?? []) Console.WriteLine($"{Text(info),16}  {new string(' ', info.Indent * 2)}{info.Name ?? (info.Category == MasterElementType.None ? "for everyone" : $"{info.Category}")}");
        Console.WriteLine($"{"= " + Text(value),16}");
    }

    private static string Text(BonusInfo info) => info.ValueType switch
    {
        MasterUpgradeValueType.Add => $"+ {Text(info.Value)}",
        MasterUpgradeValueType.Percent => $"+ {Text(info.Value)} %",
        MasterUpgradeValueType.Multiply => $"× {Text(info.Value)}",
        MasterUpgradeValueType.Divide => $"÷ {Text(info.Value)}",
        _ => $"at least {Text(info.Value)}",
    };

    private static string Text(LargeNumber value) =>
        value.Magnitude <= 0 ? value.ToDouble().ToString("G5", CultureInfo.InvariantCulture) : value.ToText(NumberNotation.Scientific);

    private static int Fail(string text)
    {
        Console.Error.WriteLine(text);
        return 1;
    }
}
