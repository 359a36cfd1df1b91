namespace Nimbrook;

public sealed class ModalDefinition_CloudLock(FogGroupID group) : ModalDialogDefinition("UIPanel_CloudLockInfo")
{
    public readonly FogGroupID group = group;
}

/// <summary>Shows the key that a locked mist wants. In events it also sends the nearest one.</summary>
public sealed class Modal_MysticCloudLock : PopupUIBase, IModalDialog
{
    public Component_Vexa_DrawnObjectIcon m_drawnIcon_Answer = null!;
    public Label Name = null!;
    public Node CheckBtn = null!, EventBtnGroup = null!;

    Cell? keyhole;
    Action? page;

    public static void Show(FogGroupID group)
    {
        if (CloudDungeon.FindKeyholeCellForFogId(group) != null) UIManager.Show(new ModalDefinition_CloudLock(group));
    }

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        keyhole = CloudDungeon.FindKeyholeCellForFogId(((ModalDefinition_CloudLock)definition).group);
        if (keyhole is not { KeyObjectDefinition: { } key }) return;

        m_drawnIcon_Answer.Show(key.PrefabName);
        Name.Text = key.Name;
        page = Features.PagesOf(key).FirstOrDefault();
        (CheckBtn.IsOn, EventBtnGroup.IsOn) = (page != null, Game.InAnEventArea);
    }

    /// <summary>The book tells where it comes from.</summary>
    public void Event_CheckBtnClicked()
    {
        ClickCloseBtnEvent();
        page?.Invoke();
    }

    public void Event_PlaceBtnClicked()
    {
        if (keyhole is not { KeyObjectDefinition: { } key }) return;
        if (keyhole.Dead || keyhole.Fogged) { Refuse("UI/CloudLockInfo/NoLand_Tip"); return; }

        var free = DrawnObject.GetDefObject(key.PrefabName)?.FindAll(static one => one.AvailableForGeneralUse).MinBy(one => Vector2.DistanceSquared(one.Position2D, keyhole.Center));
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
