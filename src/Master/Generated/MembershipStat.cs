// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>Bonuses of memberships and of the prism pass.</summary>
public struct MasterMembershipStat : IRowHandle<MasterMembershipStat>
{
    /// <summary>
    /// A place in a buffer, with no field values of its own: the properties below read the buffer
    /// when they are called.
    /// </summary>
    private Table __p;

    /// <summary>
    /// Null on a default handle, which has had no buffer assigned; a row whose fields are all zero
    /// still has one.
    /// </summary>
    public readonly ByteBuffer? ByteBuffer => __p.bb;

    public static MasterMembershipStat GetRootAsMasterMembershipStat(ByteBuffer buffer) => GetRootAsMasterMembershipStat(buffer, default);
    /// <summary>
    /// The int at Position is counted from Position, so the two are added: at Position 8, a stored
    /// 24 puts the table at 32.
    /// </summary>
    public static MasterMembershipStat GetRootAsMasterMembershipStat(ByteBuffer buffer, MasterMembershipStat row) =>
        row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

    public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

    public MasterMembershipStat __assign(int position, ByteBuffer buffer)
    {
        __init(position, buffer);
        return this;
    }

    /// <summary>
    /// Slot n is found at vtable offset 4 + 2n: Id in slot 0 uses 4, Value in slot 3 uses 10.
    /// </summary>
    public readonly string? Id => __p.Text(4);
    public readonly ArraySegment<byte>? GetIdBytes() => __p.Bytes(4, 1);
    public readonly byte[]? GetIdArray() => __p.Array<byte>(4, 1);
    /// <summary>
    /// The cast checks nothing: a number with no matching enum member comes through as it is.
    /// </summary>
    public readonly MasterUpgradeType UpgradeType => (MasterUpgradeType)__p.Int(6);
    public readonly MasterUpgradeValueType ValueType => (MasterUpgradeValueType)__p.Int(8);
    public readonly double Value => __p.Double(10);

    /// <summary>
    /// Id must be written before this call, since FlatBuffers lets no string be started inside an
    /// open table.
    /// </summary>
    public static Offset<MasterMembershipStat> CreateMasterMembershipStat(FlatBufferBuilder builder, StringOffset Id, MasterUpgradeType UpgradeType, MasterUpgradeValueType ValueType, double Value)
    {
        StartMasterMembershipStat(builder);
        // The 8-byte value goes in before the 4-byte ones to keep padding down; readers find
        // fields by slot, not by this order.
        AddValue(builder, Value);
        AddValueType(builder, ValueType);
        AddUpgradeType(builder, UpgradeType);
        AddId(builder, Id);
        return EndMasterMembershipStat(builder);
    }

    public static void StartMasterMembershipStat(FlatBufferBuilder builder) => builder.StartTable(4);
    public static Offset<MasterMembershipStat> EndMasterMembershipStat(FlatBufferBuilder builder) => new(builder.EndTable());

    /// <summary>
    /// An offset of 0 equals the default in the last argument, so the field is then left out of the
    /// table.
    /// </summary>
    public static void AddId(FlatBufferBuilder builder, StringOffset value) => builder.AddOffset(0, value.Value, 0);
    public static void AddUpgradeType(FlatBufferBuilder builder, MasterUpgradeType value) => builder.AddInt(1, (int)value, 0);
    public static void AddValueType(FlatBufferBuilder builder, MasterUpgradeValueType value) => builder.AddInt(2, (int)value, 0);
    public static void AddValue(FlatBufferBuilder builder, double value) => builder.AddDouble(3, value, 0);
}

/// <summary>Bonuses of memberships and of the prism pass.</summary>
public sealed class MembershipStatRow : IRow<MasterMembershipStat>
{
    /// <summary>Membership.Id, or "prism_pass".</summary>
    public string? Id;
    /// <summary>The stat it raises.</summary>
    public MasterUpgradeType UpgradeType;
    /// <summary>How its value works.</summary>
    public MasterUpgradeValueType ValueType;
    public double Value;

    /// <summary>
    /// Root keeps these rows in a plain RowTable and offers no lookup by this key, so nothing here
    /// needs Id to be unique.
    /// </summary>
    object? IRow.Key => Id;

    /// <summary>
    /// Arguments are evaluated before the call, so builder.Text is done with the string when the
    /// table is started.
    /// </summary>
    public Offset<MasterMembershipStat> Write(FlatBufferBuilder builder) => MasterMembershipStat.CreateMasterMembershipStat(
        builder,
        builder.Text(Id),
        UpgradeType,
        ValueType,
        Value);
}

public static partial class M
{
    public sealed partial class Root
    {
        private readonly RowTable _rowsOfMembershipStat;

        /// <summary>Bonuses of memberships and of the prism pass.</summary>
        public RowList<MasterMembershipStat> MembershipStatList => new(_rowsOfMembershipStat);

        public MasterMembershipStat GetMembershipStat(Func<MasterMembershipStat, bool> predicate) => MembershipStatList.Find(predicate);
        public bool TryGetMembershipStat(Func<MasterMembershipStat, bool> predicate, out MasterMembershipStat element) => MembershipStatList.TryFind(predicate, out element);
        /// <summary>
        /// Results is handed on to RowList as it is; null, the default, is allowed.
        /// </summary>
        public List<MasterMembershipStat> FindAllMembershipStat(Func<MasterMembershipStat, bool> predicate, List<MasterMembershipStat>? results = null) => MembershipStatList.FindAll(predicate, results);
    }
}
