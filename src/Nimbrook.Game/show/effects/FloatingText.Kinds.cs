namespace Nimbrook;

// Everything that is said over the board.
public sealed partial class FloatingText
{
    const float Rise = 0.5f;                            // of most texts, as their template has it
    const float Tilt = 6, SpeechTilt = 2, ChainTilt = 22, ChainScale = 1.2f;    // degrees to either side
    const float ChainHeight = 1.9f, LandHeight = 0.5f;              // over the thing that merged last and what is said of its reward; over healed land
    const float HighestPraise = 0.8f;                               // of the screen: what is to be done stands above
    const float k_pointsScale = 0.85f, k_maxScaleIncreasePointsText = 2, k_maxPointsPossible = 525000;
    const float CreatureScale = 0.75f, EventScale = 1.5f, GrowthPerLevel = 0.2f, BesideText = 0.25f;

    static readonly string[] K_CELEBRATION_TEXT_KEYS =
        ["Misc/Combo_3B", "Misc/Combo_3C", "Misc/Combo_4B", "Misc/Combo_4C", "Misc/Combo_5B", "Misc/Combo_6B", "Misc/Combo_8A", "Misc/Combo_8C"];

    static long _muteUntil;                             // seconds of the game's clock

    /// <summary>It stays with who says it.</summary>
    public static void CreateOverheadSpeech(string text, Template template, Vector3 position, Node attachTo)
    {
        if (Create(text, TextTypeID.Text, template, position, SpeechTilt, 1) is { } made) made.Node.Attach(attachTo);
    }

    /// <summary>Praise for merges that followed from one another. Larger numbers look grander.</summary>
    public static void CreateChainText(string key, int chainCount, Vector3 position)
    {
        var names = FloatingTextManager.ChainTextPrefabNames;
        float highest = Camera.Main.Alive()?.ToWorld(new(0, Screen.Height * HighestPraise)).Y ?? float.MaxValue;
        position.Y = MathF.Min(position.Y + ChainHeight, highest);
        if (PrefabDB.Find(names[Math.Min(chainCount, names.Length - 1)]).Alive()?.Create() is not { } praise) return;

        praise.GetOrAdd<FloatingText>().highest = highest;
        FinishCreation(praise, key, TextTypeID.LocKey, position, ChainTilt, ChainScale);
    }

    public static void CreateCelebrationText(Vector3 position) =>
        CreateChainText(Globals.RandomElement(K_CELEBRATION_TEXT_KEYS)!, Globals.RandomInt(0, FloatingTextManager.ChainTextPrefabNames.Length - 1), position);

    /// <summary>More points are written larger.</summary>
    public static void CreateObjectMatchedPointsText(int points, DrawnObject over)
    {
        if (TimeC.Cn.GetEpochTimestampFromNow() >= _muteUntil) ShowPoints(points, over.PositionTopCenter, k_pointsScale * ScaleOf(points));
    }

    /// <summary>No points of merges are shown until then.</summary>
    public static void MuteFor(long seconds) => _muteUntil = TimeC.Cn.GetEpochTimestampFromNow() + seconds;

    /// <summary>Points of an event in the camp. Is heard, too: longer for more.</summary>
    public static void CreateEventCurrencyAtLocation(Vector3 position, int amount)
    {
        AudioManager.Play(amount switch { >= 9 => AudioManager.SFX_PointsEarned_Long_2, <= 6 => AudioManager.SFX_PointsEarned_Short_2, _ => AudioManager.SFX_PointsEarned_Medium });
        ShowGain(PrefabDB.kPrefabName_TextEngagementEventCurrency, amount, position, EventScale);
    }

    public static void CreateDeathHealedPointsText(int points, Vector3 position) =>
        ShowPoints(points, position + Vector3.UnitY * LandHeight, 1);

    /// <summary>What has been gained. Things of higher levels give larger texts.</summary>
    public static void CreateCurrencyFloatingText(string text, CurrencyID currency, Vector3 position, int itemLevel)
    {
        if (FloatingTextManager.GetCurrencyFloatingText(currency) is not { } template
            || Create(text, TextTypeID.Text, PrefabDB.Find(template), position, Tilt, 1 + GrowthPerLevel * (itemLevel - 1)) is not { } made)
            return;

        if (made.Node.Below<Label>() is { } label && label.Node.Child("Icon") is { } sign)
            sign.Position = sign.Position with { X = Math.Min(sign.Position.X, -label.Measure(text).X / 2 - BesideText) };
    }
    public static void CreateDragonEnergyUpAtLocation(Vector3 position, int energy) => ShowGain("SceneWorldUITitle_031", energy, position, CreatureScale);
    public static void CreateDragonEnergyLimitLessAtLocation(Vector3 position, int seconds) => ShowGain("SceneWorldUITitle_032", seconds, position, CreatureScale);
    public static void CreateCastleExpUpAtLocation(Vector3 position, int experience) => ShowGain("SceneWorldUITitle_034", experience, position, CreatureScale);

    static FloatingText? ShowGain(string template, int amount, Vector3 position, float scale, float tilt = 0) =>
        amount > 0 ? Create($"+{amount}", TextTypeID.Text, PrefabDB.Find(template), position, tilt, scale) : null;

    static float ScaleOf(int points) => 1 + k_maxScaleIncreasePointsText * MathF.Log(Math.Max(1, points)) / MathF.Log(k_maxPointsPossible);
}
