/*
 * Names the kinds of platform that IDevelopmentInfo can report.
 */
namespace Fairground.Runtime;

public enum PlatformType
{
    /// <summary>
    /// Also the value of an unassigned field.
    /// </summary>
    None = 0,
    Standalone = 1,
    WebGL = 2,
    Mobile = 3,
}
