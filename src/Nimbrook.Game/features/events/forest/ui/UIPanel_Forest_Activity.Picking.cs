namespace Nimbrook;

// What a pick shows. Everything in it has happened before: the run is stored, and whoever closes the game now goes on behind it.
public sealed partial class UIPanel_Forest_Activity
{
    const int Hushling = -1;
    const float SecondsOfBreath = 1.1f, SecondsAfterHushling = 1.5f, SecondsBetweenReveals = 0.1f, SecondsAfterReveals = 0.9f, SecondsForClip = 3;

    // From the template.
    public List<ForestBoxItem> boxItemList = [];
    public List<Node> boxPosList1 = [], boxPosList2 = [], boxPosList3 = [];     // of a fresh level; the picked one and the others; those for a second pick
    public Node obj_monster = null!, obj_monsterShowParticle = null!, obj_btnFree = null!, obj_btnGem = null!, obj_btnVideo = null!, obj_loadingAd = null!, obj_noAd = null!;
    public Node obj_reviveTip1 = null!, obj_reviveTip2 = null!, obj_openAgain = null!;
    public Label lab_reviveCost = null!;
    public Grid grid_btns = null!;

    int selectedBoxIndex, secondBoxIndex;               // the same one until there is a second pick

    ForestLoot? LootOf(int index) => Shown.rewardLootList.ElementAtOrDefault(index);

    void BoxItemsReady()
    {
        for (int i = 0; i < boxItemList.Count; i++)
        {
            ChangeParent(boxPosList1[i], boxItemList[i].Node, posStay: false);
            boxItemList[i].Reset(LootOf(i), secondMonster: false, secondLucky: false);
        }
    }

    /// <summary>The first chest has gone; the three others can be bought. They stand where they stood: under the finger that has just tapped lies nothing that costs gems.</summary>
    void BoxItemReadyOfLucky()
    {
        PutThree(secondLucky: true);
        obj_openAgain.IsOn = obj_gem.IsOn = true;
    }

    void PutThree(bool secondLucky)
    {
        int place = 0;
        for (int i = 0; i < boxItemList.Count; i++)
        {
            if (i == selectedBoxIndex)
            {
                boxItemList[i].Node.IsOn = false;
                continue;
            }
            ChangeParent(secondLucky ? boxPosList1[i] : boxPosList3[place++], boxItemList[i].Node, posStay: false);
            boxItemList[i].Reset(LootOf(i), !secondLucky, secondLucky);
        }
    }

    static void ChangeParent(Node parent, Node child, bool posStay)
    {
        child.Attach(parent, keepWorld: posStay);
        if (!posStay) child.Position = Vector3.Zero;
    }

    /// <param name="second">Paid for on a safe level, or after a hushling.</param>
    void OnBoxOpenCallBack(int index, bool second)
    {
        bool isBought = second && Shown.IsSafeLevel;
        if (isBusy || isBought && !Wood.BuySecondChest()) return;

        int answer = isBought ? ForestManager.SecondChest : Wood.CompleteCurLevel(second);
        isBusy = true;
        secondBoxIndex = index;
        if (!second) selectedBoxIndex = index;
        obj_openAgain.IsOn = obj_gem.IsOn = false;

        int place = 1;
        for (int i = 0; i < boxItemList.Count; i++)
        {
            if (i == selectedBoxIndex && second) continue;

            ChangeParent(boxPosList2[i == index ? 0 : place++], boxItemList[i].Node, posStay: true);
            boxItemList[i].Act_AfterSelect(i == index, answer == ForestManager.Hushling);
        }
        Run(AfterOpenBox(answer));
    }

    IEnumerator<Wait> AfterOpenBox(int answer)
    {
        RefreshGoalOfCurLevel();
        if (answer == ForestManager.Hushling)
        {
            yield return Wait.Seconds(SecondsAfterHushling);
            AudioPlayer.PlaySound("Lower_Lose");
            isBusy = false;
            ShowHushling();
            yield break;
        }

        yield return Wait.Seconds(SecondsOfBreath);
        var flight = FlyToBasket(boxItemList[answer == ForestManager.SecondChest ? secondBoxIndex : selectedBoxIndex].Node, Wood.LastRewardData);
        if (answer == ForestManager.FirstOfTwo)
        {
            yield return Wait.For(flight);
            yield return Wait.For(OfferSecond());
        }
        else
        {
            Run(flight);                                // meanwhile the others show what they hold
            yield return Wait.For(RevealAndGoOn());
        }
    }

    IEnumerator<Wait> FlyToBasket(Node chest, (string Name, int Count)? won)
    {
        const float rise = 0.2f, fly = 0.4f;
        Tween.MoveBy(chest, new(-150, 20, 0), rise).With(Ease.OutSine);
        Tween.Scale(chest, new(1.2f, 1.2f, 1), rise).With(Ease.OutSine);
        yield return Wait.Seconds(rise + 0.1f);
        Tween.Move(chest, FlyEndPos.WorldPosition, fly, world: true).With(Ease.InSine);
        Tween.Scale(chest, new(0.3f, 0.3f, 1), fly).With(Ease.InSine);
        yield return Wait.Seconds(fly);
        chest.IsOn = false;
        Tween.PunchScale(FlyEndPos, new(0.3f, 0.3f, 0), 0.4f);
        if (won is var (name, count)) AddReward(name, count);
    }

    IEnumerator<Wait> OfferSecond()
    {
        foreach (var chest in boxItemList)
        {
            if (chest.mIndex == selectedBoxIndex) continue;

            ChangeParent(boxPosList1[chest.mIndex], chest.Node, posStay: true);
            chest.Act_ExtraOpen();
        }
        yield return Wait.Seconds(0.5f);
        obj_openAgain.IsOn = obj_gem.IsOn = true;
        isBusy = false;
    }

    /// <summary>No second chest.</summary>
    public void Click_Continue()
    {
        if (isBusy || !Shown.IsSafeLevel || Shown.index != Wood.CurForestLevel) return;

        isBusy = true;
        Wood.LeaveSafeLevel();
        obj_openAgain.IsOn = obj_gem.IsOn = false;
        secondBoxIndex = selectedBoxIndex;
        foreach (var chest in boxItemList) chest.Rest();
        Run(RevealAndGoOn());
    }

    /// <summary>What the others held: perhaps a hushling, perhaps something great.</summary>
    IEnumerator<Wait> RevealAndGoOn()
    {
        var others = boxItemList.Where(chest => chest.Node.IsOn && chest.mIndex != selectedBoxIndex && chest.mIndex != secondBoxIndex).ToList();
        var drawn = Wood.GetOpenIndexByLevel(Shown.index) ?? [];
        int hushling = Shown.index == 1 || Wood.IsCurlevelSafe || Shown.IsSafeLevel ? Hushling : Globals.RandomInt(0, others.Count - 1);
        int lucky = Wood.HasGetLuckyReward ? -1 : Globals.RandomInt(0, others.Count - 1);
        var contents = boxItemList.Where(chest => !drawn.Contains(chest.mIndex)).Select((chest, i) => chest.GetShowReward(i == lucky)).ToList();
        ConfusionRewardList(contents);
        if (others.Count > 2) (others[1], others[2]) = (others[2], others[1]);
        for (int i = 0, next = 0; i < others.Count; i++)
        {
            yield return Wait.Seconds(SecondsBetweenReveals);
            others[i].ShowReward(i != hushling && next < contents.Count ? contents[next++] : "");
        }
        yield return Wait.Seconds(SecondsAfterReveals);
        yield return Wait.For(NextLevel());
    }

    /// <summary>Not always in the order of the chests.</summary>
    static void ConfusionRewardList(List<string> list)
    {
        if (list.Count < 2) return;

        int roll = Globals.RandomInt(0, 9), swapped = list.Count > 2 ? roll switch { <= 3 => -1, <= 6 => 1, _ => 0 } : roll < 6 ? -1 : 0;
        if (swapped >= 0) (list[swapped], list[^1]) = (list[^1], list[swapped]);
    }

    /// <summary>It startled, and is as startled itself.</summary>
    void ShowHushling()
    {
        foreach (var chest in boxItemList) chest.Node.IsOn = false;
        obj_monster.IsOn = obj_monsterShowParticle.IsOn = true;
        obj_monster.Scale = new(0.3f, 0.3f, 1);
        Tween.Scale(obj_monster, Vector3.One, 0.45f).With(Ease.OutBack);
        lab_reviveCost.Text = $"{Wood.GetReviveCost()}";

        bool isFree = UI_TutorManager.Instance.HasPresent(TutorStep.Tip_Rebirth), hasClip = !isFree && Wood.ReviveTimes == 0 && Wood.CanVideoRevive;
        obj_btnFree.IsOn = isFree;
        obj_btnGem.IsOn = obj_gem.IsOn = !isFree;
        obj_btnVideo.IsOn = obj_reviveTip2.IsOn = hasClip;
        obj_reviveTip1.IsOn = !hasClip;
        grid_btns.Arrange();
        if (UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_Rebirth)) UI_TutorManager.Instance.RunTutorWithTutorStep(TutorStep.Tip_Rebirth);
        if (hasClip) Run(LookForClip());
    }

    IEnumerator<Wait> LookForClip()
    {
        obj_noAd.IsOn = false;
        obj_loadingAd.IsOn = !AdManager.CanShowAD();
        if (obj_loadingAd.IsOn)
        {
            yield return Wait.Seconds(SecondsForClip);
            obj_loadingAd.IsOn = false;
            obj_noAd.IsOn = !AdManager.CanShowAD();
        }
        if (!obj_noAd.IsOn) QmAnalyticsHelper.FirebaseTrackEvent("forest_revival_video_show");
    }

    public void Click_Revive()
    {
        if (Wood.BuyRevive()) OfferNewPick();
    }

    public void Click_FreeRevive() => Revive(video: false);

    public void Click_VideoRevive()
    {
        QmAnalyticsHelper.FirebaseTrackEvent("forest_revival_video_click");
        if (obj_loadingAd.IsOn || obj_noAd.IsOn) return;

        AdManager.PlayAd(AdManager.ADTag.Default, () =>
        {
            QmAnalyticsHelper.FirebaseTrackEvent("forest_revival_video_success");
            Revive(video: true);
        });
    }

    void Revive(bool video)
    {
        if (Wood.SafeLevelCount != ForestManager.Met || !OfferClaim.Run(() =>
        {
            if (!video) UI_TutorManager.Instance.TakePresent(TutorStep.Tip_Rebirth);
            Wood.Revive(video);
        })) return;

        if (Node) OfferNewPick();
    }

    /// <summary>It sleeps. Three chests are left.</summary>
    void OfferNewPick()
    {
        obj_monster.IsOn = obj_monsterShowParticle.IsOn = obj_gem.IsOn = false;
        CheckSafeCount();
        PutThree(secondLucky: false);
        foreach (var chest in boxItemList.Where(chest => chest.mIndex != selectedBoxIndex))
        {
            chest.Node.IsOn = true;
            chest.Act_OpenAfterMonster();
        }
    }
}
