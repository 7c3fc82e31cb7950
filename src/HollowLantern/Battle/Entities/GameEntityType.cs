/*
 * Kinds of entity as bits that can be combined; All is -1, every bit set.
 */
namespace HollowLantern;

[Flags]
public enum GameEntityType { None = 0, Block = 1, Unit = 2, All = -1 }
