namespace Nimbrook;

/// <summary>One page of a tip.</summary>
public sealed class TomeTipStep
{
    public string m_locKey_header = "", m_locKey_body = "";
    public string SpeakerPrefab = "", FocalObjectPrefab = "";
    public string Pose = "Speak";                       // how it is told: what starts the speaker's clip
    public HelpArrowTypeID ArrowID;
    public int PageNumber;                              // from 1
    public int Number;                                  // that it tells, at {0}

    public string Header => Translated(m_locKey_header);
    public string Text => Translated(m_locKey_body).With(Number);
    public bool HasSpeaker => SpeakerPrefab != "";
    public bool HasFocalObject => FocalObjectPrefab != "";

    static string Translated(string key) => key == "" ? "" : LanguageManager.GetText(key);
}
