/*
 * Tells whether there is an instance, without creating one.
 */
namespace Nimbrook;

public partial class UI_TutorManager
{
    public static bool Exist => instance;
}
