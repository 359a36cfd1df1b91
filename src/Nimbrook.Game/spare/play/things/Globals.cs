/*
 * Provides shared materials for pictures and builds lifeless icons of things for panels. Each
 * material property goes through Shared, which keeps one material in a static field for all users.
 * An icon starts at one of the two CreateIconNotCollider overloads; the one for a drawn-object
 * icon swaps the component and calls the other, which guards MakeIcon against exceptions. MakeIcon
 * creates the thing, hides it, puts it under a new root and hands both to the container.
 */
namespace Nimbrook;

public partial class Globals
{
    const int AboveThings = 3079;
    const string k_HSV_BLACK_MaterialName = "Resource_Material_HSV_0-0-0";

    static Material? grey, plain, greyOnPanels, black;

    public static Vector3 GetScreenCenter_Screenpace() => new(Screen.Width / 2, Screen.Height / 2, 0);

    /// <summary>
    /// OfType leaves out nulls and whatever is no monster, so the choice is among monsters only.
    /// </summary>
    public static Monster? GetRandomMonsterFromList(List<DrawnObject>? list) => RandomElement(list?.OfType<Monster>().ToList());

    /// <summary>Nothing but the outline.</summary>
    public static Material s_HSV_BLACK_Material => Shared(ref black, k_HSV_BLACK_MaterialName, 3000, saturation: 0, brightness: -1);

    public static Material UI_UberShop_GrayMat => Shared(ref greyOnPanels, "Unlit_Gray", 3000, saturation: 0);

    public static Material Sprite_Default => Shared(ref plain, "SpriteDefault", AboveThings, saturation: 1);

    /// <summary>Without colour: locked, or not to be had.</summary>
    public static Material Color_vary => Shared(ref grey, "Color_vary", AboveThings, saturation: 0);

    /// <summary>
    /// Fills the caller's field on first use and returns the same material from then on, so a
    /// change to it shows wherever it is used. Queue, saturation and brightness count only when no
    /// living asset is found at the address.
    /// </summary>
    static Material Shared(ref Material? material, string address, int queue, float saturation, float brightness = 1)
    {
        if (!material) material = Assets.Get<Material>(address).Alive() ?? new Material { Queue = queue, Saturation = saturation, Brightness = brightness };
        return material!;
    }

    /// <summary>In the place of an icon that makes its own things.</summary>
    public static Task<Node?> CreateIconNotCollider(string prefabName, Component_Vexa_DrawnObjectIcon container, float rate)
    {
        // The new component takes over the scale, and the old one is switched off so that it does
        // not fill the same place.
        var icon = container.Node.GetOrAdd<Component_Vexa_ObjectIcon>();
        icon.m_scale = container.m_scale;
        container.IsOn = false;
        return CreateIconNotCollider(prefabName, icon, rate);
    }

    /// <summary>
    /// A thing within an icon of a panel. It cannot be touched and appears when the icon has found its size. Null when it cannot
    /// be made, so that the panel shows the rest.
    /// </summary>
    public static async Task<Node?> CreateIconNotCollider(string prefabName, Component_Vexa_ObjectIcon container, float rate)
    {
        // The await has to stay within the try: if the task were returned as it is, its exceptions
        // would pass the catch by.
        try { return await MakeIcon(prefabName, container, rate); }
        catch (Exception error)
        {
            DebugSetting.LogError(error, $"CreateIconNotCollider error! PrefabName:{prefabName}");
            return null;
        }
    }

    static async Task<Node?> MakeIcon(string prefabName, Component_Vexa_ObjectIcon container, float rate)
    {
        var thing = await CreateFromPrefab(prefabName);
        if (!thing) return null;

        var living = thing!.Get<DrawnObject>();
        if (living) living.InitAsIcon();
        // Remembered now, because the thing leaves this root below.
        var formerRoot = living ? living.m_root : null;
        SetLayerOnAll(thing, container.Node.Group);
        SetSortingLayerOnAll(thing, FallbackLayer, SortOrderTransferTypeID.CollapseToZ);
        SetVisibility(thing, VisibilityID.Invisible);

        var root = CreateNewRoot();
        root.Name = "SuperRootForAnchor";
        Settle(root, container.Node);
        Settle(thing, root);
        // Comes after the move, so that the thing does not go with its former root. If the thing
        // is its own root, it must stay.
        if (formerRoot != thing) formerRoot.DestroySelf();

        var outlines = new List<Outline>();
        thing.AllBelow(outlines);
        foreach (var outline in outlines) outline.IsOn = false;

        container.AttachDrawnObject(thing, root, alignToBottom: false, rate);
        return thing;
    }
}
