namespace Nimbrook;

/// <summary>
/// Creatures can work on it, as on a monument. What happens when it is done is up to its owner. What they have done is the strength of the
/// thing, and is saved where its kind has one of its own.
/// </summary>
public sealed class WorkableOn : Component
{
    public float TotalWorkNeededToFinish = 1;

    DrawnObject m_owner = null!;
    readonly WorkBar bar = new();

    public float WorkProgress => m_owner.m_dynamicStrength;
    public float PercentDone => WorkProgress / TotalWorkNeededToFinish;
    public bool Done => WorkProgress >= TotalWorkNeededToFinish;

    protected override void OnCreated() => m_owner = Node.Get<DrawnObject>()!;

    public void Init(float workNeededToFinish) => TotalWorkNeededToFinish = workNeededToFinish;

    /// <summary>Work of one frame.</summary>
    public void AddWorkProgress(float progress)
    {
        m_owner.m_dynamicStrength += progress;
        if (!Done) bar.ShowWork(m_owner);
    }

    protected override void OnFrame() => bar.Update(PercentDone);
}
