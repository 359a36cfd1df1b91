namespace Nimbrook;

/// <summary>One of the four chests. It trembles before it shows what it holds, and a tap counts once.</summary>
public sealed class ForestBoxItem : Component
{
    const string Opening = "animation";
    const float SecondsOfBreath = 0.56f;                    // until the lid flies open
    const float SecondsToShow = 0.3f, SecondsToMove = 0.5f, FirstPops = 0.1f, PopsApart = 0.2f, SecondsToPop = 0.4f;
    const float Dimmed = 0.6f;

    // From the template.
    public Clips rigel_general = null!, rigel_lucky = null!;
    public Image closed = null!, open = null!;              // of the coloured one
    public Node obj_gemCost = null!, obj_monster = null!, obj_particle = null!;
    public Label lab_gemCost = null!;
    public UICommonIconItem iconItem = null!;

    ForestLoot? mData;
    Action<int, bool>? openCallBack;
    bool readySencondClick, canPick;

    public int mIndex { get; private set; }

    static ForestManager Wood => ForestManager.Instance;
    static int Price => Wood.CurLevelData?.extraRewardPrice ?? 0;

    Clips curRigel => rigel_lucky.Node.IsOn ? rigel_lucky : rigel_general;

    public void InitData(int index, Action<int, bool> open) => (mIndex, openCallBack) = (index, open);

    /// <summary>Closed again, for the next level or for a second pick.</summary>
    /// <param name="secondMonster">It stays away until the hushling sleeps.</param>
    public void Reset(ForestLoot? data, bool secondMonster, bool secondLucky)
    {
        StopRoutines();
        mData = data;
        readySencondClick = secondMonster || secondLucky;
        obj_particle.IsOn = false;
        rigel_lucky.Node.IsOn = data is { rarity: not ForestLootRarity.General };
        rigel_general.Node.IsOn = !rigel_lucky.Node.IsOn;
        if (data != null) (closed.PictureName, open.PictureName) = LookOf(data.rarity);
        curRigel.Stop(restPose: true);
        ShowPrice(secondLucky);
        iconItem.Node.Scale = obj_monster.Scale = new(0, 0, 1);
        canPick = true;
        Node.IsOn = !secondMonster;
        Tween.Stop(Node);
        Node.Scale = secondMonster ? Vector3.One : new(0, 0, 1);
        if (!secondMonster) Tween.Scale(Node, Vector3.One, SecondsToPop).With(Ease.OutBack).After(FirstPops + PopsApart * mIndex);
    }

    static (string Closed, string Open) LookOf(ForestLootRarity rarity) => rarity switch
    {
        ForestLootRarity.Epic or ForestLootRarity.Legendary or ForestLootRarity.Activity => ("chest_5", "chest_open_5"),
        ForestLootRarity.Rare => ("chest_4", "chest_open_4"),
        _ => ("chest_3", "chest_open_3"),
    };

    void ShowPrice(bool isSold)
    {
        obj_gemCost.IsOn = isSold;
        lab_gemCost.Text = $"{Price}";
    }

    /// <summary>The others only move aside.</summary>
    public void Act_AfterSelect(bool selected, bool monster)
    {
        Rest();
        obj_gemCost.IsOn = false;
        Tween.Move(Node, Vector3.Zero, SecondsToMove).With(Ease.OutSine);
        if (selected) Run(Open(monster ? "" : Wood.LastRewardData?.Name ?? "", Wood.LastRewardData?.Count ?? 0));
    }

    /// <summary>To be bought.</summary>
    public void Act_ExtraOpen()
    {
        ShowPrice(true);
        ComeBack();
    }

    /// <summary>For nothing: the hushling sleeps.</summary>
    public void Act_OpenAfterMonster() => ComeBack();

    void ComeBack()
    {
        canPick = false;
        Tween.Move(Node, Vector3.Zero, SecondsToMove).With(Ease.OutSine).Then(() =>
        {
            readySencondClick = true;
            canPick = true;
        });
    }

    public string GetShowReward(bool islucky) => mData?.GetShowReward(islucky) ?? "";

    /// <summary>What it would have held; nothing: the hushling.</summary>
    public void ShowReward(string name) => Run(Open(name == "" ? "" : ForestPrefabConfig.GetForestObjPrefabName(Wood.Theme, name), 0));

    /// <param name="count">0: it was not picked.</param>
    IEnumerator<Wait> Open(string thing, int count)
    {
        curRigel.Play(Opening);
        yield return Wait.Seconds(SecondsOfBreath);
        AudioPlayer.PlaySound("get_ingredients");
        if (thing == "")
        {
            Tween.Scale(obj_monster, Vector3.One, SecondsToShow).With(Ease.OutBack);
            yield break;
        }
        iconItem.InitIconAsync(thing, count);
        if (count == 0) iconItem.objNameLabel.Text = "";
        iconItem.Node.Get<Widget>()!.Alpha = count == 0 ? Dimmed : 1;
        obj_particle.IsOn = count > 0;
        Tween.Scale(iconItem.Node, count == 0 ? new Vector3(0.75f, 0.75f, 1) : Vector3.One, SecondsToShow).With(Ease.OutBack);
    }

    /// <summary>The others will show what they hold.</summary>
    public void Rest() => canPick = false;

    public void Event_Click()
    {
        if (!canPick) return;
        if (!readySencondClick || Price == 0) { openCallBack?.Invoke(mIndex, readySencondClick); return; }
        if (!Currencies.CanAffordOrTip(CurrencyID.Premium, Price, useInfoText: false)) return;

        UIManager.Instance.OpenUIPanel(
            Consts.UIPanel_Forest_GemConfirm, UILayer.Tip, hideOpenUI: false,
            success: panel => (panel as UIPanel_Forest_GemConfirm).Alive()?.SetCallBack(() => openCallBack?.Invoke(mIndex, true)));
    }
}
