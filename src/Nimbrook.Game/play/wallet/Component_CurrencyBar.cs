namespace Nimbrook;

/// <summary>How much the player has of a currency. The number runs after the wallet, so that gains are seen.</summary>
public sealed class Component_CurrencyBar : Component
{
    const int FramesUp = 25, FramesDown = 5;            // a step is this part of the way that is left
    const float PunchGrowth = 0.25f, PunchSeconds = 0.4f;

    static readonly Color beyondCap = new(1, 0.87f, 0.4f);   // a present on top of what comes back by itself

    public CurrencyID m_currencyType { get; set; }
    public Label m_valueLabel = null!;
    public Slider? m_progressBar;                       // how full the player's store is
    public Node m_iconSprite = null!, maxLabel = null!; // the second one: no coin more fits
    public bool isLevelUI { get; set; }                 // stands beside the board: energy is shown with its cap

    public bool ShowParticle = true;

    int currentSelfCount = -1, m_previousMax;
    int onItsWay;                                       // in the wallet already, but still flying here

    static Dictionary<CurrencyID, int> Shown => Currencies.currentShowCountDict;

    /// <summary>Where gains fly to.</summary>
    public Node FlyTargetTransform => m_iconSprite;

    bool ShowsCap => m_currencyType is CurrencyID.Emblems or CurrencyID.Stone or CurrencyID.IslandEnergy || m_currencyType == CurrencyID.Energy && isLevelUI;

    /// <summary>What fits into the player's store.</summary>
    public int MaxValue => Currencies.GetCurrencyCaps(m_currencyType);

    public int CurrencyAmount => Currencies.GetCurrencyAmount(m_currencyType);
    int Arrived => Math.Max(0, CurrencyAmount - onItsWay);

    /// <summary>A gain is counted when it arrives. Answers what to call then.</summary>
    public Action Expect(int gain)
    {
        onItsWay += gain;
        return () => onItsWay -= gain;
    }

    /// <summary>From the amount that was shown last it goes on counting.</summary>
    public void RefreshInfo()
    {
        if (Shown.TryGetValue(m_currencyType, out int shown)) Write(shown, MaxValue);
    }

    protected override void OnFrame()
    {
        if (Game.GameState != GameStateID.InLevel || !Shown.TryGetValue(m_currencyType, out int shown)) return;

        int amount = Arrived, cap = MaxValue;
        if (shown == amount)
        {
            if (shown != currentSelfCount || cap != m_previousMax) Write(shown, cap);
            return;
        }

        Shown[m_currencyType] = shown += StepTo(amount - shown);
        Write(shown, cap);
        if (Tween.Count(m_iconSprite) == 0) Hit();
    }

    /// <summary>The icon jumps, sparkles and rings, and comes to rest before it does so again.</summary>
    void Hit()
    {
        Tween.PunchScale(m_iconSprite, new(PunchGrowth, PunchGrowth, 0), PunchSeconds);
        AudioManager.PlayAtGui(AudioManager.CurrencyHitUI_SFX(m_currencyType), m_iconSprite);
        if (ShowParticle && PrefabDB.s_currencyHitUIParticles.TryGetValue(m_currencyType, out string? sparks)) PrefabDB.Find(sparks).Alive()?.Create(Node);
    }

    internal static int StepTo(int way) => GuiManager.StepTo(way, way > 0 ? FramesUp : FramesDown);

    void Write(int amount, int cap)
    {
        (currentSelfCount, m_previousMax) = (amount, cap);
        m_valueLabel.Color = m_currencyType == CurrencyID.Energy && amount > cap ? beyondCap : Color.White;
        m_valueLabel.Text = ShowsCap && cap > 0 ? $"{Globals.FormatWithCommas(amount)}/{Globals.FormatWithCommas(cap)}" : Globals.FormatWithCommas(amount);
        m_progressBar.Alive()?.Value = cap > 0 ? (float)amount / cap : 0;
        maxLabel.IsOn = m_currencyType == CurrencyID.Emblems && amount >= cap;
    }
}
