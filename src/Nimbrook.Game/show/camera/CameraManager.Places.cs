namespace Nimbrook;

// Each place has its own limits, and the view is found again as it was left.
public sealed partial class CameraManager
{
    /// <summary>For the place that has just been loaded.</summary>
    public void PrepareForLevel(bool isLocked)
    {
        this.isLocked = isLocked;
        if (State == CameraStateID.JumpToPosition) Jump();
        State = CameraStateID.Idle;
        SetLimits(Board.Instance.m_bounds, Game.InAHomeArea);
        Position2D = Reachable(Position2D);
    }

    public SaveData_Camera GetSaveDataObject() => new() { m_position = Position, m_orthographicSize = Zoom };

    public void InitFromSaveData(SaveData_Camera data)
    {
        Position2D = Globals.Vec2(data.m_position);
        Zoom = data.m_orthographicSize;
    }
}
