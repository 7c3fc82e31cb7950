using Balance;
using Content.Service;
using HollowLantern;
using MasterData;

namespace Giving;

/// <summary>
/// The invented players on the boards. Each stands somewhere on the road of the simulated player and goes on at a pace of his
/// own, so a player who gets on as that one does overtakes each of them on a certain day.
/// </summary>
public static class Players
{
    /// <summary>Some are fast, some hardly move, and some have given up.</summary>
    private static readonly double[] Paces = [0.85, 0.5, 0.15, 0.7, 0, 0.3, 0.6, 0.9, 0.05, 0.4];

    private static readonly string[] Names = """
        Aster Bram Cleo Dorrit Ewan Fumi Gwen Hugo Isolde Juri Kaya Lorcan Mirela Nils Odette Pavel Quill Rosalind Soren Tamsin
        Ulrike Vito Wren Ximena Yusuf Zelda Anouk Bastien Carys Dmitri Elowen Farid Greta Hana Ivo Jolanda Kenji Liora Magnus Nadia
        Orla Piotr Queenie Ravi Saskia Teodor Umberto Vesna Wilmot Yara Zoltan Amaya Boris Celeste Dario Edda Florin Gaia Haruto Ines
        Jarek Kirsi Luca Maren Noor Oskar Petra Rafael Sunniva Tibor Ursula Valentin Willa Yannick Zora Alba Benno Chiara Dagny Emil
        Freya Goran Hedda Ilja Jasmin Klaus Leila Matteo Nerys Olaf Paloma Remy Sanna Tomasz Uma Viggo Wanda Yuki Zeno Adela
        LampLighter BrickByBrick Mossy77 NightOwl Paperboat Kiki_K TinyComet Oldoak Rumble99 Saltwind Marzipan Fernweh Bluebell4 Hopscotch Cinder Dumpling Foxglove Gingersnap Halfmoon Inkwell
        Jellybean Kettle Lighthouse Mudlark Nutmeg Oatcake Pebble Quicksilver Raincoat Snowdrop Thimble Underhill Velvet Wobble Yonder Zigzag Acorn Bumblebee Clockwork Driftwood
        Emberly Firefly8 Gooseberry Hazelnut Icicle Juniper Kingfisher Lantern_Lu Mapletree Northstar Orchard Pumpkin31 Quince Riverstone Sparrow Teacup Umbrella Violetta Windmill Yarrow
        Minji Jiho Seoyeon Dohyun Hayoon Minjun Sora Takumi Aoi Ren Sakura Daichi Meiling Haoran Xiaoyu Jinghua Lucia Mateo Valeria Diego
        Camila Santiago Renata Emilio Ximo Ainhoa Iker Nerea Pol Martina Bruno Clara Otto Frieda Anton Ludwig Elif Deniz Emre Zeynep
        """.Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries);

    public static void Write(ServiceWriter service)
    {
        // Each new run begins weak, but boards keep the best.
        var best = double.NegativeInfinity;
        var road = Road.Marks.Select(mark => mark with { Damage = best = Math.Max(best, mark.Damage) }).ToArray();
        foreach (var mark in road) Mark(service, mark.Day, mark.Rank, mark.Power, mark.Damage, J.Decode<ServiceUserStatistics>(mark.Statistics));
        foreach (var (i, name) in Names.Index())
        {
            var pace = Paces[i % Paces.Length];
            service.Player(name, frame: 12001, icon: 13001 + i * 7 % 12, banner: 17001 + i * 3 % 10, start: DayOfMeeting(i) * (1 - pace), pace);
        }
    }

    /// <summary>
    /// When the simulated player overtakes somebody. A tenth is behind him on the evening on which the board opens, then three go
    /// by on each day of the first month, and from then on it takes longer and longer.
    /// </summary>
    private static double DayOfMeeting(int player)
    {
        const int Behind = 20, Monthly = 100;
        const double Opening = 0.5, Month = 31;
        // Neighbours in the list stand far from each other on the board.
        var place = player * 77 % Names.Length;
        if (place < Behind) return Opening * (0.9 + 0.1 * place / Behind);
        if (place < Behind + Monthly) return Opening + (Month - Opening) * (place - Behind + 1) / Monthly;
        return Month + 150 * Math.Pow((place - Behind - Monthly + 1.0) / (Names.Length - Behind - Monthly), 1.5);
    }

    /// <summary>The simulated player never goes into the wall or for the licence, so both are reckoned from how strong he is.</summary>
    private static void Mark(ServiceWriter service, double day, int rank, double power, double damage, ServiceUserStatistics statistics)
    {
        const double LicenceSeconds = 300;
        var scores = new Dictionary<string, double>();
        if (rank >= Tutorials.Rank(ContentsType.Leaderboard)) scores[PlatformManager.LeaderboardId_Rank] = power;
        if (rank >= Tutorials.Rank(ContentsType.ChallengeLicence))
        {
            scores[PlatformManager.LeaderboardId_ChallengeWall] = Math.Floor(12 * (rank - Tutorials.Rank(ContentsType.ChallengeLicence) + 1 + power / 10));
            scores[PlatformManager.LeaderboardId_ChallengeLicence] = damage + Math.Log10(LicenceSeconds);
        }
        service.Mark(day, rank, statistics, scores);
    }
}
