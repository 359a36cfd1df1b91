namespace Nimbrook;

// What a tutorial changes of the player's own comes back at its end, however that comes about.
public sealed partial class UI_TutorManager
{
    internal abstract class Loan(string what, bool isSaved)
    {
        public string What => what;
        public bool IsSaved => isSaved;

        public abstract void GiveBack();

        /// <summary>Gives it back, and answers how to take it again.</summary>
        public abstract Action LeaveFor();
    }

    sealed class Loan<T>(string what, bool isSaved, T own, Func<T> get, Action<T> set) : Loan(what, isSaved)
    {
        public T Own => own;

        public override void GiveBack() => set(own);

        public override Action LeaveFor()
        {
            T borrowed = get();
            set(own);
            return () => set(borrowed);
        }
    }

    /// <summary>The values as the player has them, until it is disposed.</summary>
    public readonly struct PlayersOwn : IDisposable
    {
        readonly Action[] takeAgain;

        internal PlayersOwn(IEnumerable<Loan> loans) => takeAgain = [.. loans.Where(static loan => loan.IsSaved).Select(static loan => loan.LeaveFor())];

        public void Dispose()
        {
            foreach (var take in takeAgain) take();
        }
    }

    readonly List<Loan> loans = [];

    /// <summary>Sets a value for as long as the tutorial runs. Answers what the player had, also when it was borrowed before.</summary>
    /// <param name="what">Names the thing that is changed.</param>
    /// <param name="isSaved">It belongs to the player's saves, where his own value has to stand.</param>
    public T Borrow<T>(string what, Func<T> get, Action<T> set, T value, bool isSaved = false)
    {
        var loan = loans.Find(known => known.What == what) as Loan<T>;
        if (!IsTutoring()) return get();
        if (loan == null) loans.Add(loan = new(what, isSaved, get(), get, set));
        set(value);
        return loan.Own;
    }

    /// <summary>Before the end.</summary>
    public void GiveBack(string what)
    {
        if (loans.Find(loan => loan.What == what) is not { } found) return;

        loans.Remove(found);
        found.GiveBack();
    }

    /// <summary>For the time in which the saves are made.</summary>
    internal static PlayersOwn WithPlayersOwn() => new(instance ? instance.loans : []);

    void GiveAllBack()
    {
        while (loans.Count > 0)
            try { GiveBack(loans[^1].What); }
            catch (Exception error) { Log.Error(error, "giving back what a tutorial had borrowed:"); }
    }
}
