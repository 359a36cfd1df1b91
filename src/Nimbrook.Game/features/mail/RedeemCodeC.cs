namespace Nimbrook;

/// <summary>Codes from letters, which bring goods. Each works once; a note remembers one that is on its way.</summary>
public sealed class RedeemCodeC : SingletonClass<RedeemCodeC>
{
    const string NoteKey = "code_", DoneKey = "CodesDone";
    const string Used = "UI/CDK/Tip2", Unknown = "UI/CDK/Tip4", NotNow = "UI/RedeemCode/Failure";

    static string[] Done => LocalSaveManager.GetString(DoneKey, "").Split('\n', StringSplitOptions.RemoveEmptyEntries);

    /// <param name="success">It is good; what it brings comes right after.</param>
    /// <param name="reset">Comes last, in any case.</param>
    public async Task VerifyRedeemCode(string code, Action success, Action reset)
    {
        try
        {
            string name = code.Trim().ToUpperInvariant();
            if (Done.Contains(name))
            {
                UIManager.ShowUIFloatingText(LanguageManager.GetText(Used));
                return;
            }

            OfferNotes.Put(NoteKey + name, code);
            if (await Redeem(name, code, success) is { } complaint) UIManager.ShowUIFloatingText(LanguageManager.GetText(complaint));
        }
        finally { reset(); }
    }

    /// <summary>Codes that were given when the program ended, or that had no answer.</summary>
    public async Task GoOn()
    {
        foreach (string about in OfferNotes.Open(NoteKey).ToList()) await Redeem(about[NoteKey.Length..], about[NoteKey.Length..], static () => { });
    }

    /// <summary>Null when its goods are the player's.</summary>
    static async Task<string?> Redeem(string name, string code, Action success)
    {
        string body = QuenbyJson.Serialize(new Dictionary<string, object?> { ["redcode"] = code });
        if (await Task.WhenAny(App.Settings.Flush()) is { IsCompletedSuccessfully: false } || await CloudAsk.Send(CloudFuncC.FuncName.CDK, body) is not { } answer) return NotNow;
        if (!answer.IsGood || answer.Data is not List<object?> list)
        {
            OfferNotes.Take(NoteKey + name);
            return ComplaintFor(answer.Message);
        }

        success();
        return OfferClaim.Run(() =>
        {
            if (OfferNotes.Take(NoteKey + name) == null) return;

            LocalSaveManager.SetString(DoneKey, string.Join('\n', Done.Append(name)));
            Rewards.Give(MailC.ReadGoods(list), RewardFromType.CdKey);
        }) ? null : NotNow;
    }

    static string ComplaintFor(string message) => message switch
    {
        "no redcode" => Unknown,
        "redcode used" => Used,
        "redcode expired" => "UI/CDK/Tip3",
        _ => message.Contains("invalid", StringComparison.Ordinal) ? Unknown : NotNow,
    };
}
