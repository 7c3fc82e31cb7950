using Content.Commands;

var root = Environment.CurrentDirectory;
return args switch
{
    ["art", .. var rest] => ArtCommand.Run(root, rest),
    ["animations"] => AnimationCommand.Run(root),
    ["templates"] => TemplatesCommand.Run(root),
    _ => 0,
};
