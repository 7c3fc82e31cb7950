using Content.Commands;

return args switch
{
    ["art", .. var rest] => ArtCommand.Run(Environment.CurrentDirectory, rest),
    ["templates"] => TemplatesCommand.Run(Environment.CurrentDirectory),
    _ => 0,
};
