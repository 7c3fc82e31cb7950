using System.Xml;

namespace Engine;

internal readonly record struct TemplateAttribute(string Name, string Value, int Line);

/// <summary>An element as it stands in a template file.</summary>
internal sealed class TemplateElement
{
    /// <summary>Stands in for a file that can't be read.</summary>
    public static readonly TemplateElement Empty = new() { Name = TemplateReader.Group, Line = 1 };

    public required string Name { get; init; }
    public required int Line { get; init; }
    public TemplateAttribute[] Attributes { get; private set; } = [];
    public TemplateElement[] Children { get; private set; } = [];

    /// <summary>What stands between its tags when it has no children.</summary>
    public string Text { get; private set; } = "";

    /// <summary>Capital letter: a thing. Small letter: a field.</summary>
    public bool IsThing => char.IsUpper(Name[0]);

    public string? this[string attribute]
    {
        get
        {
            foreach (var own in Attributes)
                if (own.Name == attribute) return own.Value;
            return null;
        }
    }

    /// <summary>Reads a file's root element; throws an <see cref="XmlException"/> with the line when it isn't sound.</summary>
    public static TemplateElement Read(Stream file)
    {
        using var reader = XmlReader.Create(file, new XmlReaderSettings { IgnoreComments = true, IgnoreProcessingInstructions = true, IgnoreWhitespace = true });
        reader.MoveToContent();
        var root = Read(reader);
        while (reader.Read()) { /* What follows the root has to be sound too. */ }
        return root;
    }

    private static TemplateElement Read(XmlReader reader)
    {
        var place = (IXmlLineInfo)reader;
        var element = new TemplateElement { Name = reader.Name, Line = place.LineNumber };
        var isEmpty = reader.IsEmptyElement;
        if (reader.HasAttributes)
        {
            element.Attributes = new TemplateAttribute[reader.AttributeCount];
            for (var i = 0; i < element.Attributes.Length; i++)
            {
                reader.MoveToAttribute(i);
                element.Attributes[i] = new(reader.Name, reader.Value, place.LineNumber);
            }
        }
        if (isEmpty) return element;

        List<TemplateElement>? children = null;
        while (reader.Read() && reader.NodeType != XmlNodeType.EndElement)
        {
            if (reader.NodeType == XmlNodeType.Element) (children ??= []).Add(Read(reader));
            else element.Text += reader.Value.Trim();
        }
        if (children is not null) element.Children = [.. children];
        return element;
    }
}
