/*
 * Lets the player try clothes on the baby, buy them and keep them. clothesMap is what the figure
 * wears in this panel, and the wardrobe's SaveWearList is what it wears for good; KeptAfter works
 * out the second from the first, and PutBack dresses the figure from the second. A tap on a card
 * changes the figure, saves at once if the piece can be worn for good, and then updates buttons
 * and marks. Choosing a tab drops whatever was only tried on.
 */
namespace Nimbrook;

/// <summary>The wardrobe. All that is open can be tried on; the baby's own pieces stay on at home, too.</summary>
public sealed class UIPanelChangeClothes : UIPanelBase
{
    const int Suits = 0, FirstTab = 1;
    /// <summary>
    /// Added to the stars so that the groups sort apart: with 5 stars, an owned piece scores 20005,
    /// an open one 10005 and a locked one 5. This holds as long as openStar stays below 10000.
    /// </summary>
    const int OwnedFirst = 20000, OpenFirst = 10000;

    /// <summary>
    /// The index is the tab. The first entry is empty because the tab of suits gets its list from
    /// GetSuitShowList.
    /// </summary>
    static readonly ClothesTypeID[][] kinds = [
        [], [ClothesTypeID.Glasses, ClothesTypeID.Hat], [ClothesTypeID.Shirt], [ClothesTypeID.Trousers], [ClothesTypeID.Overalls], [ClothesTypeID.Stockings],
        [ClothesTypeID.Cloak]];

    public UI_ClothTab[] tips = [];
    public Node cards = null!, PreviewClothesItem = null!, TouchSaveObj = null!, TouchBuyContainer = null!, empty = null!;
    public ScrollView scrollView = null!;
    public UI_ChangeClothesItem card = null!;
    public Image TouchBuyCostType = null!;
    public Label TouchBuyCostLable = null!;
    public Component_RigelBabyClothes RigelBabyClothes = null!;
    public Component_RigelBabyAnimator baby = null!;

    readonly List<UI_ChangeClothesItem> clothesItemsArray = [];
    readonly Dictionary<ClothesTypeID, ClothesChangeInfo> clothesMap = [];      // what it wears here
    int selectIndex;
    string previewSuitID = "";                          // the suit that was tried on as a whole
    /// <summary>
    /// The piece that the buy button stands for, or null when none is on offer.
    /// UpdateBabySaveOrBuyButton sets it along with the button.
    /// </summary>
    ClothesChangeInfo? toBuy;

    static ClothesChangeManager Wardrobe => ClothesChangeManager.Instance;

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Custom, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        for (int i = 0; i < tips.Length; i++)
        {
            // Each lambda needs its own copy; i is shared by the whole loop and would be
            // tips.Length by the time of a tap.
            int tab = i;
            tips[i].InitPanel(() => SelectTipView(tab));
        }
    }

    public override void OnRefresh() => SelectTipView(FirstTab);

    void SelectTipView(int tab)
    {
        // Figure and map are emptied together, and before PutBack, which leaves out own pieces
        // that conflict with something still in the map.
        RigelBabyClothes.TakeOffAllClothes();
        clothesMap.Clear();
        PutBack();
        previewSuitID = "";
        selectIndex = tab;
        for (int i = 0; i < tips.Length; i++) tips[i].SetBtnState(i == tab);
        ShowCards(GetClothesList(tab));
        UpdateBabySaveOrBuyButton(null);
    }

    static List<ClothesChangeInfo> GetClothesList(int tab) => tab == Suits ? Wardrobe.GetSuitShowList() : SortClothesInfoList(Wardrobe.GetMergeList(kinds[tab]));

    public static List<ClothesChangeInfo> SortClothesInfoList(List<ClothesChangeInfo> pieces) =>
        [.. pieces.OrderByDescending(static piece => piece.openStar + (piece.IsBuyUsed ? OwnedFirst : piece.IsUnLock ? OpenFirst : 0))];

    void ShowCards(List<ClothesChangeInfo> pieces, bool ofSuit = false)
    {
        foreach (var old in clothesItemsArray) old.Node.Destroy();
        clothesItemsArray.Clear();
        PreviewClothesItem.IsOn = ofSuit;
        foreach (var piece in pieces)
        {
            clothesItemsArray.Add(card.Node.Copy(cards).Get<UI_ChangeClothesItem>()!);
            clothesItemsArray[^1].InitData(piece, this);
        }
        empty.IsOn = pieces.Count == 0;
        ShowWorn();
        scrollView.ToStart();
    }

    void ShowWorn() { foreach (var item in clothesItemsArray) item.Select(IsWearClothes(item.Piece)); }

    public void Event_ClickClothes(ClothesChangeInfo piece)
    {
        // The entries from GetSuitShowList leave clothType at its default, SuitDisplay. They can't
        // be worn; a tap opens the pieces of the suit instead.
        if (piece.clothType == ClothesTypeID.SuitDisplay) { ShowCards(Wardrobe.GetSuitListById(piece.suitId), ofSuit: true); return; }

        // Read before anything changes, as the buttons below still need to know which way the tap
        // went.
        bool comesOff = IsWearClothes(piece);
        if (comesOff) TakeOffClothes(piece);
        else if (!piece.IsUnLock) { TellStars(piece); return; }
        else
        {
            WearClothes(piece);
            baby.OnRandomPlay();
        }
        // This has to come before PutBack. When an own hat is taken off, KeptAfter leaves it out
        // of the worn list; the other way round, PutBack would find it there and put it on again.
        if (piece.IsCanWear) Wardrobe.SaveClothesList(KeptAfter(piece));
        PutBack();
        UpdateBabySaveOrBuyButton(comesOff ? null : piece);
        ShowWorn();
    }

    /// <summary>What the baby has on of its own, and what it had on below things that are only tried on.</summary>
    List<ClothesChangeInfo> KeptAfter(ClothesChangeInfo? tapped)
    {
        // The tapped piece counts even if it isn't owned, because Event_TouchBuy asks for the list
        // before the purchase is made.
        var own = clothesMap.Values.Where(piece => piece.IsCanWear || piece == tapped).ToList();
        // Say the baby has its own hat and shirt, and a shirt it doesn't own is tried on. own is
        // then just the hat, nothing in it conflicts with the old shirt, and so hat and old shirt
        // are both kept.
        return [.. own, .. Wardrobe.SaveWearList.Where(old => old != tapped && !IsUnder(old, own))];
    }

    /// <summary>Where nothing is tried on any more, the baby has its own on again.</summary>
    void PutBack()
    {
        foreach (var own in Wardrobe.SaveWearList)
            if (!IsUnder(own, clothesMap.Values)) WearClothes(own);
    }

    static bool IsUnder(ClothesChangeInfo piece, IEnumerable<ClothesChangeInfo> others) => others.Any(other => ClothesChangeManager.ClothesIDConflict(other.clothType, piece.clothType));

    static void TellStars(ClothesChangeInfo piece) =>
        UIManager.Show(
            ModalGeneric1ButtonDefinition.Presets.Simple1Button(
                LanguageManager.GetText("Dialogs/Chest_Room_Locked"), LanguageManager.GetText("BabyTask/NeedStar").With(piece.openStar)),
            UILayer.PopupFront, hideOpenUI: false);

    /// <summary>The whole suit, also what isn't open yet. Once more, and the baby has its own on again.</summary>
    public void Event_ClickPreview()
    {
        // No cards means no suit to try on. The first card is enough to name the suit, as the
        // cards here all come from one.
        if (clothesItemsArray is not [{ Piece.suitId: var suit }, ..]) return;

        bool isOn = previewSuitID == suit;
        foreach (var item in clothesItemsArray)
            if (isOn) TakeOffClothes(item.Piece);
            else WearClothes(item.Piece);
        previewSuitID = isOn ? "" : suit;
        if (isOn) PutBack();
        else baby.OnRandomPlay();
        // One piece is offered at a time: the first of the suit that is open but not paid for.
        UpdateBabySaveOrBuyButton(isOn ? null : clothesItemsArray.Find(static item => item.Piece is { IsUnLock: true, IsBuyUsed: false }).Alive()?.Piece);
        ShowWorn();
    }

    /// <summary>
    /// Compares the objects themselves, which works because the wardrobe's lists all give out the
    /// same instances from AllClothesDict.
    /// </summary>
    bool IsWearClothes(ClothesChangeInfo piece) => clothesMap.GetValueOrDefault(piece.clothType) == piece;

    void WearClothes(ClothesChangeInfo piece)
    {
        // A copy, since TakeOffClothes removes entries from the map during the loop.
        foreach (var other in clothesMap.Values.ToArray())
            if (ClothesChangeManager.ClothesIDConflict(piece.clothType, other.clothType)) TakeOffClothes(other);
        // The map only takes the piece if Wear says it worked, so a piece that couldn't be put on
        // isn't marked or saved as worn.
        if (RigelBabyClothes.Wear(piece.ClothesParts)) clothesMap[piece.clothType] = piece;
    }

    void TakeOffClothes(ClothesChangeInfo piece)
    {
        // Another piece of the same kind may be on by now, and its entry must stay.
        if (!IsWearClothes(piece)) return;

        RigelBabyClothes.TakeOff(piece.ClothesParts);
        clothesMap.Remove(piece.clothType);
    }

    void UpdateBabySaveOrBuyButton(ClothesChangeInfo? piece)
    {
        toBuy = piece is { IsUnLock: true, IsBuyUsed: false } ? piece : null;
        TouchBuyContainer.IsOn = toBuy != null;
        // Saving is offered only when nothing is for sale and the figure has on an owned piece
        // that the worn list lacks.
        TouchSaveObj.IsOn = toBuy == null && clothesMap.Values.Any(static worn => worn.IsCanWear && !Wardrobe.SaveWearList.Contains(worn));      // a suit that was put on as a whole
        if (toBuy != null) (TouchBuyCostLable.Text, TouchBuyCostType.PictureName) = ($"{toBuy.costNumber:N0}", UI_ChangeClothesItem.IconOf(toBuy.costType));
    }

    public void Event_TouchBuy()
    {
        if (toBuy is not { IsBuyUsed: false } piece || !Currencies.CanAffordOrTip(piece.costType, piece.costNumber, useInfoText: false)) return;
        if (!Wardrobe.TryBuy(piece, KeptAfter(piece))) return;

        AudioPlayer.PlaySound("SFX_QuestComplete");
        baby.OnRandomPlay();
        // The price goes from the bought card. The marks are set again by ShowWorn afterwards.
        foreach (var item in clothesItemsArray) item.InitData(item.Piece, this);
        ShowWorn();
        // The piece is owned now, so this clears toBuy and decides afresh whether there is
        // something to save.
        UpdateBabySaveOrBuyButton(piece);
    }

    public void Event_TouchSave()
    {
        // With null no piece is singled out: owned ones stay, and those only tried on are left
        // out.
        Wardrobe.SaveClothesList(KeptAfter(null));
        UpdateBabySaveOrBuyButton(null);
        Toast.ShowTip("Dialogs/CloudSave_Upload_SaveSuccess", InfoTextColorID.Blue, Toast.TextTypeID.LocKey);
    }
}
