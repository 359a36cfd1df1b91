namespace Nimbrook;

/// <summary>Who wrote a letter. Its id begins with him; what the game sends itself is brought by the finch.</summary>
/// <param name="Photo">What lies in the letter, in the template of the post.</param>
public sealed record MailSender(string Name, string Face, string Photo)
{
    public static MailSender Of(MailData mail) => mail.mailId?.Split('-')[0] switch
    {
        "odda" => new(LanguageManager.GetText("Menu/Odda"), "portrait_odda", "odda"),
        "wick" => new(LanguageManager.GetText("Menu/Wick"), "portrait_wick", "wick"),
        { } folk when ProfilePicture.IsFace("face_" + folk) => new(mail.mailFrom, "face_" + folk, "finch"),
        _ => new(LanguageManager.GetText("Mail/Finch"), "face_finch", mail.place == "" ? "finch" : "place"),
    };
}
