namespace Nimbrook;

// What is seen and heard when a merge has given something. Wonders and grand nests are celebrated by the whole valley.
public partial class DrawnObject
{
    const float ZoomOnWonder = 3.5f, ZoomOnNest = 2;
    const float SecondsToHeadline = 2.5f, SecondsToPraise = 5, SecondsToMorePraise = 6.5f, SecondsToLastPraise = 8;

    void MatchCreated_HandleSpecialCelebrations()
    {
        MergeBlossom.Open(this);
        PlayMatchCreatedSound();
        var inside = HasCustomLoot ? CustomLootBundle : null;
        if (HasCategory(CategoryID.Wonders) || inside?.CheckContentsFor_Category_AndGetDef(CategoryID.Wonders) != null) Celebrate("Script/MadeWonder", ZoomOnWonder);
        else if ((HasCategory(CategoryID.Nests) && Definition!.ItemLevel == LootBundle.GrandNest ? Definition : inside?.CheckContentsFor_Tier2Nest_AndGetDef()) is { } nest)
        {
            SetLabel(nest.Name);
            Celebrate("Script/MadeT2Nest", ZoomOnNest);
        }
    }

    public void PlayMatchCreatedSound()
    {
        string own = Definition!.SFX_UniqueAppearByMatching;
        if (own != "") AudioPlayer.PlaySound(own);
        else AudioPlayer.PlaySound("SFX_Bundle_Match3_Object", Definition.ItemLevel);
    }

    void Celebrate(string headline, float zoom)
    {
        var place = DrawnCenter;
        CameraManager.Instance.Alive()?.SetFollowTarget(this, useGlide: true);
        QmCinematicController.Celebrate(zoom);
        After(SecondsToHeadline, () =>
        {
            if (InLevel_UIEventHandler.Exists) InLevel_UIEventHandler.Instance.ShowBanner(LanguageManager.GetText(headline));
        });
        After(SecondsToPraise, Praise);
        After(SecondsToMorePraise, Praise);
        After(SecondsToLastPraise, () =>
        {
            Praise();
            if (this) AttachParticles(PrefabDB.kPrefabName_Particles_ShopBuyImpact, zPush: -1.5f);
        });

        void Praise() => FloatingText.CreateCelebrationText(place);
        static void After(float seconds, Action action) => Globals.Instance.WaitThenDo(seconds, action, abortIfSceneChanges: true);
    }
}
