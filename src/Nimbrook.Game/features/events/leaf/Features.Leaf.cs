namespace Nimbrook;

public static partial class Features
{
    static Feature Leaf() => new()
    {
        Tables = [new("seasons of leaves", LeafActivityTimeData.Load), new("things of the leaf seasons", LeafChestConfig.LoadLeafChestConfig)],
        ReadKind = static (kind, row) => kind.ReadLeaves(row),
        MeantBy = LeafChestConfig.FindToday,
        MadeByMerge = static thing => thing.CheckIfLeafBuild(),
        HasSome = LeafThings.PlaceOf,
        Buttons =
        [
            new("MapleLeafBtn", HudRow.Offers)
            {
                Shelf = Shelf.Events,
                Order = 3,
                TitleNow = static () => LeafActivityManager.FirstThing?.m_locKey_Chain ?? "Leaf/Title",
                IconNow = static () => PrefabDB.PictureOf(LeafActivityManager.LastThing?.PrefabName ?? "").Alive()?.Address ?? "",
                Note = static () => UIGlobal.GetFormatTime(LeafActivityManager.Instance.TimeLeft),
                Tapped = static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_MapleLeaf_EventInfo),
                Shows = static place => place.IsAHomeArea && LeafActivityManager.Instance.IsActivityNow,
            },
        ],
        MistKey = LeafMist.Over,
        GameReady = LeafActivityManager.Instance.RequestConfig,
        Tapped = Component_MapleConversion.PointTo,
        LandFreed = static _ => LeafTreeKeeper.TellWhenFull(),
        PlaceReady = static () =>
        {
            LeafTreeKeeper.Plant();
            LeafTreeKeeper.TellWhenFull();
        },
        EverySecond = static () =>
        {
            LeafActivityManager.Instance.Refresh();
            Component_MapleConversion.ShowAll();
        },
        Tools = LeafTools.All,
        Gallery =
        [
            new("UIPanel_MapleLeaf_BuildTips", static () => Site(static site =>
            {
                site.InitBuildingState();
                site.Tapped();
            })),
        ],
    };

    /// <summary>Waits to be built, with its bubble.</summary>
    static void Site(Action<Component_LeafConstructible> show)
    {
        if (DrawnObject.CreateInFreeCell("Leaf_Spring_5").Result.Alive()?.Node.Get<Component_LeafConstructible>() is not { } site) return;

        site.WaitingForActivate();
        CameraManager.Instance.CenterAt(site.leafActivityObj.Position2D);
        DelayInvoke.DelayDo(() => show(site), 0.5f);
    }
}
