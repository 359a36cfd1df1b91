using static Nimbrook.QuenbySdk;

namespace Nimbrook;

// A clip of what happens on the screen, to be shared.
public sealed partial class UIPanel_MainPanel
{
    const int totalRecordTime = 300, ShortestClip = 3;          // seconds
    const int MillisecondsPerSecond = 1000;

    public Node recordingBtn = null!;                           // its nodes "on" and "off" are its two looks

    bool isRecording, hasSend;                                  // the recorder was asked to stop
    double recordingBegan;
    float localRecordingTime;                                   // seconds

    public void ListenToRecorder()
    {
        QuenbySdkListener.Event_StartRecordScreenSuccess += TryStartRecording;
        QuenbySdkListener.Event_StopRecordScreenComplete += TryStopRecording;
        QuenbySdkListener.Event_StartRecordScreenError += static (_, _) => TryStartRecordingFailure();
        QuenbySdkListener.Event_StartRecordScreenTimeOut += static _ => TryStartRecordingFailure();
        QuenbySdkListener.Event_StopRecordScreenError += (_, _) => TryStopRecordingFailure();
    }

    public void ClickRecordingBtn()
    {
        if (isRecording) StopRecordScreen();
        else StartRecordScreen(isRecordAudio: true, totalRecordTime);
    }

    void TryStartRecording()
    {
        Say("Clip/Began");
        (recordingBegan, localRecordingTime, isRecording, hasSend) = (Time.Now, 0, true, false);
        RefreshRecordBtn();
    }

    /// <summary>Once a second. A recording ends by itself when it is long enough.</summary>
    public void CheckRecording()
    {
        if (!isRecording) return;

        localRecordingTime = (float)(Time.Now - recordingBegan);
        if (localRecordingTime <= totalRecordTime || hasSend) return;

        hasSend = true;
        StopRecordScreen();
    }

    void TryStopRecording()
    {
        if (isRecording) localRecordingTime = (float)(Time.Now - recordingBegan);
        isRecording = false;
        RefreshRecordBtn();
        int duration = GetRecordDuration() is > 0 and var told ? told : Local_GetRecordDuration();
        if (duration < ShortestClip * MillisecondsPerSecond) Say("Clip/TooShort");
        else if (duration < (totalRecordTime - 1) * MillisecondsPerSecond) ShareVideo();
    }

    /// <summary>In milliseconds; 0 as long as it runs.</summary>
    public int Local_GetRecordDuration() => isRecording ? 0 : (int)(localRecordingTime * MillisecondsPerSecond);

    static void TryStartRecordingFailure() => Say("Clip/NotBegun");

    /// <summary>It still runs: the next press asks again, and so does the next second when it is long enough.</summary>
    void TryStopRecordingFailure()
    {
        hasSend = false;
        Say("Clip/NotEnded");
    }

    void RefreshRecordBtn()
    {
        recordingBtn.Child("on").Alive()?.IsOn = !isRecording;
        recordingBtn.Child("off").Alive()?.IsOn = isRecording;
    }

    static void Say(string term) => Toast.ShowTip(term, InfoTextColorID.Red, Toast.TextTypeID.LocKey);
}
