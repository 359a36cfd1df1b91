namespace Nimbrook;

// What is seen and heard when a merge has given something.
public partial class DrawnObject
{
    void CelebrateMerge()
    {
        MergeBlossom.Open(this);
        PlayMatchCreatedSound();
    }

    public void PlayMatchCreatedSound()
    {
        string own = Definition!.SFX_UniqueAppearByMatching;
        AudioPlayer.PlaySound(own != "" ? own : "SFX_Bundle_Match3_Object");
    }
}
