namespace Engine;

/// <summary>A type of value that tells how it is written in templates.</summary>
public interface IWritten<TSelf> where TSelf : IWritten<TSelf>
{
    /// <summary>Reads what a template gives for a field of this type; a <see cref="FieldException"/> says what is wrong with it.</summary>
    static abstract TSelf Read(Given given);
}
