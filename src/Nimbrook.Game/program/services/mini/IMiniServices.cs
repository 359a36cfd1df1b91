namespace Nimbrook;

/// <summary>What only platforms for mini-games offer.</summary>
public partial interface IMiniServices
{
    // Clips of the screen. The listener hears when one has begun and ended.
    void StartRecordScreen(bool isRecordAudio, int maxRecordTime);
    void StopRecordScreen();
    int GetRecordDuration();                                // milliseconds
    void ShareVideo();

    // The platform's side bar, from which players come back.
    void CheckScene();
    void NavigateToScene();
    bool IsFromSidebarCard();

    /// <summary>Asks the player which notices he wants. Answers "accept" or something else for each.</summary>
    void RequestSubscribeSystemMessage(IReadOnlyList<string> tmplIds, Action<Dictionary<string, string>> success, Action<double, string> fail);
}
