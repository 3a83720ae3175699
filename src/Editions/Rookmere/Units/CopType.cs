/*
 * Tells three kinds apart by fixed numbers; an unset value is Default.
 */
namespace Fairground.Rookmere;

public enum CopType
{
    Default = 0,
    Sherif = 1,
    SWAT = 2,
}
