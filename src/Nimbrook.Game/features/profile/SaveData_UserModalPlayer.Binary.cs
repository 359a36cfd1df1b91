namespace Nimbrook;

public sealed partial class SaveData_UserModalPlayer : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(33);
        w.Write(ProfilePicUrl);
        w.Write("");      // the name of an account
        w.Write(CampName);
        w.Write("");      // a tag
        w.Write(DragonPower);
        w.Write(0);       // creatures discovered
        w.Write(Score);
        w.Write(StarCount);
        w.Write("");      // the best level
        w.Write("");      // the number at a service
        w.Write(false);   // shut out
        w.Write("");      // a guild, and the part in it
        w.Write(0);
        w.Write(0);       // no achievements
    }

    public override void Read(QmBinaryReader r)
    {
        if (r.Read<int>() < 33) return;

        r.Read(out ProfilePicUrl);
        r.Read<string>();
        r.Read(out CampName);
        r.Read<string>();
        r.Read(out DragonPower);
        r.Read<int>();
        r.Read(out Score);
        r.Read(out StarCount);   // nobody needs what follows
    }
}
