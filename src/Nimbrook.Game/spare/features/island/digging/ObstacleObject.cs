namespace Nimbrook;

public partial class ObstacleObject
{
    /// <summary>For the lesson, with its hand.</summary>
    public void ShowObstacleProgressForTutor()
    {
        ShowObstacleProgress();
        Component_ShowObstacle.PointAt(this);
    }
}
