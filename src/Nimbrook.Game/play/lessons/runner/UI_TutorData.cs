namespace Brevin;

/// <summary>All tutorials, from the files in "lessons". Developers read those they write: one that is saved while the game runs counts from its next beginning.</summary>
public sealed class UI_TutorData
{
    readonly string folder = (App.IsForDevelopers ? WrittenContent.Folder("lessons") : null) ?? Path.Combine(Assets.Folder, "lessons");
    readonly Dictionary<string, UI_TutorAtomData> dataDic_ = [];
    DateTime readUntil;                                 // when the newest file was written

    /// <summary>Null when there is no such tutorial.</summary>
    public UI_TutorAtomData? GetTutorAtomData(string name)
    {
        ReadChanged();
        return dataDic_.GetValueOrDefault(name);
    }

    public IReadOnlyCollection<UI_TutorAtomData> All
    {
        get
        {
            ReadChanged();
            return dataDic_.Values;
        }
    }

    void ReadChanged()
    {
        if (!Directory.Exists(folder)) return;

        string[] files = Directory.GetFiles(folder, "*.txt");
        var newest = files.Select(File.GetLastWriteTimeUtc).DefaultIfEmpty().Max();
        if (newest <= readUntil) return;

        readUntil = newest;
        dataDic_.Clear();
        foreach (string file in files) Read(File.ReadAllText(file), mistake => Log.Error($"lessons/{Path.GetFileName(file)}:{mistake}"));
    }

    /// <summary>A mistake begins with its line.</summary>
    internal void Read(string text, Action<string> report)
    {
        foreach (var lesson in TemplateText.Parse(text, (line, column, what) => report($"{line}:{column} {what}")))
        {
            var data = new UI_TutorAtomData { Name = lesson.Name };
            foreach (var line in lesson.Below)
            {
                object? step = line.Name == nameof(UI_TutorAtomData) ? data : TypeNames.Find(line.Name, typeof(UI_TutorAtomBaseData)) is { } type ? Activator.CreateInstance(type) : null;
                if (line.Kind != TemplateLineKind.Component || step == null) { report($"{line.Line}:5 there is no step {line.Name}"); continue; }

                TextObjects.Fill(step, line, what => report($"{line.Line}:5 {what}"));
                if (step is UI_TutorAtomBaseData next) data.dataList_.Add(next);
            }
            dataDic_[lesson.Name] = data;
        }
    }
}
