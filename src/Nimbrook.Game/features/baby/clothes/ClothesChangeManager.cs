/*
 * Keeps the baby's wardrobe in one shared instance: all pieces by picture name, their names by
 * suit and by kind, and the list of what is worn. ReloadClothesData reads the save, builds the
 * pieces from the sheet and then marks those that were bought, because ownership is a flag on the
 * piece itself. The wardrobe panel reads through the Get methods and makes changes through
 * SaveClothesList and TryBuy, which both refuse while the player is visiting.
 */
namespace Nimbrook;

/// <summary>The baby's wardrobe: what there is, what was bought, and what it wears.</summary>
public sealed class ClothesChangeManager
{
    public const string ClothesChangeFileName = "ClothesChange";

    public static readonly ClothesChangeManager Instance = new();

    readonly Dictionary<string, List<string>> SuitClothesDict = [];
    readonly Dictionary<ClothesTypeID, List<string>> ClothesChangeDict = [];    // what the tab of each kind shows; pieces of a suit once they are owned
    /// <summary>
    /// Saved entries whose picture isn't in the sheet. They are written back as they came, so
    /// saving here doesn't lose them.
    /// </summary>
    readonly List<SaveData_ClothesChangeInfo> boughtElsewhere = [], wornElsewhere = [];     // of another version of the game
    /// <summary>
    /// Until a save has been applied, GetSaveDataObject gives null, so an unfilled wardrobe can't
    /// replace a stored one.
    /// </summary>
    bool isLoaded;

    public Dictionary<string, ClothesChangeInfo> AllClothesDict { get; } = [];
    public List<ClothesChangeInfo> SaveWearList { get; private set; } = [];

    /// <summary>Next door it is what the neighbour's baby wears.</summary>
    public IEnumerable<ClothesChangeInfo> WornHere => Game.Visiting && FirestoreSocialDataManager.VisitBabyClothesData is { } theirs
        ? theirs.wearClothesList.Select(entry => GetClothesInfo(entry.showClothesUIPicName)).OfType<ClothesChangeInfo>() : SaveWearList;

    public void ReloadClothesData()
    {
        var saved = QmSaveLoad.Load<SaveData_ClothesData>(QmSaveLoad.Activity_Clothes);
        // This has to come before InitFromSaveData, which looks its entries up among the pieces
        // made here.
        LoadClothesChangeData();
        InitFromSaveData(saved);
    }

    public void LoadClothesChangeData()
    {
        AllClothesDict.Clear();
        SuitClothesDict.Clear();
        ClothesChangeDict.Clear();
        foreach (var row in new ExcelTextDatabase().InitByResources(ClothesChangeFileName).Rows) AddClothes(ClothesChangeInfo.Of(row));
    }

    public void AddClothes(ClothesChangeInfo clothes)
    {
        // The first row with a given picture name wins; a later one doesn't replace it.
        AllClothesDict.TryAdd(clothes.showClothesUIPicName, clothes);
        if (clothes.suitId != "") ListOf(SuitClothesDict, clothes.suitId).Add(clothes.showClothesUIPicName);
        // A piece of a suit that costs something stays out of its tab until Own adds it. One with
        // a cost of 0 counts as bought and is listed at once.
        if (clothes.suitId == "" || clothes.IsBuyUsed) AddClothesChangeDict(clothes);
    }

    public bool AddClothesChangeDict(ClothesChangeInfo clothes)
    {
        var kind = ListOf(ClothesChangeDict, clothes.clothType);
        // Own also comes here with pieces that were listed from the start, such as those without a
        // suit, and they must not show twice.
        if (kind.Contains(clothes.showClothesUIPicName)) return false;

        kind.Add(clothes.showClothesUIPicName);
        return true;
    }

    static List<string> ListOf<T>(Dictionary<T, List<string>> lists, T key) where T : notnull => lists.TryGetValue(key, out var list) ? list : lists[key] = [];

    /// <summary>
    /// Null leaves nothing worn and nothing newly bought. isBuyUse is only ever set here, not
    /// cleared, so a clean start needs the fresh pieces from LoadClothesChangeData.
    /// </summary>
    public void InitFromSaveData(SaveData_ClothesData? saved)
    {
        boughtElsewhere.Clear();
        wornElsewhere.Clear();
        SaveWearList = [];
        foreach (var entry in saved?.buyClothesList ?? [])
            if (GetClothesInfo(entry.showClothesUIPicName) is { } piece) Own(piece);
            else boughtElsewhere.Add(entry);
        foreach (var entry in saved?.wearClothesList ?? [])
            if (GetClothesInfo(entry.showClothesUIPicName) is { } piece) SaveWearList.Add(piece);
            else wornElsewhere.Add(entry);
        isLoaded = true;
    }

    void Own(ClothesChangeInfo piece)
    {
        piece.isBuyUse = true;
        AddClothesChangeDict(piece);
    }

    /// <summary>
    /// A free piece that was never bought isn't among the bought ones. It needs no entry, as its
    /// cost of 0 makes it owned after each load.
    /// </summary>
    public SaveData_ClothesData GetClothesSaveData() => new()
    {
        buyClothesList = [.. AllClothesDict.Values.Where(static piece => piece.isBuyUse).Select(static piece => piece.GetSaveData()), .. boughtElsewhere],
        wearClothesList = [.. SaveWearList.Select(static piece => piece.GetSaveData()), .. wornElsewhere],
    };

    /// <summary>Null, and the store keeps what it has, while the player is a guest.</summary>
    internal static SaveData_ClothesData? GetSaveDataObject() => Instance.isLoaded && !Game.Visiting ? Instance.GetClothesSaveData() : null;

    public void SaveClothesList(List<ClothesChangeInfo> wearList)
    {
        if (Game.Visiting) return;

        SaveWearList = wearList;
        QmSaveLoad.Save(QmSaveLoad.Activity_Clothes, GetClothesSaveData());
    }

    /// <summary>Price, ownership and what the baby now wears, in one step. False, and nothing has changed, when it can't be.</summary>
    public bool TryBuy(ClothesChangeInfo piece, List<ClothesChangeInfo> wearList)
    {
        // All checks come before the payment. IsBuyUsed also turns away free pieces, so nothing is
        // paid for what is already owned.
        if (Game.Visiting || !piece.IsUnLock || piece.IsBuyUsed || !Currencies.CanAfford(piece.costType, piece.costNumber)) return false;

        // wearList replaces the worn list as a whole, so the caller must put in everything that
        // stays on, the new piece included.
        return Trade.Pay(piece.costType, piece.costNumber, GemSpendTo.BabyCloth, () =>
        {
            Own(piece);
            SaveWearList = wearList;
        });
    }

    public ClothesChangeInfo? GetClothesInfo(string? showPicName) => AllClothesDict.GetValueOrDefault(showPicName ?? "");
    /// <summary>
    /// The index needs each listed name to be in AllClothesDict, which AddClothes sees to by adding
    /// the piece there first. A kind without pieces adds nothing.
    /// </summary>
    public List<ClothesChangeInfo> GetMergeList(params ClothesTypeID[] ids) => [.. ids.SelectMany(id => ClothesChangeDict.GetValueOrDefault(id) ?? []).Select(name => AllClothesDict[name])];
    public List<ClothesChangeInfo> GetSuitListById(string suitId) => [.. (SuitClothesDict.GetValueOrDefault(suitId) ?? []).Select(name => AllClothesDict[name])];

    /// <summary>An entry for each suit, which only stands for it.</summary>
    public List<ClothesChangeInfo> GetSuitShowList() => [.. SuitClothesDict.Keys.SelectMany(GetSuitListById).Where(static piece => piece.isSuitShow)
        .Select(static piece => new ClothesChangeInfo { showClothesUIPicName = piece.showClothesUIPicName, isSuitShow = true, showClothesDesc = piece.suitId, suitId = piece.suitId })];

    /// <summary>
    /// Two pieces can't be worn together when they are of one kind, or when one is overalls and the
    /// other a shirt or trousers. The order of the arguments doesn't matter: shirt and overalls
    /// conflict either way round, shirt and trousers don't.
    /// </summary>
    public static bool ClothesIDConflict(ClothesTypeID typeID, ClothesTypeID otherID) =>
        typeID == otherID || typeID == ClothesTypeID.Overalls && IsUnderOveralls(otherID) || otherID == ClothesTypeID.Overalls && IsUnderOveralls(typeID);

    static bool IsUnderOveralls(ClothesTypeID kind) => kind is ClothesTypeID.Shirt or ClothesTypeID.Trousers;
}
