/*
 * Takes pictures of skills in the running game, for looking at many of them side by side or at a
 * crowd of them at once. Both commands first lay a board whose blocks are immortal, clear the
 * elements and wait for it to settle, then fire through Test.FireSkill and read the renderer's
 * picture at the end of a frame. SkillSheet shrinks each picture with Add into one cell of a
 * shared pixel array and saves an array per page. SkillCrowd fires for seven seconds and saves a
 * single full picture. A text from FireSkill means failure and ends the command.
 */
using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>Thumbnails of skills: a row for each, four moments of its first pattern and then four of the second.</summary>
public static class SkillPictures
{
    /// <summary>The part of the screen that is shown, in canvas units, and how much smaller.</summary>
    private const int Left = 33, Top = 150, Width = 684, Height = 900, Shrink = 4, SkillsPerPage = 8;

    /// <summary>
    /// Seconds since the shot, in rising order, because the sheet waits only for the difference to
    /// the moment before: 0.4, then 0.5, 0.7 and 1.0.
    /// </summary>
    private static readonly float[] _moments = [0.4f, 0.9f, 1.6f, 2.6f];

    [Command("draws a sheet of skills at four moments, both patterns: SkillSheet shots/skills.png; or only some: SkillSheet shots/skills.png temari_ball oil_lamp")]
    public static IEnumerator SkillSheet(string file, string weapons = "")
    {
        var game = GameManager.Instance.Game ?? throw new FormatException("No game is running.");
        // The prefix is cut off here because FireSkill puts "wp_" in front again; names given by
        // hand come without it, too.
        string[] names = weapons.Length > 0 ? weapons.Split(' ') : [.. M.Data.FindAllWeapon(static row => row.UseSkill).Select(static row => row.Name!["wp_".Length..])];
        // Nothing breaks, so that each skill finds the same board.
        game.Field.OnConfigBlock += KeepWhole;
        // The handler must be attached before the field is set, as it acts on blocks while they
        // are configured. It is taken off after the wait, so that later boards are ordinary again.
        game.SetField(15);
        game.ClearElements();
        yield return new WaitForSeconds(1.5f);
        game.Field.OnConfigBlock -= KeepWhole;
        foreach (var (number, page) in names.Chunk(SkillsPerPage).Index())
        {
            // Four bytes a pixel. A cell is 684 / 4 = 171 wide and 900 / 4 = 225 high, so eight
            // columns make 1368, and a full page of eight skills is 1800 high. The last page may
            // be lower.
            var sheet = new byte[Width / Shrink * 2 * _moments.Length * (Height / Shrink) * page.Length * 4];
            foreach (var (row, name) in page.Index())
                for (var column = 0; column < 2 * _moments.Length; column++)
                {
                    var moment = column % _moments.Length;
                    // Fires just at the first moment of each pattern: column 0 gives pattern 1,
                    // column 4 gives 4 / 4 + 1 = 2. The other columns show the same shot later on.
                    if (moment == 0 && Test.FireSkill(name, column / _moments.Length + 1) is string fault) throw new FormatException(fault);
                    yield return new WaitForSeconds(_moments[moment] - (moment > 0 ? _moments[moment - 1] : 0f));
                    yield return new WaitForEndOfFrame();
                    Add(game.App.Renderer.ReadPicture(), sheet, column, row);
                    if (moment < _moments.Length - 1) continue;
                    // After the last moment of a pattern the board is emptied, and a short pause
                    // follows, lest leftovers show up in the next cells.
                    foreach (var skill in game.Skills) skill.Deactivate();
                    foreach (var bullet in game.Bullets) bullet.Deactivate();
                    yield return new WaitForSeconds(0.7f);
                }
            // The first page keeps the name as given; the second of shots/skills.png becomes
            // shots/skills_2.png.
            new Screenshot(Width / Shrink * 2 * _moments.Length, Height / Shrink * page.Length, sheet)
                .Save(number == 0 ? file : Path.ChangeExtension(file, null) + $"_{number + 1}.png");
        }
    }

    [Command("pictures skills that fire much faster than at first, each shot twice, over cracked bricks: SkillCrowd shots/crowd.png 10 temari_ball oil_lamp")]
    public static IEnumerator SkillCrowd(string file, float haste, string weapons)
    {
        const float seconds = 7f;
        const int pattern = 2;
        var game = GameManager.Instance.Game ?? throw new FormatException("No game is running.");
        // ToArray looks up all the weapons now, so an unknown name ends the command before the
        // board is touched.
        var rows = weapons.Split(' ').Select(static name =>
            M.Data.GetWeapon(row => row.Name == "wp_" + name) is { Id: > 0 } row ? row : throw new FormatException($"There is no weapon \"{name}\".")).ToArray();
        game.Field.OnConfigBlock += KeepWhole;
        game.SetField(game.GameData.Field);
        game.ClearElements();
        yield return new WaitForSeconds(1.5f);
        game.Field.OnConfigBlock -= KeepWhole;
        // Spreads the damage without chance, so that runs can be compared: i * 7 % 10 goes 0, 7,
        // 4, 1 and so on through all ten digits, which gives 10%, 80%, 50%, 20% of the full HP,
        // and never zero.
        foreach (var (i, brick) in game.Entities.Index()) brick.SetHp(brick.HpMax * (0.1 + i * 7 % 10 * 0.1));
        var clocks = new float[rows.Length];
        for (var time = 0f; time < seconds; time += game.GameTime.DeltaTime)
        {
            for (var i = 0; i < rows.Length; i++)
                for (clocks[i] += game.GameTime.DeltaTime * haste; clocks[i] >= rows[i].Cooldown; clocks[i] -= rows[i].Cooldown)
                    for (var shot = 0; shot < 2; shot++)
                        if (Test.FireSkill(rows[i].Name!["wp_".Length..], pattern) is string fault) throw new FormatException(fault);
            yield return null;
        }
        yield return new WaitForEndOfFrame();
        game.App.Renderer.ReadPicture().Save(file);
        L.LogAlways(LogCategory.Game, $"{game.Skills.Count} skills, {game.Bullets.Count} bullets, {game.Bullets.Count(static bullet => bullet.IsLive)} in flight");
    }

    private static void KeepWhole(GameBlock block, GameEntity.Property property) => property.IsImmortal = true;

    /// <summary>Puts the stage of a picture into its place, each pixel the mean of those that it stands for.</summary>
    private static void Add(Screenshot picture, byte[] sheet, int column, int row)
    {
        const int screenWidth = 750, screenHeight = 1626, width = Width / Shrink, height = Height / Shrink;
        // The canvas is fitted by height and centred across: a picture 1626 high has scale 1, and
        // if it is 1000 wide, the stage begins at (1000 - 750) / 2 + 33 = 158.
        var scale = picture.Height / (float)screenHeight;
        var left = (picture.Width - screenWidth * scale) * 0.5f + Left * scale;
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                var (fromX, toX) = ((int)(left + x * Shrink * scale), (int)(left + (x + 1) * Shrink * scale));
                var (fromY, toY) = ((int)((Top + y * Shrink) * scale), (int)((Top + (y + 1) * Shrink) * scale));
                // Index of the first byte of the target pixel: whole rows of cells and lines above
                // it, then the cells to its left, then x, times four channels.
                var at = ((row * height + y) * width * 2 * _moments.Length + column * width + x) * 4;
                for (var channel = 0; channel < 4; channel++)
                {
                    var (sum, count) = (0, 0);
                    // At least one source pixel is read even where the scale is so small that both
                    // bounds fall together; otherwise count would be zero and the mean a division
                    // by zero.
                    for (var v = fromY; v < Math.Max(toY, fromY + 1); v++)
                        for (var u = fromX; u < Math.Max(toX, fromX + 1); u++, count++) sum += picture.Pixels[(v * picture.Width + u) * 4 + channel];
                    sheet[at + channel] = (byte)(sum / count);
                }
            }
    }
}
