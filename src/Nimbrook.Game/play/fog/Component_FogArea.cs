using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

/// <summary>All mist of one group: what it needs, and how it lifts.</summary>
public sealed partial class Component_FogArea : Component
{
    // of the template
    public bool useCommonFx;
    public CircleOutline? circleCol;                    // where a ready one is tapped
    public BoxOutline? boxCol;                          // where one is tapped that still needs something
    public Node? InfoIcon, DragonPowerIcon, ExclamationIcon, VIPExclamationIcon;
    public Component? TweenPulser, TextObjectToggler, TapToUnlockToggler;

    public Timer m_healDelayTimer = new();              // between two tiles
    public DrawnObject m_drawnObject = null!;
    public Node? m_areaRoot;                            // above all its fog
    public Component_ProgressMeter? m_progressMeter;
    public Goal? m_fogGoal;                             // none where a key is needed
    public FogGroupID m_fogGroup;
    public readonly List<DrawnObject> Fog = [];
    public bool m_inCompletionPhase;                    // it lifts: no more taps
    public bool isKeyedFog, isLeafActivityFog, isIslandFog;

    /// <summary>Sets the area up. It shows itself when its turn has come.</summary>
    public void Init(FogGroupID fogID, Level currentLevel) => NotBuilt.Yet("fog areas");

    /// <summary>Power has arrived. Whether the area opens follows from the camp's total, not from what arrived.</summary>
    public void AddDragonPower(int addPower) => NotBuilt.Yet("fog areas");

    /// <summary>Frees its land, objects and reward in one step, then shows it tile by tile.</summary>
    public void Unfog() => NotBuilt.Yet("fog areas");

    public void Tapped() => NotBuilt.Yet("fog areas");

    /// <summary>The goal's count has changed, or it is reached.</summary>
    public void UpdateCountText() => NotBuilt.Yet("fog areas");
    public void GoalComplete() => NotBuilt.Yet("fog areas");
}
