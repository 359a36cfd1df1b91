/*
 * Ties the player's card into the list of features: how its cache is dropped, what is uploaded
 * when it changes, and a gallery entry that opens it.
 */
namespace Nimbrook;

public static partial class Features
{
    static Feature Profile() => new()
    {
        Records = [new("the own card", PlayerInfoData.Instance.Forget)],
        CardChanged = QmSaveLoad.UploadRankData,
        Gallery =
        [
            new("UIPanel_EditProfile_new", static () =>
            {
                // Up to four wonders are marked discovered first, so that the lists on the card
                // have found entries to show.
                foreach (var wonder in MatchObjectDefinition.GetDefinitionsForCategories([nameof(CategoryID.Wonders)]).Take(4)) wonder.m_discoveryState = DiscoveryItemStateID.Discovered;
                UIManager.Show(new ProfileModalDefinition(false), UILayer.Normal);
            }),
        ],
    };
}
