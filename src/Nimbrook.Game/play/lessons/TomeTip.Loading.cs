namespace Nimbrook;

// The sheet has a row for each page. Rows without an id go on with the tip above.
public sealed partial class TomeTip
{
    const string WithoutWords = "CINEMATIC_ONLY";

    public static readonly UberDictionary<string, TomeTip> Tips = new("Tips", "TomeTip::Tips");

    public static void LoadTips() => Read(new ExcelTextDatabase().InitByResources("Dialogs").Rows);

    internal static void Read(List<ExcelRow> rows)
    {
        Tips.Clear();
        TomeTip? tip = null;
        foreach (var row in rows)
        {
            if (!row.Cell("Key - Body").HasValue) continue;

            if (row.Cell("Dialog ID").HasValue)
            {
                tip = Begin(row);
                Tips.Add(tip.ID, tip);
            }
            if (tip != null) tip.AddStep(row);
            else Log.Error("The first page of the tips belongs to no tip.");
        }
        foreach (var read in Tips.Values) read.ResetCurrentStep();
    }

    static TomeTip Begin(ExcelRow row) => new()
    {
        ID = row.Cell("Dialog ID").String,
        LockInput = row.Cell("Lock Input?").Bool,
        PassesBy = row.Cell("Passes By?").Bool,
        OnlyOnce = row.Cell("Once Only?").Bool,
        AutoWin = row.Cell("Auto Win?").Bool,
        DeleteOnDone = row.Cell("Delete on Done?").Bool,
        ForceEvenIfTutorialIsOff = row.Cell("Force?").Bool,
    };

    void AddStep(ExcelRow row)
    {
        string body = row.Cell("Key - Body").String;
        Steps.Add(new()
        {
            m_locKey_header = row.Cell("Key - Header").String,
            m_locKey_body = body == WithoutWords ? "" : body,
            SpeakerPrefab = row.Cell("Speaker Prefab").String,
            Pose = row.Cell("Pose") is { HasValue: true } pose ? pose.String : "Speak",
            FocalObjectPrefab = row.Cell("Focal Object Prefab").String,
            ArrowID = row.Cell("Arrow ID").HasValue ? Globals.GetEnumValue<HelpArrowTypeID>(row.Cell("Arrow ID").String) : HelpArrowTypeID.NONE,
            PageNumber = Steps.Count + 1,
        });
    }
}
