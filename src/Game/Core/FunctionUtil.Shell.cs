/*
 * Answers with a constant, whatever the screen or machine.
 */
namespace Game.Core;

public static partial class FunctionUtil
{
    public static bool IsVerticalVersion() => false;
}
