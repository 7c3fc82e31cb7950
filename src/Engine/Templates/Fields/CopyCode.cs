using System.Reflection;
using System.Reflection.Emit;

namespace Engine;

/// <summary>
/// Makes the code that copies the fields of one class: "to.field = from.field" for each, by way of the copier where a
/// value leads to things of its own. A copied screen has thousands of fields; reflection takes fifty times as long.
/// </summary>
internal static class CopyCode
{
    private static readonly MethodInfo CopyValue = typeof(Copier).GetMethod(nameof(Copier.CopyOf))!;

    public static Action<object, object, Copier> For(FieldTable table, FieldTables tables)
    {
        var method = new DynamicMethod($"Copy{table.Type.Name}", null, [typeof(object), typeof(object), typeof(Copier)], typeof(Copier), skipVisibility: true);
        var code = method.GetILGenerator();
        foreach (var field in table.Fields)
        {
            var isPlain = tables.IsPlain(field.Type);
            code.Emit(OpCodes.Ldarg_1);
            if (!isPlain) code.Emit(OpCodes.Ldarg_2);
            code.Emit(OpCodes.Ldarg_0);
            EmitGet(code, field.Member);
            if (!isPlain)
            {
                if (field.Type.IsValueType) code.Emit(OpCodes.Box, field.Type);
                code.Emit(OpCodes.Call, CopyValue);
                code.Emit(OpCodes.Unbox_Any, field.Type);
            }
            EmitSet(code, field.Member);
        }
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Action<object, object, Copier>>();
    }

    private static void EmitGet(ILGenerator code, MemberInfo member)
    {
        if (member is FieldInfo field) code.Emit(OpCodes.Ldfld, field);
        else code.Emit(OpCodes.Callvirt, ((PropertyInfo)member).GetMethod!);
    }

    private static void EmitSet(ILGenerator code, MemberInfo member)
    {
        if (member is FieldInfo field) code.Emit(OpCodes.Stfld, field);
        else code.Emit(OpCodes.Callvirt, ((PropertyInfo)member).SetMethod!);
    }
}
