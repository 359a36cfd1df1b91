namespace CorvaneGames.Module.Services.GameBackend;

public partial interface ILiveEventRemoteAdapter
{
}

public sealed partial class LiveEventGBSModule() : AbstractGameBackendServiceModule<ILiveEventRemoteAdapter>("LiveEvent"), ILiveEventRemoteAdapter
{
    protected override ILiveEventRemoteAdapter ChooseAdapter(bool isGameSparks) => isGameSparks ? new GameSparksLiveEventRemoteAdapter() : new LiveEventRemoteAdapterMockImpl();
}

/// <summary>Nobody is asked. The active event is one that ships with the game and is long over; other questions stay unanswered.</summary>
sealed partial class GameSparksLiveEventRemoteAdapter : ILiveEventRemoteAdapter
{
    const string EventName = "Level_Event_Halloween";

    static readonly string[] rewards = ["Life_Orb_1_Root", "LifeTree_1", "Dreamflower_1", "Mushroom_1", "Home_Chest_1", "Autumn_Tree_1", "Grass_1", "Water_1"];

    static long Seconds(DateTime date) => (long)TimeC.Cn.GetTimeStamp(date);
}

sealed partial class LiveEventRemoteAdapterMockImpl : ILiveEventRemoteAdapter
{
}
