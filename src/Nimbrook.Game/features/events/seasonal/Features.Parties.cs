namespace Nimbrook;

public static partial class Features
{
    static Feature Parties() => new()
    {
        Tables = [new("Lantern Night", Halloween2024Manager.Instance.LoadSheets), new("the Harvest Feast", Thanksgiving2024Manager.Instance.LoadSheets), new("what the parties sell", ListenToPurchases)],
        HasSome = static kind => AllParties.FirstOrDefault(party => kind.PrefabName.StartsWith($"Elf_{party.Names.Party}_", StringComparison.Ordinal))?.Names.Text("title"),
        Buttons =
        [
            .. ButtonsOf(Halloween2024Manager.Instance, "BtnPos_HalloweenActivity", "party_jar", "BtnPos_HalloweenPack", "head_elf_gourd"),
            .. ButtonsOf(Thanksgiving2024Manager.Instance, "BtnPos_ThanksgivingActivity", "head_elf_straw", "BtnPos_ThanksgivingPack", "head_elf_feather"),
        ],
        Goods =
        {
            [nameof(GoodsType.HalloweenHammer)] = static (hammers, from) => Halloween2024Manager.Instance.GainHammer(hammers.goodsCount, $"reward_{from}"),
            [nameof(GoodsType.ThanksgivingHammer)] = static (hammers, from) => Thanksgiving2024Manager.Instance.GainHammer(hammers.goodsCount, $"reward_{from}"),
        },
        Dress = static () => Halloween2024Manager.Instance.IsReady ? new("baby.head~bee_hat", "dress_bow") : Thanksgiving2024Manager.Instance.IsReady ? new("baby.head~hat_pot", "dress_bow") : null,
        NewDay = LookAtParties,
        EveryMinute = static () => { foreach (var party in AllParties) party.TryInit(); },
        ReadMarks = ReadParties,
        GameReloaded = ReadParties,
        Tools =
        [
            new("Lantern Night now", FirstLanternNight), new("Harvest Feast now", Thanksgiving2024Manager.Instance.BeginNow),
            new("thirty hammers for each party", GiveHammers),
        ],
        Gallery =
        [
            .. AllParties.SelectMany(static party => new[] { party.Names.ActivityPanel, party.Names.HammerPanel, party.Names.TaskPanel, party.Names.PackPanel }.Select(panel => InGallery(party, panel))),
        ],
    };

    static void ReadParties()
    {
        foreach (var party in AllParties) party.ReloadFromSave();
    }

    /// <summary>With its lesson.</summary>
    static void FirstLanternNight()
    {
        UI_TutorManager.Instance.UpdateTutorState(TutorStep.Tip_HalloweenActivity, true);
        Halloween2024Manager.Instance.BeginNow();
    }

    static void GiveHammers()
    {
        foreach (var party in AllParties) party.GainHammer(30, "developer");
    }

    static GalleryPanel InGallery(JarActivity party, string panel) => new(panel[(panel.LastIndexOf('/') + 1)..], () =>
    {
        Begin(party.BeginNow, panel);
        GiveHammers();
    });

    static void Begin(Action party, string panel)
    {
        party();
        UIManager.Instance.OpenUIPanel(panel);
    }

    static IEnumerable<JarActivity> AllParties => [Halloween2024Manager.Instance, Thanksgiving2024Manager.Instance];

    static HudButton[] ButtonsOf(JarActivity party, string name, string icon, string packs, string iconOfPacks) =>
    [
        new(name, HudRow.Offers)
        {
            Shelf = Shelf.Events,
            Order = 3,
            Icon = icon,
            Tapped = party.OpenPanel_Activity,
            Shows = place => place.IsAHomeArea && party.IsReady,
            News = () => party.Waiting > 0 ? HudButton.Mark : party.GetHammerAmount > 0 ? HudButton.New : 0,      // hammers are there to be played with
            Take = party.TakeAll,
            Ends = party.GetEndTime,
        },
        Icon_BasePack.Of(packs, 12, iconOfPacks, party.OpenPanel_Pack, () => party.IsReady && !GameCfgC.IsBlockPayment() && party.GetValidPacks().Count > 0, party.GetEndTime),
    ];

    static void LookAtParties()
    {
        foreach (var party in AllParties) party.Look();
    }

    static void ListenToPurchases()
    {
        foreach (var party in AllParties) Billing.OnPaySuccessAction += party.OnBuySuccess;
    }
}
