using Content.Commands;

var root = Environment.CurrentDirectory;
return args switch
{
    ["make"] => MakeCommand.Run(root),
    ["art", .. var rest] => ArtCommand.Run(root, rest),
    ["sound", .. var rest] => SoundCommand.Run(root, rest),
    ["templates"] => TemplatesCommand.Run(root),
    ["build"] => TablesCommand.Build(root, draft: false),
    ["build", "draft"] => TablesCommand.Build(root, draft: true),
    ["check", .. var tables] => TablesCommand.Check(root, tables),
    ["show", var table] => ShowCommand.Show(root, table, null),
    ["show", var table, var key] => ShowCommand.Show(root, table, key),
    ["dump", var table] => ShowCommand.Dump(root, table),
    ["price", .. var rest] => PriceCommand.Run(root, rest),
    ["roll", .. var entries] => RollCommand.Run(entries),
    ["events", .. var rest] => EventsCommand.Run(rest),
    ["pack" or "unpack", ..] => PackCommand.Run(args),
    ["record", var type, var json, var file] => PayloadCommand.Record(type, json, file),
    ["decode", var payload] => PayloadCommand.Decode(payload),
    ["texts"] => TextsCommand.Run(root),
    ["describe", .. var row] => DescribeCommand.Run(root, row),
    ["name", .. var element] => ElementCommand.Name(root, element),
    ["save", "keys"] => SaveCommand.Keys(),
    ["stat", var save, var stat] => StatCommand.Run(root, save, stat),
    ["save", .. var rest] => SaveCommand.Run(root, rest.ElementAtOrDefault(0), rest.ElementAtOrDefault(1)),
    ["odds", var gacha] => ElementCommand.Odds(root, gacha, "Main"),
    ["odds", var gacha, var mode] => ElementCommand.Odds(root, gacha, mode),
    _ => Refuse(),
};

int Refuse()
{
    Console.Error.WriteLine($"There is no command \"{string.Join(' ', args)}\". docs/content.md, docs/data.md and docs/saves.md tell them all.");
    return 1;
}
