namespace Nimbrook;

/// <summary>Grows into the next of its chain when creatures have worked on it long enough.</summary>
public sealed class VeldmarkMonument : Component
{
    static readonly float[] WorkRequiredPerLevel = [0, 10, 100, 200, 400, 1000, 2000, 3500, 5000, 7500, 10000, 15000, 25000, 50000];

    DrawnObject m_owner = null!;
    WorkableOn m_workComponent = null!;
    MatchObjectDefinition? m_nextMonumentDef;           // none for the last one, on which they go on working

    protected override void OnStarted()
    {
        m_owner = Node.Get<DrawnObject>()!;
        m_workComponent = Node.GetOrAdd<WorkableOn>();
        if (m_owner.Definition is not { } kind) return;

        m_workComponent.Init(WorkRequiredPerLevel[Math.Clamp(kind.ItemLevel, 0, WorkRequiredPerLevel.Length - 1)]);
        m_nextMonumentDef = kind.ChainObj?.GetNextAfter(kind);
    }

    protected override void OnFrame()
    {
        if (m_workComponent.Done && m_nextMonumentDef is { } next && m_owner.Idle) m_owner.DestroyAndReplaceWith(next, wasConstructed: false).Forget();
    }

    public void Tapped() =>
        UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(LanguageManager.GetText("UI/Monument/Title"), LanguageManager.GetText("UI/Monument/Question"), LanguageManager.GetText("UI/Monument/Send"),
            obscureScreen: true, () => Monster.SendAllAvailableToWorkOn(m_owner).Forget()));
}

public sealed partial class Component_OnTapBehavior
{
    public bool CustomCall_TapMonument()
    {
        m_owner.Node.Get<VeldmarkMonument>().Alive()?.Tapped();
        return false;
    }
}
