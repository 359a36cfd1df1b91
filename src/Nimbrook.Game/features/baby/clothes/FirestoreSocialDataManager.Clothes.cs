/*
 * Holds what the neighbour's baby wears, for WornHere to show on a visit.
 */
namespace Nimbrook;

public sealed partial class FirestoreSocialDataManager
{
    public static SaveData_ClothesData? VisitBabyClothesData;
}
