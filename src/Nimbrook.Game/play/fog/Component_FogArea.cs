using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

/// <summary>All mist of one group: what it needs, and how it lifts. It stands as a sign in the middle of its mist.</summary>
public sealed partial class Component_FogArea : Component
{
    const float k_fogVerticalNudge = 0.4f;              // from the middle of the mist to the foot of the sign

    // of the template
    public BoxOutline? boxCol;                          // where it is tapped
    public Node? InfoIcon, DragonPowerIcon, MapleLeafIcon, ExclamationIcon, LockIcon, SignBoard;
    public Node? BarPlace;
    public UI_FogUnlockPack? fogUnlockPack;
    public Label? TextObjectToggler, TapToUnlockToggler;
    public List<Sprite> Clouds = [];                    // on which the sign stands

    public DrawnObject m_drawnObject = null!;
    public Component_ProgressMeter? m_progressMeter;
    public Goal? m_fogGoal;                             // none where a key is needed
    public FogGroupID m_fogGroup;
    public readonly List<DrawnObject> Fog = [];
    public bool m_inCompletionPhase;                    // its land is free and comes to light: no more taps

    public bool isKeyedFog => m_fogGoal == null;
    public bool IsAnyPremiumType => m_fogGoal?.GoalType is GameActionTypeID.GemLand1 or GameActionTypeID.IslandGemLand1 or GameActionTypeID.IslandGemLand2 || IsAnyPayLand;
    public bool IsAnyPayLand => m_fogGoal?.GoalType is GameActionTypeID.PremiumLand or GameActionTypeID.PremiumLand0 or GameActionTypeID.PremiumLand2 or GameActionTypeID.PremiumLand3
        or GameActionTypeID.IslandPremiumLand1 or GameActionTypeID.IslandPremiumLand2;
    public bool IsIslandStartLand => m_fogGroup == FogGroupID.Z3;

    /// <summary>Opens in its turn when the camp glows brightly enough.</summary>
    public bool IsInChain => m_fogGoal?.GoalType == GameActionTypeID.DragonPower;

    /// <summary>Sets the area up. It shows itself when its turn has come.</summary>
    public void Init(FogGroupID fogID, Level currentLevel)
    {
        (m_drawnObject, m_fogGroup) = (Node.Get<DrawnObject>()!, fogID);
        m_fogGoal = currentLevel.Data!.FogGoals.GetValueOrDefault(fogID);
        InitShore();
        foreach (var cloud in Clouds) cloud.SharedMaterial = LevelSky.Mist;
        fogUnlockPack.Alive()?.SetFogUnlockInfo(FogUnlockPackManager.Instance.GetConfigInfoByFogGroupID(fogID));
        DisableFogAreaVisibility();
    }

    public void Add(DrawnObject fog) => Fog.Add(fog);

    /// <summary>When all its mist is there.</summary>
    public void LockInFinalPosition()
    {
        var middle = Vector2.Zero;
        foreach (var bank in Fog) middle += bank.Position2D / Fog.Count;
        m_drawnObject.SetRootPosition(middle + new Vector2(0, k_fogVerticalNudge));
        m_drawnObject.UpdateZ(forceUpdate: true);
    }

    /// <summary>Of those that follow each other only the next one shows what it needs.</summary>
    public void SetVisibilityBasedOnChainFog()
    {
        if (m_inCompletionPhase) return;
        if (IsOnShore) ShowInTurn();
        else if (IsLeafActivityFog ? IsLeafAreaVisible : !IsInChain && !isKeyedFog || Board.Instance.FindMinFirstFogAreaInAHomeArea() == this || isKeyedFog && !Game.InAHomeArea) EnableFogAreaVisibility();
        else DisableFogAreaVisibility();
    }

    void EnableFogAreaVisibility()
    {
        m_drawnObject.m_root!.IsOn = true;
        if (isKeyedFog) return;

        AttachProgressBar();
        Show(arrived = Have);
    }

    void DisableFogAreaVisibility()
    {
        m_drawnObject.m_root!.IsOn = false;
        KillProgressMeter();
    }
}
