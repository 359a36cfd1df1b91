namespace Nimbrook;

public static partial class RemoteConfigData
{
    /// <summary>What holds while the backend says nothing. Lists of goods join with the features that sell them.</summary>
    static readonly Dictionary<RemoteConfigKey, string> defaults = new()
    {
        [RemoteConfigKey.showbabysystem] = """{"showbabysystem":true}""",
        [RemoteConfigKey.life_video] = """{"cd":60,"times":3}""",
        [RemoteConfigKey.freeballoon_video] = """{"show":true,"times":3,"items":{"item_1":"Premium_1_Root,2","item_2":"Treasure_Chest,1","item_3":"group_object_0,2"}}""",
        [RemoteConfigKey.freechest_video] = """{"show":true,"times":1,"video_cd":60,"box_cd":10800}""",
        [RemoteConfigKey.daily_video_shop] = """
            {"free_7days":{"1":"gems,2;Mystery_Egg_1,1","2":"gems,2;Mystery_Egg_2,1","3":"gems,2;Mystery_Egg_3,1","4":"gems,2;Mystery_Egg_1,1",
            "5":"gems,2;Mystery_Egg_2,1","6":"gems,2;Mystery_Egg_3,1","7":"gems,2;Super_Egg_Fragment,1"},
            "videos":{"video1":{"set":"4,1,30","items":{"item_1":"Mystery_Egg_1,1","item_2":"Mystery_Egg_2,1","item_3":"Mystery_Egg_3,1"}},
            "video2":{"set":"1,3,30","items":{"item_1":"Element_SoulEgg_1,1"}},"video3":{"set":"1,3,30","items":{"item_1":"UnlimitedWork,60"}},
            "video4":{"set":"1,4,30","items":{"item_1":"Premium_1_Root,1"}},"video5":{"set":"1,2,30","items":{"item_1":"Dreamflower_2,1;Life_Orb_1_Root,1"}},
            "video6":{"set":"1,2,30","items":{"item_1":"Magic_Coin_1_Root,2"}},"video7":{"set":"2,1,30","items":{"item_1":"Green_Tree_1,1;Fruit_Grapes,1"}},
            "video8":{"set":"1,2,30","items":{"item_1":"RainbowFlower_1,2"}}}}
            """,
        [RemoteConfigKey.endless_pack] = """
            {"cycletime":"7","direction":"false",
            "free1":"gems,5;Dreamflower_1,2","free2":"gems,5;Dreamflower_1,2","free3":"gems,5;Dreamflower_1,4","id501":"gems,120;Dreamflower_2,2",
            "free4":"gems,5;Dreamflower_2,2;Green_Tree_1,2","free5":"gems,5;Dreamflower_2,4;Green_Tree_1,4","id502":"gems,160;Dreamflower_3,2","free6":"gems,10;Dreamflower_3,2;Green_Tree_1,2",
            "free7":"gems,10;Dreamflower_3,4;Green_Tree_1,4","id503":"gems,200;Dreamflower_3,4","free8":"gems,10;Dreamflower_3,4;Green_Tree_2,2","free9":"gems,50;Dreamflower_3,4;Green_Tree_2,4",
            "id504":"gems,200;Dreamflower_5,2","free10":"gems,100;Dreamflower_5,2;Green_Tree_3,2","free11":"gems,200;Dreamflower_5,2;FountainShimmer_1,1","id505":"gems,200;Dreamflower_6,2",
            "free12":"gems,100;Dreamflower_6,2;Green_Tree_4,2","free13":"gems,200;Dreamflower_7,2;RainbowFlower_2,2","id506":"gems,320;Dreamflower_7,2","free14":"gems,100;Dreamflower_7,2;Green_Tree_4,2",
            "free15":"gems,200;LifeTree_1,1;RainbowFlower_3,2","id507":"gems,610;LifeTree_1,1","free16":"gems,300;LifeTree_1,1;Green_Tree_5,1","free17":"gems,500;LifeTree_1,1;RainbowFlower_5,1",
            "id508":"gems,1340;LifeTree_2,1","free18":"gems,1200;LifeTree_2,1;Green_Tree_7,1","free19":"gems,1200;LifeTree_2,1;RainbowFlower_5,2"}
            """,
        [RemoteConfigKey.elf_life_shop] =
            """{"time":10800,"item1":"UnlimitedWork,900;Dreamflower_5,2;Magic_Coin_4_Root,2","item2":"UnlimitedWork,2700;Dreamflower_6,2;Magic_Coin_5_Root,2","item3":"UnlimitedWork,7200;Dreamflower_7,2;Treasure_Gem_1,2"}""",
        [RemoteConfigKey.click_blank] = """{"show":true}""",
        [RemoteConfigKey.diamond_battlepass] = """{"state":"0","unlock_power":16,"open_power":24,"start_time":"20220703","type":"1,3,2,4","plus":"1"}""",
        [RemoteConfigKey.dupe_video] = """{"show":false,"percent":0.5,"times":10,"coins":50,"disappear":5,"score":1000}""",
        [RemoteConfigKey.battlepass_price] = """{"payID":"23"}""",
        [RemoteConfigKey.seed_show] = """{"time":"120,300","seed_num":"2,6"}""",
        [RemoteConfigKey.remains_show] = """{"show":false,"rank":false,"open_power":50,"type":"1","start_time":20211105,"open_time":172800,"interval_day":172800}""",
        [RemoteConfigKey.festive_carniva] =
            """{"start_time":20211120,"end_time":20211122,"payID":"44","price":"0.99","item":"gems,200;group_object_1,1;group_object_0,1","show":"blackfriday","buy_limit":1}""",
        [RemoteConfigKey.tutorials] = """{"show":false}""",
        [RemoteConfigKey.leaf_activity] = """{"show":true}""",
        [RemoteConfigKey.garden_curse] = """{"show":"None"}""",
        [RemoteConfigKey.pre_data] = """{"code":0,"shop":0,"version":"1.0.0"}""",
        [RemoteConfigKey.level] = """{"show":"None"}""",
        [RemoteConfigKey.eventelf] = """{"week":0,"time":86400,"type_count":1}""",
        [RemoteConfigKey.gem_purchase] = """{"show":false}""",
        [RemoteConfigKey.buff_event] =
            """{"start_time":"0","end_time":"0","buff_type":"1,1,3,1,2,3,3","buff_notice":19,"notice_time":21600,"buff_open":21600}""",
        [RemoteConfigKey.battlepass_elf_return] = """
            {"start_time":0,"end_time":0,"pay1":{"item":"Dragon_Zephyr_2_Root,1;Dragon_River_2_Root,1;Dragon_Wood_2_Root,1","buy_limit":1},
            "pay2":{"item":"Dragon_Zephyr_1_Root,2;Dragon_River_1_Root,2;Dragon_Wood_1_Root,2","buy_limit":1},"gem_box":"Dragon_Life_1_Root,1;Dragon_River_1_Root,1;Dragon_Wood_1_Root,1"}
            """,
        [RemoteConfigKey.forest] = """{"show":false,"open_power":25,"video_time":3}""",
    };
}
