using Content.Commands;

var root = Environment.CurrentDirectory;
return args switch
{
    ["art", .. var rest] => ArtCommand.Run(root, rest),
    ["templates"] => TemplatesCommand.Run(root),
    ["build"] => TablesCommand.Build(root, draft: false),
    ["build", "draft"] => TablesCommand.Build(root, draft: true),
    _ => 0,
};
