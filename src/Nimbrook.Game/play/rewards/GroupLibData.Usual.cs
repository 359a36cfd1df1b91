namespace Nimbrook;

// What is in the groups while the backend says nothing. Kinds that don't exist here are never drawn.
public sealed partial class GroupLibData
{
    static readonly string[][] breeds =
    [
        ["Crimson", "Grass", "Rock", "Green", "Spotted", "BirdRoc", "Sharp", "Golem", "Toadstool"],
        ["Life", "Butterfly", "Tribal", "Wise", "Cosmos", "Gargoyle", "Pegasus", "MidasDuck", "Nature"],
        ["Chinese", "Skeleton", "Ice", "KingOfHearts"],
    ];

    static readonly string[][] objects =
    [
        ["Dreamflower_1", "Life_Orb_1_Root", PrefabDB.kPrefabName_Currency_Emblems, "Green_Tree_1", "Fruit_Banana", "Elder_Tree_1"],
        ["Dreamflower_6", "Mushroom_5", "MagicMushroom_5", "Green_Tree_5", "Elder_Tree_4", "Sp_Elder_Tree_5", "RainbowFlower_4", "Grass_5", "LivingStone_5", "Hill_3", "Water_5", "Bush_5", "Grimm_Tree_3"],
        ["Dreamflower_7", "Mushroom_6", "MagicMushroom_6", "Green_Tree_6", "Golden_Tree_1", "Elder_Tree_5", "Sp_Elder_Tree_6", "RainbowFlower_5", "Grass_6", "LivingStone_6", "Hill_4", "Water_6", "Grimm_Tree_4"],
        ["LifeTree_1", "Mushroom_7", "MagicMushroom_7", "Green_Tree_7", "Golden_Tree_2", "Elder_Tree_6", "RainbowFlower_6", "Grass_7", "LivingStone_7", "Hill_5", "Water_7", "Grimm_Tree_5"],
        ["LifeTree_2", "Elder_Tree_7", "Grass_8", "Green_Tree_8", "Grimm_Tree_6", "Hill_6", "LivingStone_8", "MagicMushroom_8", "Mushroom_8", "RainbowFlower_7", "Sp_Elder_Tree_8", "Water_8"],
    ];

    static List<string> Usual(GroupLibDataType type)
    {
        string[] parts = $"{type}".Split('_');
        int number = parts[2][0] - '0';
        return parts[1] == "object" ? [.. objects[number]] : [.. breeds[number - 1].Select(breed => $"Dragon_{breed}_{Form(parts[1])}")];

        static string Form(string kind) => kind switch
        {
            "egg" => "0",
            "nest" => "Nest",
            _ => $"{kind[^1]}_Root",            // elflv2
        };
    }
}
