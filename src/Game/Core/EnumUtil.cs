namespace Game.Core;

public static class EnumUtil
{
    /// <summary>The place of a member in its enumeration, by the name that a machine's configuration gives.</summary>
    public static int GetEnumTypeByName(Type enumType, string name, int notFoundDefault) =>
        Array.IndexOf(Enum.GetNames(enumType), name) is >= 0 and var place ? place : notFoundDefault;
}
