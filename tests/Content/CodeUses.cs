using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;

namespace Tests.Content;

/// <summary>What code sets, calls, makes and names, read from its compiled instructions.</summary>
sealed class CodeUses
{
    static readonly Dictionary<short, OpCode> s_codes = typeof(OpCodes).GetFields().Select(field => (OpCode)field.GetValue(null)!)
        .ToDictionary(code => code.Value);

    readonly HashSet<(Module, int)> m_set = [], m_read = [], m_called = [];
    readonly HashSet<Type> m_made = [];

    /// <summary>Which types are put in the place of a generic parameter.</summary>
    readonly Dictionary<Type, HashSet<Type>> m_given = [];

    public CodeUses(IEnumerable<Type> types)
    {
        foreach (Type type in types)
        {
            Give(type.BaseType);
            foreach (MethodBase method in type.GetMembers(All).OfType<MethodBase>())
                if (method.GetMethodBody()?.GetILAsByteArray() is { } code)
                    Read(method, code);
        }
        FollowParameters();
    }

    public const BindingFlags All = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Every text in the code: calls by name are among them.</summary>
    public HashSet<string> Texts { get; } = [];

    /// <summary>Whether something else than null is put into a field or property.</summary>
    public bool Sets(MemberInfo member) => m_set.Contains(Key(member)) || member is PropertyInfo { SetMethod: { } setter } && Calls(setter);

    /// <summary>Constants leave no trace where they are read.</summary>
    public bool Reads(FieldInfo field) => field.IsLiteral || field.IsDefined(typeof(DecimalConstantAttribute)) || m_read.Contains(Key(field));

    public bool Calls(MethodInfo method) => m_called.Contains(Key(method)) || m_called.Contains(Key(method.GetBaseDefinition()));

    public bool Makes(Type component) => m_made.Contains(component);

    void Read(MethodBase method, byte[] code)
    {
        Type[]? ofType = method.DeclaringType!.IsGenericType ? method.DeclaringType.GetGenericArguments() : null;
        Type[]? ofMethod = method.IsGenericMethod ? method.GetGenericArguments() : null;
        bool isNothing = false;     // null or "" was put on the stack last
        FieldInfo? list = null;     // whose elements may be set next
        for (int at = 0; at < code.Length;)
        {
            OpCode instruction = s_codes[code[at] == 0xfe ? (short)(0xfe00 | code[at + 1]) : code[at]];
            at += instruction.Size;
            int length = instruction.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                _ => 4,
            };
            int operand = length < 4 ? 0 : BitConverter.ToInt32(code, at);
            switch (instruction.OperandType)
            {
                case OperandType.InlineString:
                    Texts.Add(method.Module.ResolveString(operand));
                    break;
                case OperandType.InlineField:
                    FieldInfo field = method.Module.ResolveField(operand, ofType, ofMethod)!;
                    if (instruction.Value != OpCodes.Stfld.Value && instruction.Value != OpCodes.Stsfld.Value)
                        m_read.Add(Key(field));
                    if (instruction.Value == OpCodes.Ldflda.Value
                        || instruction.Value == OpCodes.Stfld.Value && !isNothing && !IsEmptyList(field, method))
                        m_set.Add(Key(field));
                    list = instruction.Value == OpCodes.Ldfld.Value && IsList(field.FieldType) ? field : list;
                    break;
                case OperandType.InlineMethod:
                    MethodBase called = method.Module.ResolveMethod(operand, ofType, ofMethod)!;
                    if (list != null && called.Name is "Add" or "AddRange" or "Insert" or "set_Item" && called.DeclaringType!.IsGenericType)
                        m_set.Add(Key(list));
                    Give(called.DeclaringType);
                    if (instruction.Value == OpCodes.Newobj.Value)
                        m_made.Add(Plain(called.DeclaringType!));
                    else if (called is MethodInfo plain)
                        Call(method, plain, isNothing);
                    break;
                case OperandType.InlineNone when list != null && instruction.Value == OpCodes.Stelem_Ref.Value:
                    m_set.Add(Key(list));
                    break;
                case OperandType.InlineTok when method.Module.ResolveMember(operand, ofType, ofMethod) is Type type:
                    m_made.Add(type);
                    break;
            }
            at += length + (instruction.OperandType == OperandType.InlineSwitch ? 4 * operand : 0);
            isNothing = instruction.Value == OpCodes.Ldnull.Value
                || instruction.Value == OpCodes.Ldstr.Value && method.Module.ResolveString(operand).Length == 0;
        }
    }

    void Call(MethodBase from, MethodInfo called, bool isNothing)
    {
        if (called.IsGenericMethod)
            Give(called.GetGenericMethodDefinition().GetGenericArguments(), called.GetGenericArguments());
        if (Key(called) != Key(from) && !(isNothing && called.Name.StartsWith("set_", StringComparison.Ordinal)))
            m_called.Add(Key(called));
    }

    void Give(Type? type)
    {
        if (type is { IsGenericType: true, IsGenericTypeDefinition: false })
            Give(type.GetGenericTypeDefinition().GetGenericArguments(), type.GetGenericArguments());
    }

    void Give(Type[] parameters, Type[] types)
    {
        foreach ((Type parameter, Type type) in parameters.Zip(types))
            if (m_given.TryGetValue(parameter, out HashSet<Type>? given))
                given.Add(type);
            else
                m_given[parameter] = [type];
    }

    /// <summary>What ends in <c>new T()</c>, through however many generic methods and classes, is made, too.</summary>
    void FollowParameters()
    {
        MethodInfo makes = typeof(Activator).GetMethods().Single(method => method is { Name: nameof(Activator.CreateInstance), IsGenericMethod: true });
        var open = new Queue<Type>(makes.GetGenericArguments());
        var seen = new HashSet<Type>(open);
        while (open.TryDequeue(out Type? parameter))
            foreach (Type type in m_given.GetValueOrDefault(parameter) ?? [])
                if (!type.IsGenericParameter)
                    m_made.Add(Plain(type));
                else if (seen.Add(type))
                    open.Enqueue(type);
    }

    public static bool IsList(Type type) => type.IsArray || type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);

    /// <summary>A list begins empty; that gives it nothing yet.</summary>
    static bool IsEmptyList(FieldInfo field, MethodBase method) => method is ConstructorInfo && IsList(field.FieldType);

    public static Type Plain(Type type) => type.IsGenericType ? type.GetGenericTypeDefinition() : type;

    /// <summary>The same for a member by whatever class and generic arguments it is reached.</summary>
    static (Module, int) Key(MemberInfo member) => (member.Module, member.MetadataToken);
}
