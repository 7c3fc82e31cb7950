using Content.Commands;

var root = Environment.CurrentDirectory;
return args switch
{
    ["art", .. var rest] => ArtCommand.Run(root, rest),
    ["templates"] => TemplatesCommand.Run(root),
    _ => 0,
};
