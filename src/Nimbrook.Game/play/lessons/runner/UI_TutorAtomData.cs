namespace Brevin;

/// <summary>A tutorial and its steps, as its file tells them.</summary>
public sealed class UI_TutorAtomData
{
    // From the file, in a line of their own: "is UI_TutorAtomData allowUIwhenTutor=yes".
    public string tutorAnimatorName = "";               // a node below "TutorUIPanel/AnimPanel"
    public bool allowUIwhenTutor;                       // open panels stay when it begins

    public readonly List<UI_TutorAtomBaseData> dataList_ = [];

    /// <summary>For those that the game starts this is the name of a <see cref="TutorStep"/>.</summary>
    public required string Name { get; init; }

    public UI_TutorAtomBaseData? GetDataByIndex(int index) => index >= 0 && index < dataList_.Count ? dataList_[index] : null;
}
