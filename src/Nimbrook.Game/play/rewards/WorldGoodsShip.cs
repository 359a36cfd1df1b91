namespace Nimbrook;

/// <summary>The look of a ball with rewards: what waits inside for this place, and how much of it.</summary>
public sealed class WorldGoodsShip : Component
{
    const float IconSize = 0.5f;                            // units, of the longer side
    const int FirstShipSortOrder = 5, ShipIntervalSortOrder = 10;   // each ball with all that is in it lies before or behind another

    public List<Sprite> iconPosList = [];                   // from the template, the first in front
    public Label numTxt = null!;
    public Node collectFx = null!;
    public string dropSoundName = "SFX_ObjectGrowsOrMiscAppears", generateSoundName = "SFX_ObjectGrowsOrMiscAppears";

    public OwnedLevel? Waiting => Node.Above<DrawnObject>().Alive()?.ShipData?.GetOwnedLevel(Game.CurrentLevelID);

    public bool HasReward(string rewardName) => Waiting?.GetDiffDataList().Exists(thing => thing.prefabName == rewardName) == true;

    /// <summary>Shows what is left.</summary>
    public void Refresh()
    {
        SetSortingOrder(Node.Above<DrawnObject>()!.ShipData!.sortOrderIdx);
        var kinds = Waiting?.GetDiffDataList().OrderByDescending(IsSomebody).ToList() ?? [];
        numTxt.Text = kinds.Count > 0 ? "x" + Waiting!.GetDataCount() : "";
        for (int i = 0; i < iconPosList.Count; i++) Show(iconPosList[i], i < kinds.Count ? PrefabDB.PictureOf(kinds[i].prefabName) : null);
    }

    /// <summary>Whoever comes along looks out in front.</summary>
    static bool IsSomebody(ShipCollectData thing) => MatchObjectDefinition.GetDefinition(thing.prefabName)?.HasCategory(CategoryID.Dragons) == true;

    void SetSortingOrder(int place)
    {
        int first = FirstShipSortOrder + place * ShipIntervalSortOrder;
        Node.Get<Sprite>()!.Order = first;
        for (int i = 0; i < iconPosList.Count; i++) iconPosList[i].Order = first + iconPosList.Count - i;
        numTxt.Order = first + ShipIntervalSortOrder - 1;
    }

    static void Show(Sprite icon, Picture? picture)
    {
        icon.Picture = picture;
        if (picture == null) return;

        float scale = IconSize / MathF.Max(picture.Size.X, picture.Size.Y);
        icon.Node.Scale = new(scale, scale, 1);
    }

    /// <summary>While the things hop out.</summary>
    public void StartClaim()
    {
        foreach (var icon in iconPosList) icon.Picture = null;
        numTxt.Text = "";
    }

    public void ShowArrival()
    {
        collectFx.IsOn = true;
        AudioPlayer.PlaySound(generateSoundName);
    }

    public void PlayStartDroppingSound() => AudioPlayer.PlaySound(dropSoundName);
}
