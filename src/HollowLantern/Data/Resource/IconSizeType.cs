/*
 * Sets the three icon sizes that ElementPictures turns into name endings.
 */
namespace HollowLantern;

public enum IconSizeType
{
    Small = 0,
    Normal = 1,
    Large = 2,
}
