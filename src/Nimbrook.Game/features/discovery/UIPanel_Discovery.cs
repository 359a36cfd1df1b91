using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

/// <summary>One kind, large, with its place in its chain: shown when its gift was taken, and whenever it is asked for in the book.</summary>
public sealed class UIPanel_Discovery : PopupUIBase, IModalDialog
{
    const float RoomForChain = 900, Step = 204;         // units: of the strip, of a member
    const float LargestMember = 0.56f;
    const string Cheer = "happy";

    public Component_Vexa_DrawnObjectIcon figure = null!, leftFriend = null!, rightFriend = null!;
    public Label labelName = null!, labelLevel = null!, itemDesc = null!, giftCount = null!, discoveredUnlockableCountLabel = null!;
    public Node m_itemGrid = null!, giftCard = null!, nextItemPanel = null!;
    public Image gift = null!;

    readonly List<UI_Discovery_new_Item> itemList = [];
    MatchObjectDefinition disDef = null!;

    /// <summary>The gift is what the player has just got in the book, or 0.</summary>
    public static void Open(MatchObjectDefinition kind, int gift) => UIManager.Show(new DiscoveryMenuDefinition(kind, gift), UILayer.PopupNear, hideOpenUI: false);

    public override void InitPanel()
    {
        InitAsPopup();
        leftFriend.Show(Consts.ElfPath_Dragon_Crimson_1);
        rightFriend.Show("Dragon_Green_1_Root");
    }

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var asked = (DiscoveryMenuDefinition)definition;
        Show(asked.Definition, asked.Gift);
    }

    void Show(MatchObjectDefinition kind, int amount)
    {
        disDef = kind;
        figure.Show(kind.PrefabName);
        figure.Punch();
        labelName.Text = kind.Name;
        labelLevel.Text = kind.HasDragonPower ? LanguageManager.GetText("ElvesBook/Glow").With(kind.DragonPower) : kind.GetVisibleLevelText();
        itemDesc.Text = $"{kind.DescriptionShort_Base}\n{GoalText.WayTo(kind)}".Trim();
        ShowChain();

        giftCard.IsOn = amount > 0;
        (gift.PictureName, giftCount.Text) = (Menu_ItemsDiscovered.Gift.Picture, amount.ToString());
        int waiting = Menu_ItemsDiscovered.WaitingHere;
        nextItemPanel.IsOn = waiting > 0;
        discoveredUnlockableCountLabel.Text = waiting.ToString();
        if (amount == 0) return;

        foreach (var friend in new[] { leftFriend, rightFriend })
            if (friend.DrawnObj.Alive() is Being being) MonsterAnim.Play(being, Cheer);
    }

    /// <summary>As large as the whole chain allows.</summary>
    void ShowChain()
    {
        var members = disDef.ChainObj!.Chain.OfType<MatchObjectDefinition>().ToList();
        UI_Discovery_new_Item.Fill(itemList, members, m_itemGrid, Tapped, members.Count);
        float scale = Math.Min(LargestMember, RoomForChain / (Step * members.Count));
        m_itemGrid.Scale = new(scale, scale, 1);
        foreach (var item in itemList)
        {
            item.itemName.Text = "";
            item.chosenObj.IsOn = item.ObjectDefinition == disDef;
        }
    }

    void Tapped(UI_Discovery_new_Item item)
    {
        int amount = item.TakeGift(out _);
        if (Menu_ItemsDiscovered.IsKnown(item.ObjectDefinition)) Show(item.ObjectDefinition, amount);
    }

    /// <summary>The next gift: of this chain, else of another one.</summary>
    public void ShowNextChainItems()
    {
        var waiting = Menu_ItemsDiscovered.KindsWaiting.ToList();
        if ((waiting.Find(kind => kind.ChainObj == disDef.ChainObj) ?? waiting.FirstOrDefault()) is not { } next) return;

        disDef = next;
        ShowChain();
        Tapped(itemList.Find(item => item.ObjectDefinition == next)!);
    }
}
