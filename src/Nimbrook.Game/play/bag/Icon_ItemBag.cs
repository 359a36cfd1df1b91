namespace Nimbrook;

/// <summary>The way into the bag, with the time until something in it comes out, once that is near.</summary>
public sealed class Icon_ItemBag : Component
{
    const float SecondsBetweenArrivals = 0.15f;

    // filled by the template
    public Label countDown = null!, pipLabel = null!;
    public Node timeObj = null!, pip = null!;

    protected override void OnShown() => LifeCycleMgr.RegisterEvent(LifeCycleMgr.ActionType.PerOneSecond, UpdateCountDown, execWhenRegister: true);
    protected override void OnHidden() => LifeCycleMgr.UnRegisterEvent(LifeCycleMgr.ActionType.PerOneSecond, UpdateCountDown);

    void UpdateCountDown()
    {
        int entries = ItemBagManager.Instance.GetBagAccountDaysLessThanThree();
        pip.IsOn = entries > 0;
        pipLabel.Text = $"{entries}";
        var soon = ItemBagManager.Instance.SoonOut;
        timeObj.IsOn = soon != null;
        if (soon is { } left) countDown.Text = UIGlobal.GetFormatTime(left);
    }

    /// <summary>Balls fly into it from these places of the world.</summary>
    internal void ShowArrivals(List<Vector2> places)
    {
        for (int i = 0; i < places.Count; i++)
        {
            var from = new Vector3(GuiManager.GetUIPositionOfWorld(places[i]), 0);
            DelayInvoke.DelayDo(() => { if (this) UICollectEffect.StartPlay(Consts.DrawnObject_Goods_Ship, from, Node.WorldPosition, Arrive); }, i * SecondsBetweenArrivals);
        }
    }

    void Arrive()
    {
        if (this) Tween.PunchScale(Node, new(0.2f, 0.2f, 0), 0.4f);
    }
}
