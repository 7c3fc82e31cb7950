using Content.Commands;

return args is ["art", .. var rest] ? ArtCommand.Run(Environment.CurrentDirectory, rest) : 0;
