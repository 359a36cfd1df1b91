namespace Nimbrook;

/// <summary>Hides a part of a thing while the thing lies on dead land.</summary>
public sealed class Component_DisableOnDeath : Component
{
    const float SecondsBetweenLooks = 1;

    public Node? target;                                // from the template

    bool m_stopped;

    protected override void OnShown()
    {
        if (!target)
        {
            Destroy();
            return;
        }
        m_stopped = !target.IsOn;
        Run(UpdateState());
    }

    IEnumerator<Wait> UpdateState()
    {
        while (target)
        {
            bool isDead = Node.Get<Component_FilledWithDeath>() is { Destroyed: false };
            if (isDead != m_stopped) target.IsOn = !(m_stopped = isDead);
            yield return Wait.Seconds(SecondsBetweenLooks);
        }
    }
}
