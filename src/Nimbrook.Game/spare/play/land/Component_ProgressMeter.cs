/*
 * Keeps the object that the meter's bottom is relative to, replacing the earlier one.
 */
namespace Nimbrook;

public partial class Component_ProgressMeter
{
    public void SetRelativeBottom(DrawnObject relativeObj) => relativeBottom = relativeObj;
}
