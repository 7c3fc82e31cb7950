using System.Globalization;
using Engine;

namespace HollowLantern;

/// <summary>
/// A value to tune: written where it is used, or a key of the master data's list of parameters, so that the balance can
/// change it. In templates "5", or "@bt_reed_bow_cnt" for a key.
/// </summary>
public sealed class ParameterValue : IWritten<ParameterValue>
{
    public enum SourceType { Raw, Table }

    public SourceType Source;
    public GenericValue Value;
    public string? TableKey;

    public ParameterValue() : this(null) { }
    public ParameterValue(GenericValue? value) => Value = value ?? GenericValue.Empty;
    public ParameterValue(object? value) => Value = new(Convert.ToString(value, CultureInfo.InvariantCulture));

    /// <summary>The value as it stands now; empty when the master data has no such key.</summary>
    public GenericValue Get() => Source switch
    {
        SourceType.Table => ParameterTable.Get(TableKey, out var value) ? value : GenericValue.Empty,
        _ => Value ?? GenericValue.Empty,
    };

    public ParameterValue Copy() => new(Value) { Source = Source, TableKey = TableKey };

    public void CopyFrom(ParameterValue? other)
    {
        if (other is not null) (Source, Value, TableKey) = (other.Source, other.Value, other.TableKey);
    }

    /// <summary>Lets every reading look at the text again.</summary>
    public void ClearCache() => Value?.ClearCache();

    public override string ToString() => $"Source: {Source}, Value: {Value}, TableKey: {TableKey}";

    static ParameterValue IWritten<ParameterValue>.Read(Given given)
    {
        if (given.Text is not ['@', .. var key]) return new(new GenericValue(given.Text));
        given.CheckName("parameter", key);
        return new() { Source = SourceType.Table, TableKey = key };
    }
}
