namespace Nimbrook;

public sealed class ModalDefinition_CloudLock(FogGroupID group) : ModalDialogDefinition("UIPanel_CloudLockInfo")
{
    public readonly FogGroupID group = group;
}

/// <summary>Shows the key that a locked mist wants. In events it also sends the least thing that fits, the nearest one.</summary>
public sealed class Modal_MysticCloudLock : PopupUIBase, IModalDialog
{
    public Component_Vexa_DrawnObjectIcon m_drawnIcon_Answer = null!;
    public Label Name = null!;
    public Node CheckBtn = null!, EventBtnGroup = null!, okay = null!;

    Cell? keyhole;
    Action? page;

    public static void Show(FogGroupID group)
    {
        if (Board.Instance.KeyOf(group) != null) UIManager.Show(new ModalDefinition_CloudLock(group));
    }

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var mist = ((ModalDefinition_CloudLock)definition).group;
        keyhole = CloudDungeon.FindKeyholeCellForFogId(mist);
        if ((keyhole.Alive()?.KeyObjectDefinition ?? Board.Instance.KeyOf(mist)) is not { } key) return;

        m_drawnIcon_Answer.Show(key.PrefabName);
        Name.Text = key.Name;
        page = Features.PagesOf(key).FirstOrDefault();
        (CheckBtn.IsOn, EventBtnGroup.IsOn) = (page != null && !Game.InAnEventArea, Game.InAnEventArea);
        okay.IsOn = !CheckBtn.IsOn && !EventBtnGroup.IsOn;
    }

    /// <summary>The book tells where it comes from.</summary>
    public void Event_CheckBtnClicked()
    {
        ClickCloseBtnEvent();
        page?.Invoke();
    }

    public void Event_PlaceBtnClicked()
    {
        if (keyhole is not { KeyObjectDefinition: { } key, Dead: false, Fogged: false }) { Refuse("UI/CloudLockInfo/NoLand_Tip"); return; }

        var free = DrawnObject.GetAllDrawnObjects().Where(one => one.AvailableForGeneralUse && keyhole.FitsKeyhole(one))
            .OrderBy(static one => one.Definition!.ItemLevel).ThenBy(one => Vector2.DistanceSquared(one.Position2D, keyhole.Center)).FirstOrDefault();
        if (free == null) { Refuse("UI/DemonIsland/NoElement_Tip"); return; }

        free.FlyToKeyObjAndUnlockFog(new(Board.Instance, keyhole.m_xIndex, keyhole.m_yIndex, key.WidthInTiles, key.HeightInTiles));
        ClickCloseBtnEvent();
    }

    static void Refuse(string why)
    {
        UIManager.ShowUIFloatingText(LanguageManager.GetText(why));
        AudioPlayer.PlaySound("SelectFault");
    }
}
