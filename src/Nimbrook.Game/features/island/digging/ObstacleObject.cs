namespace Nimbrook;

/// <summary>A rock that is cleared step by step. Things lie below it, and land heals when it goes.</summary>
public sealed partial class ObstacleObject : DrawnObject, ISavedWithThing
{
    public enum ObstacleStateID { Idle, Clear }

    public int curentIndex;                             // the step that was begun last
    public ObstacleStateID state;
    public TimeStamp? clearTimer;                       // until the job has ended

    public bool IsObstacle => Definition is { Template: not "" } kind && ObstacleDefinition.HasKey(kind.Template);
    public bool IsNail => IsObstacle && Definition is { Draggable: false };
    public bool ProgressEmpty => curentIndex >= (Definition?.ItemLevel ?? 0);

    /// <summary>The price of the step that was begun last.</summary>
    public PrefabItem? GetCostItem => Definition is { } kind && ObstacleDefinition.TryGetDefinition(kind.Template, Math.Min(curentIndex, kind.ItemLevel), out var step) ? step.Price : null;

    public override void TappedObjectAction() => NotBuilt.Yet("clearing rocks");

    /// <summary>For the lesson, with its hand.</summary>
    public void ShowObstacleProgressForTutor() => NotBuilt.Yet("clearing rocks");

    public void SaveInto(SaveData_DrawnObject record)
    {
        record.m_object_type = DrawnObjectTypeID.Obstacle;
        record.m_obstacleData = new() { m_clearTimer = clearTimer?.GetTime() ?? 0, m_curentIndex = curentIndex };
    }

    public void ReadFrom(SaveData_DrawnObject record)
    {
        if (record.m_obstacleData is not { } data) return;

        curentIndex = data.m_curentIndex;
        clearTimer = data.m_clearTimer > 0 ? new(data.m_clearTimer) : null;
    }
}
