using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>What a template gives for one field: the text of an attribute, or an element.</summary>
public sealed class Given
{
    private readonly string? _text;

    internal Given(TemplateReader reader, Scope scope, int line, string text) => (Reader, Scope, Line, _text) = (reader, scope, line, text);

    internal Given(TemplateReader reader, Scope scope, TemplateElement element)
    {
        (Reader, Scope, Line) = (reader, scope, element.Line);
        if (element.Attributes.Length == 0 && element.Children.Length == 0) _text = element.Text;
        Element = element;
    }

    internal TemplateReader Reader { get; }
    internal Scope Scope { get; }
    internal int Line { get; }
    internal TemplateElement? Element { get; }

    /// <summary>The text; an element that holds more than text is refused.</summary>
    public string Text => _text ?? throw new FieldException("takes a plain value, no element with parts");

    /// <summary>What the field holds until now; an element may change only a part of it.</summary>
    public object? Current { get; internal set; }

    /// <summary>Whether it is a text, and which.</summary>
    public bool IsText([NotNullWhen(true)] out string? text) => (text = _text) is not null;

    /// <summary>Reads the same as a value of another type: how a type that wraps a value reads what it wraps.</summary>
    public object? Read(Type type) => Reader.Values.Read(this, type, null);

    /// <summary>Reads the same as a value of another type, over the one that is there.</summary>
    public T? Read<T>(T? current = default) => (T?)Reader.Values.Read(this, typeof(T), current);

    /// <summary>Reads an element field by field: for a type with a short form of its own that may also be written out.</summary>
    public T ReadFields<T>() where T : class => (T)Reader.Values.ReadRecord(this, typeof(T), null);

    /// <summary>Refuses a name that nothing has, as <see cref="FieldAttribute.Names"/> does for whole fields.</summary>
    public void CheckName(string kind, string name) => Reader.CheckNames(kind, name);

    /// <summary>Another text in the same place: how a type reads the words that it consists of.</summary>
    public Given With(string text) => new(Reader, Scope, Line, text);
}
