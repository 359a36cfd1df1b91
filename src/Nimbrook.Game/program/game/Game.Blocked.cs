namespace Nimbrook;

public sealed partial class Game
{
    const string ErrorScene = "Assets/Scene/Scenes/Scene__Error";

    /// <summary>The backend denies the game to this player. Nothing more happens or is saved, and only the end of the program leads out.</summary>
    public void GameInBlackBoard()
    {
        (GameState, CurrentLevel) = (GameStateID.GameInBlackBoard, null);
        DelayInvoke.StopAllCoroutineWhenGameError();
        var error = Scene.Add(ErrorScene).Result;
        foreach (var scene in Scene.All.Where(scene => scene != error).ToArray()) Scene.Remove(scene);
    }
}
