/*
 * Names of layers, root nodes, a material path and prefabs or panels, kept as constants, so a
 * lookup by text has a single spelling to follow.
 */
namespace Nimbrook;

public static partial class Consts
{
    public const string WorldUILayerName = "WorldUI";
    public const string FlyingShadowLayerName = "Flying Shadows";
    public const string FlyingObjectLayerName = "Flying Objects";
    /// <summary>
    /// A text, so arithmetic needs it parsed first.
    /// </summary>
    public const string screenHeigh = "1080";
    public const string BabyRootPath = "baby_Root";
    public const string BabyHomePath = "BabyHome_Root";
    public const string Mat_Gray = "Materials/Custom_GrayShader";
    public const string BabyHomeEnterPanel = "BabyHomeEnterPanel";
    public const string Common_NewDiamondPack = "Common_NewDiamondPack";
}
