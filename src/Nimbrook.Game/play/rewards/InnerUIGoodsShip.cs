namespace Nimbrook;

/// <summary>The ball on a panel that shows what was collected there. It goes with the panel.</summary>
public sealed class InnerUIGoodsShip : Component
{
    const float GrowSeconds = 0.5f;

    // filled by the template
    public List<Component_Vexa_DrawnObjectIcon> iconPosList = [];   // from back to front
    public Label numTxt = null!;
    public Node collectFx = null!;
    public string enableSoundName = "SFX_ObjectGrowsOrMiscAppears", collectSoundName = "get_ingredients";

    GoodsShipData? shipData;
    string levelId = "";

    /// <summary>In the place of what was there: a ball with all that the ship holds for that level.</summary>
    public static void ShowAt(Node place, GoodsShipData? ship, string levelId)
    {
        foreach (var old in place.Children.ToArray()) old.Destroy();
        if (!Game.GoodsShipOn || ship?.HasLevelCollectedData(levelId) != true || GoodsShipManager.GenerateInnerUIShip(place).Alive() is not { } ball) return;

        ball.InitShipData(ship, levelId);
        ball.UpdateGoodsItem();
    }

    public void InitShipData(GoodsShipData data, string levelId) => (shipData, this.levelId) = (data, levelId);

    internal bool Holds(string thing) => shipData?.GetOwnedLevel(levelId)?.dataDict.Keys.Any(one => one.prefabName == thing) == true;

    protected override void OnStarted()
    {
        AudioPlayer.PlaySound(enableSoundName);
        Node.Scale = new(0.1f, 0.1f, 1);
        Tween.Scale(Node, Vector3.One, GrowSeconds).With(Ease.OutBack);
    }

    /// <summary>What goes home from elsewhere flies to the way home.</summary>
    protected override void OnHidden()
    {
        if (levelId == Consts.LEVEL_HOME && !Game.InHomeCampArea && UIPanel_MainPanel.Current?.btn_Level_Exit is { } exit)
            UICollectEffect.StartPlay(Consts.DrawnObject_Goods_Ship, Node.WorldPosition, exit.WorldPosition);
    }

    /// <summary>Something has arrived: shows all that is in the ship.</summary>
    public void UpdateGoodsItem()
    {
        if (IsDestroyed || shipData?.GetOwnedLevel(levelId) is not { HasData: true } waiting) return;

        var kinds = waiting.GetDiffDataList();
        for (int i = 0; i < iconPosList.Count; i++) iconPosList[^(i + 1)].Show(i < kinds.Count ? kinds[i].prefabName : "");
        numTxt.Text = "x" + waiting.GetDataCount();
        collectFx.IsOn = false;
        collectFx.IsOn = true;
        AudioPlayer.PlaySound(collectSoundName);
    }
}
