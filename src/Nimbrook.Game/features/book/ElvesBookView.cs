namespace Nimbrook;

/// <summary>The book of brooklings: on the right all ages of a breed, on the left one of them, large.</summary>
public sealed partial class ElvesBookView : PopupUIBase
{
    const int TabHeight = 102;                          // for a thumb
    const int AgesShown = 4;
    const float SecondsToSeeMerge = 0.25f;

    static string openBreed = "";                       // the book opens where it was closed
    static MatchObjectDefinition? asked;                // … or at this page

    public Node tabContainer = null!, contentContainer = null!, mergeButton = null!, namePlate = null!, earlier = null!, later = null!, first = null!;
    public ScrollView tabView = null!;
    public Label titleLabel = null!, discoveriesLabel = null!, kindName = null!, kindDescription = null!, glow = null!, skill = null!, atHome = null!, ownName = null!, energy = null!, mergeLabel = null!;
    public Label breedName = null!, agesFound = null!, dragonPowerLabel = null!;
    public Slider discoveries = null!;
    public Component_Vexa_DrawnObjectIcon figure = null!;
    public ElvesBookItemView egg = null!;
    public Component_UploadLocalPic ownPicture = null!;

    readonly List<ElvesBookTabView> tabs = [];
    readonly List<ElvesBookItemView> items = [];
    ElvesBreed breed = null!;
    MatchObjectDefinition? chosen;
    int member;                                         // which of those who are here

    public static void OpenAt(MatchObjectDefinition kind)
    {
        Lessons.Deed(TutorStep.Tip_DragonBook);             // he has found it
        asked = kind;
        UIManager.Show(Consts.UIPanel_ElvesBook);
    }

    public override void InitPanel()
    {
        base.InitPanel();
        ListenToMask();
        figure.Node.On().Tapped = _ => { if (figure.DrawnObj.Alive() is Being shown) MonsterAnim.Play(shown, "happy"); };
        egg.Tapped = Choose;
    }

    /// <summary>Who buys eggs sees what he has.</summary>
    public override void OnShowBegin() => SetPurse(true);
    public override void OnHideBegin() => SetPurse(false);

    static void SetPurse(bool front)
    {
        if (UIPanel_MainPanel.Current is not { } panel) return;

        panel.SetFront("Coins", front);
        panel.SetFront("Gems", front);
    }

    public override void OnRefresh()
    {
        ElvesBook.Update();
        var breeds = ElvesBook.Breeds;
        var breed = asked == null ? null : ElvesBreed.Of(asked);
        Open(breed ?? FirstToOpen(breeds), breed == null ? null : asked);
        asked = null;
    }

    /// <summary>Where most can be merged, and the oldest; else where the book was closed.</summary>
    static ElvesBreed FirstToOpen(List<ElvesBreed> breeds)
    {
        var ready = breeds.SelectMany(static breed => breed.Ages.Select(kind => (Breed: breed, Size: ElvesBook.MergeSize(kind), kind.ItemLevel))).Where(static one => one.Size > 0);
        return ready.OrderByDescending(static one => (one.Size, one.ItemLevel)).FirstOrDefault().Breed ?? breeds.Find(static one => one.Id == openBreed) ?? breeds[0];
    }

    void Open(ElvesBreed which, MatchObjectDefinition? chosen)
    {
        breed = which;
        openBreed = which.Id;
        if (ElvesBook.IsDiscovered(which)) ElvesBook.SetSeen(which);
        ShowTabs();
        ShowAges();
        Choose(chosen ?? breed.Ages.FindLast(static kind => ElvesBook.MergeSize(kind) > 0) ?? breed.Ages.FindLast(static kind => !kind.IsEgg && ElvesBook.CountOf(kind) > 0)
            ?? breed.Ages.FindLast(ElvesBook.IsKnown) ?? breed.Ages[0]);
    }

    /// <summary>Whom the player hasn't met yet is a shadow. The bar below tells how many ages he knows of the others.</summary>
    void ShowTabs()
    {
        var breeds = ElvesBook.Breeds;
        for (int i = 0; i < Math.Max(breeds.Count, tabs.Count); i++)
        {
            if (i == tabs.Count) tabs.Add(PrefabDB.Find("Prefabs/Vexa/GameUI/UI_ElvesBook_Tab")!.Create(tabContainer).Get<ElvesBookTabView>()!);
            tabs[i].Node.IsOn = i < breeds.Count;
            if (i == breeds.Count) break;

            tabs[i].Node.Position = new(0, -i * TabHeight, 0);
            tabs[i].Show(breeds[i], isOpen: breeds[i] == breed, tapped: TabTapped);
        }

        var everybody = ElvesBreed.All.Where(ElvesBook.IsDiscovered).SelectMany(static one => one.Ages).Where(static kind => !kind.IsEgg).ToList();
        int found = everybody.Count(ElvesBook.IsKnown);
        dragonPowerLabel.Text = Globals.FormatWithCommas(DrawnObject.TotalDragonPower);
        discoveriesLabel.Text = Say("Found", found, everybody.Count);
        discoveries.Value = (float)found / Math.Max(1, everybody.Count);
    }

    void TabTapped(ElvesBreed one)
    {
        if (ElvesBook.IsDiscovered(one)) Open(one, chosen: null);
        else UIManager.ShowUIFloatingText(WayToNext(one));
    }

    void ShowAges()
    {
        var ages = breed.Ages.FindAll(static kind => !kind.IsEgg);
        while (items.Count < Math.Min(ages.Count, AgesShown))
        {
            var made = PrefabDB.Find("Prefabs/Vexa/GameUI/UI_ElvesBook_Item")!.Create(contentContainer).Get<ElvesBookItemView>()!;
            (made.Tapped, made.MergeTapped) = (Choose, AskToMerge);
            items.Add(made);
        }
        for (int i = 0; i < items.Count; i++)
        {
            items[i].Node.IsOn = i < ages.Count;
            if (i < ages.Count) items[i].Show(ages[i], i == 0 ? breed.Ages[0] : ages[i - 1], breed);
        }
        egg.Show(breed.Ages[0], null, breed);
        ShowEggOffer();
        breedName.Text = breed.Name;
        agesFound.Text = Say("Of", ages.Count(ElvesBook.IsKnown), ages.Count);
    }

    void Choose(MatchObjectDefinition kind)
    {
        if (kind != chosen) member = 0;
        chosen = kind;
        foreach (var item in items) item.SetChosen(kind);
        egg.SetChosen(kind);

        bool isKnown = ElvesBook.IsKnown(kind);
        figure.Show(kind.PrefabName);
        if (figure.DrawnObj is { m_root: { } root }) Silhouette.Set(root, !isKnown);
        kindName.Text = isKnown ? kind.Name : LanguageManager.GetText("Dialogs/DragonBook_QuestionMarks");
        kindDescription.Text = isKnown ? kind.DescriptionShort_Base : WayToNext(breed);
        glow.Text = Say("Glow", kind.DragonPower);
        skill.Text = LanguageManager.GetText(kind is MonsterDefinition creature ? $"Script/DragonType_{creature.MonsterType}" : "ElvesBook/Egg");
        atHome.Text = Say("Here", ElvesBook.CountOf(kind));
        first.IsOn = Hatching.First.Kind == kind.PrefabName;
        ownPicture.SetMonsterDef(kind);
        int size = ElvesBook.MergeSize(kind);
        mergeButton.IsOn = size > 0;
        mergeLabel.Text = LanguageManager.GetText("ElvesBook/Merge").With(size);
        ShowMember();
    }

    /// <summary>How somebody new of a breed comes, whichever of its shadows is asked.</summary>
    static string WayToNext(ElvesBreed breed) =>
        breed.Ages.Find(static kind => !ElvesBook.IsKnown(kind)) is { } next && GoalText.WayTo(next) is { } way ? way : LanguageManager.GetText("ElvesBook/Unknown");

    /// <summary>Each has a name of its own.</summary>
    void ShowMember()
    {
        var members = ElvesBook.Members(chosen!);
        var one = members.Count == 0 ? null : members[member %= members.Count] as Monster;
        namePlate.IsOn = one;
        earlier.IsOn = later.IsOn = one && members.Count > 1;
        energy.Node.Parent!.IsOn = one is { Tires: true };
        if (!one) return;

        ownName.Text = one.FirstName != "" ? one.FirstName : LanguageManager.GetText("Script/TapToSetName");
        energy.Text = $"{one!.m_workCapacityLeft}";
    }

    /// <summary>With this one everything began.</summary>
    public void FirstTapped()
    {
        if (figure.DrawnObj.Alive() is not Monster picture) return;

        first.IsOn = false;                                 // until the page is opened again
        Hatching.Show(picture, () => kindDescription.Text = string.Format(LanguageManager.GetText("Hatch/Name"), Hatching.First.Name));
    }

    public void EarlierTapped() => Turn(ElvesBook.CountOf(chosen!) - 1);
    public void LaterTapped() => Turn(1);

    void Turn(int by)
    {
        member += by;
        figure.Punch();
        ShowMember();
    }

    public void RenameTapped()
    {
        if (ElvesBook.Members(chosen!).ElementAtOrDefault(member) is Monster one)
            UIManager.Show(new SetDragonNamePopupDefinition(isFirstDragon: false, one, _ => ShowMember()), UILayer.PopupFront, hideOpenUI: false);
    }

    public void MergeTapped() => AskToMerge(chosen!);

    /// <summary>Five are the best that can be had. Whoever lacks just one may want to wait for it.</summary>
    static void AskToMerge(MatchObjectDefinition kind)
    {
        if (ElvesBook.MergeSize(kind) == ElvesBook.Many || ElvesBook.CountOf(kind) < ElvesBook.Many - 1) { Merge(kind); return; }

        string size = ElvesBook.MergeSize(kind).ToString();
        string body = LanguageManager.GetText("Script/Dialog_ConfirmMerge_Body").Replace("{N}", size).Replace("{PLURAL}", kind.NamePlural);
        UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            LanguageManager.GetText("Script/MergeN").Replace("{N}", size), body,
            LanguageManager.GetText("Script/Button_Merge"), LanguageManager.GetText("Script/Button_Cancel"), () => Merge(kind)), UILayer.PopupFront, hideOpenUI: false);
    }

    /// <summary>The book closes, for it is worth seeing.</summary>
    static void Merge(MatchObjectDefinition kind)
    {
        var leader = ElvesBook.Merge(kind);
        UIManager.Instance.CloseAllUI();
        if (leader == null) return;

        var place = leader.Position2D;                      // it is gone by the time somebody looks
        DelayInvoke.DelayDo(() => { if (!Game.IsFlyDragonToUnFog && CameraManager.Instance.Alive() is { isLocked: false } camera) camera.SwoopTo(place); }, SecondsToSeeMerge);
    }

    static string Say(string key, int first, int second = 0) => LanguageManager.GetText("ElvesBook/" + key).With(first, second);
}
