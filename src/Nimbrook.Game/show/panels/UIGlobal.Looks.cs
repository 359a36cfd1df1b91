namespace Nimbrook;

// Things of the world on panels: gray, without shadows, explained.
public static partial class UIGlobal
{
    static readonly List<Drawing> drawings = [];

    /// <summary>Gray and without its sparks, or as it was.</summary>
    public static void SetDrawnObjectGray(DrawnObject? drawnObject, bool gray)
    {
        if (!drawnObject) return;

        drawings.Clear();
        (drawnObject.m_root.Alive() ?? drawnObject.Node).AllBelow(drawings, hidden: true);
        foreach (var drawing in drawings)
        {
            if (drawing is Particles) drawing.Node.IsOn = !gray;
            else drawing.Material.Saturation = gray ? 0 : 1;
        }
    }

    /// <summary>Shares of the way from the upper left. Any other number: the beginning.</summary>
    public static void ScrollViewMoveToValueWithSpring(ScrollView scrollView, float xValue, float yValue) =>
        scrollView.GlideTo(new Vector2(xValue is >= 0 and <= 1 ? xValue : 0, yValue is >= 0 and <= 1 ? yValue : 0));

    public static void ShowDrawnObjectInfoWindow(MatchObjectDefinition? def, bool hideFirstUI)
    {
        if (def == null) GuiManager.ErrorMessage("Definition == null");
        else UIManager.Show(InfoOf(def, withRays: false, closed: null, guideDiscovery: true), UILayer.Tip, ShowUIType.RemoveGenerialPopup, hideOpenUI: hideFirstUI);
    }

    /// <summary>What a blessing makes better: what runs now, and what it will be with it.</summary>
    public static void ShowBuffWindow(RewardItemBuff blessing, bool hideFirstUI)
    {
        var (kind, percent) = blessing.First;
        var info = new ModalDefinition_BuffInfo(
            LanguageManager.GetText("UI/BuffTitle"), blessing.BuffText, blessing.PrefabName, Percent(BuffImproveManager.GetBuffValue(kind)),
            Percent(BuffImproveManager.Instance.ValueWith(kind, percent / 100f)));
        OfferClaim.Show(() => UIManager.Show(info, UILayer.PopupNear, ShowUIType.RemoveGenerialPopup, hideOpenUI: hideFirstUI));

        static float Percent(float value) => MathF.Round(value * 100);
    }

    /// <summary>Its name, its level and what it is good for. Of a chest, what may be in it.</summary>
    internal static ModalDialogDefinition InfoOf(MatchObjectDefinition def, bool withRays, Action? closed, bool guideDiscovery)
    {
        if (def.HasCategory(CategoryID.TreasureChests) && ChestContents.Of(def, null).Possible.Count > 0)
            return new ModalConfirmPurchaseWithPreviewDefinition().SetCost(0, CurrencyID.Premium).SetFocalObject(def, withRays).SetCallbacks(null, closed);

        string level = def.HasVisibleLevel ? def.GetVisibleLevelText() + "\n" : "";
        string what = def.HasDragonPower ? LanguageManager.GetText("ElvesBook/Glow").With(def.DragonPower) : def.DescriptionShort_Base;
        string? way = guideDiscovery && Game.InHomeCampArea ? GoalText.WayTo(def) : null;
        return ModalGeneric1ButtonDefinition.Presets.Simple1Button(
            def.Name, $"{level}{what}\n{way}".TrimEnd(), LanguageManager.GetText("Script/Button_Okay"), obscureScreen: true, def, withRays, closed, guideDiscovery: guideDiscovery);
    }

    public static void ShowSimpleTipPanel_1(UIPanel_SimpleTipPanelData data) =>
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_SimpleTipPanel, UILayer.PopupFront, hideOpenUI: false, afferentData: data);
}
