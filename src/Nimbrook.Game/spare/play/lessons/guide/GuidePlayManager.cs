/*
 * A step is finished when its saved number is above 0; an unsaved step reads as 0.
 */
namespace Nimbrook;

public partial class GuidePlayManager
{
    public static bool GetGuideFinishState(int finished) => LocalSaveManager.GetInt(Key_Guide_Step + finished, 0) > 0;
}
