namespace Nimbrook;

/// <summary>The open step of the endless gifts and the two after it. A taken one goes, and the row moves up.</summary>
public sealed class Component_UIPanel_EndlessTreasure : PopupUIBase
{
    const int Shown = 3;
    const float SlideSeconds = 0.5f, Distance = 800;

    // from the template
    public List<UI_EndlessTreasure_Item> UI_EndlessItems = [];      // the last one waits beside the row
    public Label TimeLeftText = null!;
    public Node shipPlace = null!;
    public float gap = 406;

    Sequence? slide;

    public override void InitPanel()
    {
        base.InitPanel();
        ShipSetting = new() { closeToCollectToShipImmediately = false, homeShipPos = shipPlace, levelShipPos = shipPlace };
    }

    public override void OnRefresh() => Fill();

    public override void OnHideBegin() => slide?.Stop();

    protected override void OnFrame() => TimeLeftText.Text = UIGlobal.GetFormatTime(UI_EndlessTreasureBtn.Ends - TimeC.Cn.Now);

    /// <summary>The chain may have moved behind it.</summary>
    public static void Refresh()
    {
        if (UIManager.Instance.Alive()?.GetUIByPrefabName(Consts.UIPanel_EndlessTreasure).Alive() is Component_UIPanel_EndlessTreasure { isShowUI: true } panel) panel.Follow();
    }

    void Fill()
    {
        slide?.Stop();
        slide = null;
        for (int i = 0; i < UI_EndlessItems.Count; i++)
        {
            UI_EndlessItems[i].Node.Position = Place(i);
            UI_EndlessItems[i].InitData(UI_EndlessTreasureBtn.Step(i), isOpen: i == 0);
        }
    }

    /// <summary>What was taken is stamped and leaves; the next one opens.</summary>
    public void Follow()
    {
        if (slide is { IsRunning: true } || UI_EndlessItems[1].Step != UI_EndlessTreasureBtn.Step(0))
        {
            Fill();
            return;
        }

        var taken = UI_EndlessItems[0];
        taken.ShowTaken();
        slide = new Sequence().Pause(UI_EndlessTreasure_Item.StampSeconds).Add(Tween.Move(taken.Node, Place(0) + new Vector3(Way * Distance, 0, 0), SlideSeconds).With(Ease.InQuad));
        for (int i = 1; i < UI_EndlessItems.Count; i++) slide.With(Tween.Move(UI_EndlessItems[i].Node, Place(i - 1), SlideSeconds).With(Ease.OutQuad));
        slide.Call(() =>
        {
            UI_EndlessItems.RemoveAt(0);
            UI_EndlessItems.Add(taken);
            Fill();
            UI_EndlessItems[0].ShowOpening();
        });
    }

    static int Way => UI_EndlessTreasureBtn.oldDirection ? 1 : -1;

    Vector3 Place(int index) => new((Shown / 2 - index) * gap * Way, 0, 0);
}
