namespace Nimbrook;

/// <summary>What a piece of clothing is. SuitDisplay only stands for a whole suit.</summary>
public enum ClothesTypeID { SuitDisplay, Glasses, Hat, Shirt, Trousers, Overalls, Stockings, Cloak }

/// <summary>A piece of clothing for the baby: a row of the sheet "ClothesChange".</summary>
public sealed class ClothesChangeInfo
{
    const int MostParts = 8;

    public ClothesTypeID clothType;
    public string showClothesUIPicName = "";            // its picture, by which all others know it
    public string showClothesDesc = "", suitId = "";
    public bool isSuitShow;                             // stands for its suit
    public CurrencyID costType;
    public int costNumber, openStar;
    public bool isBuyUse;

    /// <summary>The looks of the baby that show it.</summary>
    public string[] ClothesParts { get; private init; } = [];

    public bool IsUnLock => LevelDataManager.TotalStarsEarned >= openStar;
    public bool IsBuyUsed => isBuyUse || costNumber == 0;
    public bool IsCanWear => IsUnLock && IsBuyUsed;

    public static ClothesChangeInfo Of(ExcelRow row) => new()
    {
        clothType = row["Clothes Type"].Enum<ClothesTypeID>(), showClothesUIPicName = row["Clothes PicName"].String, showClothesDesc = row["Clothes Desc"].String,
        isSuitShow = row["Is Suit Show"].Bool, suitId = row["Suit Name"].String, costType = row["Currency ID"].Enum<CurrencyID>(), costNumber = row["Cost number"].Int32, openStar = row["Open star number"].Int32,
        ClothesParts = [.. Enumerable.Range(1, MostParts).Select(i => $"Part Mapping{i}").Where(row.HasColumnAndHasValue).Select(column => row[column].String)],
    };

    public SaveData_ClothesChangeInfo GetSaveData() => new() { clothType = clothType, showClothesUIPicName = showClothesUIPicName, suitId = suitId, openStar = openStar, isBuyUse = isBuyUse };
}
