/*
 * Builds the definitions of all objects from the sheet rows. Load makes one definition per row,
 * and AddDefinitionToDictionary names it, has LoadRowBaseData fill it, and enters it under its
 * name, in its chain and under its categories. LoadRowBaseData reads the basic columns itself and
 * leaves the rest to the Read methods and to the features. Row order counts, because a chain is
 * opened only by its first member.
 */
namespace Nimbrook;

public partial class MatchObjectDefinition
{
    /// <summary>Reads the object sheets. Loot tables and recipes come before.</summary>
    public static void LoadMatchObjectDefs() => Load(new ExcelTextDatabase().InitByResources("Object_Definitions", "Object_Definitions_Event", "Object_Definitions_DemonIsland").Whole().Rows);

    internal static void Load(List<ExcelRow> rows)
    {
        // The answer is not used: a row that is left out does not stop the ones after it.
        foreach (var row in rows) AddDefinitionToDictionary(new(), row);
    }

    /// <summary>Reads a row into a definition and enters it everywhere. A second row of the same name is reported and left out.</summary>
    protected static bool AddDefinitionToDictionary(MatchObjectDefinition def, ExcelRow row)
    {
        string name = row.Cell("Prefab").String;
        // A row without a prefab name is skipped without a report.
        if (name == "") return false;
        if (Definitions.ContainsKey(name))
        {
            GuiManager.ErrorMessage($"Found two Match Object Definitions with the same Prefab Name! --> [{name}]");
            return false;
        }

        // The name must be set before the row is read, since LoadRowBaseData looks up the merge
        // recipe by it.
        def.PrefabName = name;
        def.LoadRowBaseData(row);
        Definitions.Add(name, def);
        // HasChain is known only after the row was read. A kind that its chain refuses still stays
        // in Definitions.
        if (def.HasChain) def.ChainObj = DiscoveryChain.AddToChain(def);
        foreach (var category in def.Categories)
        {
            if (!CategoryObjects.TryGetValue(category.ToString(), out var all)) CategoryObjects[category.ToString()] = all = [];
            all.Add(def);
        }
        return true;
    }

    protected virtual void LoadRowBaseData(ExcelRow row)
    {
        ItemLevel = row.Cell("iLvl").Int32;
        // The size is at least one tile: an entry of 0 or -2 becomes 1.
        WidthInTiles = Math.Max(1, row.Int("W", 1));
        HeightInTiles = Math.Max(1, row.Int("H", 1));
        ZPush = row.Cell("ZPush").Float;
        Categories = [.. (row.Cell("Categories").StringArray ?? []).Where(static name => name != "").Select(Globals.GetEnumValue<CategoryID>)];
        ExParam = [.. row.Cell("ExtraParam").StringArray ?? []];

        RequiresCellPlacement = !row.Cell("Off-Grid").HasValue;     // any text, even "no"
        CanDropFarOutOfBounds = row.Cell("Allow Drop Far Out Of Bounds").Bool;
        KeepAtBirthPoint = row.Cell("On Creation: Keep At Birth Point").Bool;
        SpawnAtSpawnersRoot = row.Cell("On Created by Other Object: Spawn at Root").Bool;
        // A missing column or an empty cell means yes; only a filled cell can forbid it.
        CanSpawnDirectly = !row.HasColumnAndHasValue("Can Spawn Directly") || row.Cell("Can Spawn Directly").Bool;
        Saves = row.Cell("Saves").Bool;
        Draggable = row.Cell("Can Drag").Bool;
        // Whatever can be dragged can also be selected, so Draggable has to be read first.
        Selectable = Draggable || row.Cell("Can Select").Bool;
        HideInfoAndHighlight = row.Cell("Hide Selection Info and Highlight").Bool;
        IsUIKindOfObject = row.Cell("UI?").Bool;
        IsEgg = row.Cell("Is Egg").Bool;
        IsDeadThing = row.Cell("Is Dead").Bool;
        IsSoulEgg = row.Cell("Is Soul Egg").Bool;
        ImmuneToDeathComponent = row.Cell("Immune to Death Component").Bool;

        MatchRecipe = MatchRecipe.MatchRecipes.GetValueOrDefault(PrefabName);
        TapBehavior = OnTapBehaviorDefinition.CreateIfHasBehaviors(row);
        SpawnDefinition = SpawnBehaviorDefinition.CreateIfSpawns(row);
        // Texts come before discovery: ReadDiscovery decides on HasChain by the chain key that is
        // read here, and would otherwise find it still empty.
        ReadTexts(row);
        ReadDiscovery(row);
        ReadValue(row);
        ReadUse(row);
        ReadFighting(row);
        // Features come last, so they find the fields above already filled. One without a ReadKind
        // is passed over.
        foreach (var feature in Features.All) feature.ReadKind?.Invoke(this, row);
    }
}
