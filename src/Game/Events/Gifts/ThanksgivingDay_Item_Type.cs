/*
 * Names the kinds of gift, whose order must match the s_kinds table of ThanksgivingDay_Item_pre,
 * which they index.
 */
namespace Game.Events.Gifts;

public enum ThanksgivingDay_Item_Type { Box, Tree, Socks, Bottle, Apple }
