namespace Nimbrook;

// What is seen and heard when a merge has given something. Wonders and grand nests are celebrated by the whole valley.
public partial class DrawnObject
{
    const int GrandNest = 6;                            // item level
    const float SecondsToHeadline = 0.8f, SecondsToPraise = 2.2f, SecondsToLastPraise = 3.4f;

    void CelebrateMerge()
    {
        MergeBlossom.Open(this);
        PlayMatchCreatedSound();
        if (HasCategory(CategoryID.Wonders)) Celebrate("Script/MadeWonder");
        else if (HasCategory(CategoryID.Nests) && Definition!.ItemLevel == GrandNest) Celebrate("Script/MadeT2Nest");
    }

    public void PlayMatchCreatedSound()
    {
        string own = Definition!.SFX_UniqueAppearByMatching;
        if (own != "") AudioPlayer.PlaySound(own);
        else AudioPlayer.PlaySound("SFX_Bundle_Match3_Object", Definition.ItemLevel);
    }

    void Celebrate(string headline)
    {
        var place = Position3D;
        CameraManager.Instance.Alive()?.SetFollowTarget(this, useGlide: true);
        After(SecondsToHeadline, () =>
        {
            if (InLevel_UIEventHandler.Exists) InLevel_UIEventHandler.Instance.ShowBanner(LanguageManager.GetText(headline));
        });
        After(SecondsToPraise, Praise);
        After(SecondsToLastPraise, () =>
        {
            Praise();
            if (this && PrefabDB.Find("ParticleRoot_ShopBuyImpact") is { } impact) AttachParticles(impact, zPush: -1.5f);
        });

        void Praise() => FloatingText.CreateCelebrationText(place);
        static void After(float seconds, Action action) => Globals.Instance.WaitThenDo(seconds, action, abortIfSceneChanges: true);
    }
}
