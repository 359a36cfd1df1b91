using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

/// <summary>All mist of one group: what it needs, and how it lifts. It stands as a sign in the middle of its mist.</summary>
public sealed partial class Component_FogArea : Component
{
    const float k_fogVerticalNudge = 0.4f;              // from the middle of the mist to the foot of the sign
    const float BesideBarge = 2.5f, BelowBarge = 3.2f;  // in the world: a sign any nearer would hide Odda's clock
    const float SteadinessOfSign = 0.35f;               // from afar it may not hide the land

    // of the template
    public BoxOutline? boxCol;                          // where it is tapped
    public Node? Sign;                                  // all that is seen of it
    public Node? InfoIcon, DragonPowerIcon, MapleLeafIcon, ExclamationIcon, LockIcon, SignBoard;
    public Node? BarPlace;
    public UI_FogUnlockPack? fogUnlockPack;
    public Label? TextObjectToggler, TapToUnlockToggler;
    [MayBeEmpty] public List<Sprite> Clouds = [];                    // on which the sign stands

    public DrawnObject m_drawnObject { get; private set; } = null!;
    public Component_ProgressMeter? m_progressMeter;
    public Goal? m_fogGoal;                             // none where a key is needed
    public FogGroupID m_fogGroup;
    public readonly List<DrawnObject> Fog = [];
    public bool m_inCompletionPhase;                    // its land is free and comes to light: no more taps

    public MistKey Key { get; private set; }

    static Func<Component_FogArea, MistKey?>[] KeysOfFeatures => field ??= [.. Features.All.Select(static feature => feature.MistKey).OfType<Func<Component_FogArea, MistKey?>>()];

    public Component_FogArea() => Key = new(this);

    public bool isKeyedFog => m_fogGoal == null;
    public bool IsAnyPremiumType => m_fogGoal?.GoalType is GameActionTypeID.GemLand1 or GameActionTypeID.IslandGemLand1 or GameActionTypeID.IslandGemLand2 || IsAnyPayLand;
    public bool IsAnyPayLand => m_fogGoal?.GoalType is GameActionTypeID.PremiumLand or GameActionTypeID.PremiumLand0 or GameActionTypeID.PremiumLand2 or GameActionTypeID.PremiumLand3
        or GameActionTypeID.IslandPremiumLand1 or GameActionTypeID.IslandPremiumLand2;

    /// <summary>What can't be paid for isn't offered.</summary>
    public bool IsOffered => !IsAnyPayLand || !GameCfgC.IsBlockPayment();

    public bool IsLeafActivityFog => m_fogGoal != null && FogMap.IsLeafGroup(m_fogGroup);

    /// <summary>Opens in its turn when the camp glows brightly enough.</summary>
    public bool IsInChain => m_fogGoal?.GoalType == GameActionTypeID.DragonPower;

    /// <summary>Sets the area up. It shows itself when its turn has come.</summary>
    public void Init(FogGroupID fogID, Level currentLevel)
    {
        (m_drawnObject, m_fogGroup) = (Node.Get<DrawnObject>()!, fogID);
        m_fogGoal = currentLevel.Data!.FogGoals.GetValueOrDefault(fogID);
        Key = KeysOfFeatures.Select(keyOf => keyOf(this)).FirstOrDefault(static key => key != null) ?? Key;
        foreach (var cloud in Clouds) cloud.SharedMaterial = LevelSky.Mist;
        m_drawnObject.m_root!.Add<Component_MaintainScale>().Steadiness = SteadinessOfSign;
        fogUnlockPack.Alive()?.SetFogUnlockInfo(FogUnlockPackManager.Instance.GetConfigInfoByFogGroupID(fogID));
        ShowSign(false);
    }

    public void Add(DrawnObject fog) => Fog.Add(fog);

    /// <summary>When all its mist is there.</summary>
    public void LockInFinalPosition()
    {
        var middle = Vector2.Zero;
        int places = 0;
        foreach (var bank in Fog)
        {
            int below = Board.Instance.m_fogMap!.PlacesBelow(bank).Count();
            middle += bank.Position2D * below;
            places += below;
        }
        middle /= places;
        if (!Game.InAHomeArea) middle = Fog.Select(static bank => bank.Position2D).MinBy(place => Vector2.Distance(place, middle) + OtherLandBehindSign(place));
        if (MapElementsManager.PlaceOfBarge is { } barge && MathF.Abs(barge.X - middle.X) < BesideBarge && barge.Y - middle.Y is > 0 and < BelowBarge) middle.Y = barge.Y - BelowBarge;
        m_drawnObject.SetRootPosition(middle + new Vector2(0, k_fogVerticalNudge));
        m_drawnObject.UpdateZ(forceUpdate: true);
    }

    /// <summary>The middle of mist that lies around other land is that land: the sign would hide what stands there, or seem to belong to the mist behind it.</summary>
    int OtherLandBehindSign(Vector2 foot)
    {
        int other = 0;
        for (int side = -1; side <= 1; side++)
            for (int up = 1; up <= 3; up++)
            {
                var (x, y) = Board.IndexAt(foot + new Vector2(side, up * 0.6f));
                if (Board.Instance.GetCell(x, y) && Board.Instance.m_fogMap!.FogGroupAt(x, y) != m_fogGroup) other++;
            }
        return other;
    }

    /// <summary>Its turn has come, or is over.</summary>
    public void SetVisibilityBasedOnChainFog()
    {
        if (!m_inCompletionPhase) Key.ShowInTurn();
    }

    internal void ShowSign(bool on)
    {
        m_drawnObject.m_root!.IsOn = on;
        if (!on) KillProgressMeter();
        else if (!isKeyedFog)
        {
            AttachProgressBar();
            Show(arrived = Have);
        }
    }
}
