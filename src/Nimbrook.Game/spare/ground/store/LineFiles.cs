namespace Nimbrook;

/// <summary>Reads a file line by line. One that does not exist is made, and is empty.</summary>
public class LocalFileReader(string fileName)
{
    readonly StreamReader m_reader = new(new FileStream(fileName, FileMode.OpenOrCreate, FileAccess.Read));

    /// <summary>Null at the end.</summary>
    public virtual string? ReadLine() => m_reader.ReadLine();

    /// <summary>The rest as it stands in the file; null at the end.</summary>
    public string? ReadToEnd() => m_reader.EndOfStream ? null : m_reader.ReadToEnd();

    public void Close() => m_reader.Close();
}

/// <summary>Writes a new file line by line. Each line is on its way to the disk when the call returns.</summary>
public class LocalFileWriter(string fileName)
{
    readonly StreamWriter m_writer = new(fileName) { AutoFlush = true };

    public virtual void WriteLine(string line) => m_writer.WriteLine(line);
    public void Close() => m_writer.Close();
}

/// <summary>The same with each line enciphered by itself.</summary>
public sealed class EncryptedLocalReader(string fileName, string key, byte[] iv) : LocalFileReader(fileName)
{
    readonly Crypter _crypter = new(key, iv);

    public override string? ReadLine() => base.ReadLine() is { } line ? _crypter.decrypt(line) : null;
}

public sealed class EncryptedLocalWriter(string fileName, string key, byte[] iv) : LocalFileWriter(fileName)
{
    readonly Crypter _crypter = new(key, iv);

    public override void WriteLine(string line) => base.WriteLine(_crypter.encrypt(line));
}
