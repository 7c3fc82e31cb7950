namespace Engine;

/// <summary>Something wrong in a content file, with what was expected there.</summary>
public readonly record struct Fault(string File, int Line, string Text)
{
    public override string ToString() => $"{File}:{Line}: {Text}";
}

/// <summary>Thrown while a value is read; the reader of the file knows the line and goes on with the next value.</summary>
public sealed class FieldException(string message) : Exception(message);
