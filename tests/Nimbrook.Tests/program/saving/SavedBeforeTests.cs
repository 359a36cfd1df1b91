/*
 * Guards the save format by reading stored rows of old record text into today's record classes and
 * writing them out again. Each row names a class, gives the text once saved for it and, where
 * there is one, the start of a hash of its binary form. The new text must still hold every old key
 * with an equal value, while added keys are let through, and the binary form must hash as before.
 * Differences are gathered over the whole run and reported together by one assertion at the end.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>
/// The stored rows are the fixed side of the comparison and the record classes are the side under
/// test. Replacing the rows with freshly written ones would make the test agree with whatever the
/// classes do now.
/// </summary>
public class SavedBeforeTests
{
    /// <summary>
    /// Looked at only when a row's class can't be found: a name listed here makes such rows pass
    /// without a check. Listing a class that still exists has no effect, because its rows are
    /// matched first and compared as usual. Names must equal the first field of the row exactly,
    /// including case, and carry no namespace.
    /// </summary>
    static readonly string[] gone = [];                 // records of features that have been taken out

    /// <summary>What players have saved is for ever. A record may get new values; what it had stays, in the older form, too.</summary>
    [Fact]
    public void A_camp_saved_before_is_read_and_written_as_it_was()
    {
        // The rows are unpacked as they are read: base64 to bytes, bytes through Brotli, then text
        // line by line. The line breaks inside the constant do no harm, since the base64 decoder
        // skips white space. Disposing the reader also closes the two streams beneath it. A
        // damaged constant makes the decoding throw, which fails the test before or during the
        // loop rather than at the assertion.
        using var rows = new StreamReader(new BrotliStream(new MemoryStream(Convert.FromBase64String(Saved)), CompressionMode.Decompress));
        // Classes are found by their simple name in the assembly that holds QmSyncObject, so a
        // record class moved to another namespace there is still found, but one that is renamed or
        // moved to another assembly is not. A lookup is used rather than a dictionary because it
        // accepts several types with one name and returns an empty sequence for an unknown one
        // instead of throwing.
        var types = typeof(QmSyncObject).Assembly.GetTypes().Where(static type => type.IsAssignableTo(typeof(ISyncObject))).ToLookup(static type => type.Name);
        // Collects a message for each difference instead of stopping at the first, so one run
        // shows how far a change to a shared piece of the format reaches.
        var changed = new List<string>();
        // A row has exactly three fields split by tabs, and the pattern both checks that and names
        // them. At the end ReadLine gives null, the pattern doesn't match, and the loop ends. Any
        // row with another number of fields ends it as well, so neither a tab nor a line break may
        // stand inside a text. A row without an older form still needs its second tab: "A", tab,
        // "B", tab splits into "A", "B" and an empty string.
        while (rows.ReadLine()?.Split('\t') is [var type, var text, var olderForm])
        {
            // No match gives null and leads into the branch; one match is bound to known, which
            // stays usable below because the branch always continues. Two record types with the
            // same simple name make SingleOrDefault throw, so these names have to be unique across
            // namespaces for any name that occurs in the rows.
            if (types[type].SingleOrDefault() is not { } known)
            {
                // A class missing without being listed as gone counts as a failure, since saves
                // with that record could no longer be read into it. The message is added once per
                // row, so a class with five rows is reported five times.
                if (!gone.Contains(type)) changed.Add($"there is no {type} any more");
                // With no class there is nothing to create or compare, whether or not the absence
                // was expected.
                continue;
            }
            // Creation by reflection needs a public constructor without parameters, so a record
            // class that loses it makes the test throw here. Each row gets an instance of its own,
            // which keeps values set by one row from showing up in the result of the next row of
            // the same class.
            var record = (ISyncObject)Activator.CreateInstance(known)!;
            // The old text is parsed first and the record then picks its values from the parsed
            // object. Nothing is caught here, so an exception while parsing or importing ends the
            // test at this row, and differences collected until then are not reported.
            record.Import(new QmSyncObject(text));
            // The new text is made from the record alone, so a value gets here only by passing
            // through its fields. A key that is no longer read, or is read but no longer written,
            // therefore shows as missing or changed, unless what the record writes by itself
            // happens to equal the old value.
            string now = SyncText.Of(record);
            // Both texts are parsed and compared by key, so the order of keys doesn't matter. The
            // check runs one way, from old to new: with a=1 before, a=1 and b=2 now passes, while
            // a=1 and b=2 before with only a=1 now fails on b. Nested objects are compared by the
            // same rule, so they may gain keys too, but a nested object that has become a plain
            // value fails. Other values go through Equals, which also compares their types: a
            // boxed int 1 is not equal to a boxed long 1.
            if (!Holds(new(now), new(text))) changed.Add($"{type}: {text}\nis now {now}");
            // An empty third field skips this check, and the cast is then not reached, so only
            // classes with an older form need IBinarySerialization. Unlike the text, this form may
            // not grow: one added or changed byte gives another hash. The bytes come from the
            // record filled from the text above, so a fault in reading shows here as well.
            // ToHexString writes capital letters and the comparison is ordinal, so the stored
            // beginning must be in capitals; it may be any length, as only that many characters
            // are compared.
            if (olderForm != "" && !Convert.ToHexString(SHA256.HashData(QmSaveLoad.Serialize((IBinarySerialization)record))).StartsWith(olderForm, StringComparison.Ordinal)) changed.Add($"{type}: its older form");
        }
        // Comes after the loop so that the failure output can draw on the differences from the
        // whole run. An empty list means that each row read was either matched or belongs to a
        // class listed as gone.
        Assert.Empty(changed);
    }

    /// <summary>Whether all that was there is there with the same value.</summary>
    static bool Holds(QmSyncObject now, QmSyncObject before) => before.GetKeys().All(key => now.ContainsKey(key) &&
        (before.GetValue(key) is Dictionary<string, object?> node ? now.GetValue(key) is Dictionary<string, object?> same && Holds(new(same), new(node)) : Equals(now.GetValue(key), before.GetValue(key))));

    /// <summary>The records of a grown camp, then one of each kind with every value set: its name, its text, and the beginning of the hash of its older form.</summary>
    const string Saved = """
        W+pCUnQg7zSpVbmKsQsDdFeihcPjeFSUU9Kugaq3A07G4jiuWlYQUvTTLbPqqUsTZFc7NABAdfBfeX3Mbzxyrx2z5S8ydHlT4109RRh3RsTf9hngLkLantepNWfZIs9X2jB9bXNelglOARIiG+46ZDRWKb/6KJWmOcdPDGYNC+MmcKnPV61WhpNkAj/jB2itscqUb70Z
        6umXKBtYo04dk306LJnA0uemi+0TVMAeXjthThwsdUM6MDYoxWi1YL5szDXOgFqN6oz0c5AzMkb/p7NMeGTriPp7fRC7hQAXfbqkBNo/8G9l2V4wHCCt43fn0Uhej+RcGKhrgbRwxK9P025cHaSoq8S+N1Xbg3SglL9zOEe+Snyk2iUt2LksGNcpZFLADAwdeAhKvK9g
        45w6l3YVYp2LthW3VGeXLg3//3+vafrTAIdop5y1PvL95aZYNCbvp/YRGxApjUd1oI+W+dIf1iEuE8OlB7r1MwRpHAMzwkZzoo6E4YYFzx5V97sRMvRxPYod6NuedvS2LSkytS7bKIum5In2Pzz+36t2JCdY1F7IsyD8v1te5LW9rWrmtJNI7YDLcP/xn48xF1ZWP7Y5
        cW1QUEz8teTgiTH13zFM0or+oX9eoTPZCJ3D/v3p546uDLsYUkdpRfcdierygFi4pBr8FZBXApmgGC574q9C9RlaXGIv/g8wP1/RzbBCbv5joTaOKEU0HOMrWTUeCpyTv0sLv3Ul6VHkX0vqd6+lPbja/1nfIqPGjA5VYHSZkoX5MwpPjsHKVjzEumKIP0v4gYjjbF/X
        eQLcjXh9skv88AO6oK4GjIjreWxmSdkgYzRpWgdHBhtkmgt6ED6nTWMRo7ivumWkwPvVWLlYuxlqfqFXH30r7+VIK935NzR00PgE0v5zzmQ9Qs/Qc1J7H4/e+f6dk3KPGjNvMXJ74LXtzAdvMPVUcxGEmxF+0H2eupMc/PzqtIPi9VuTQCq3J472/3OabbsDmUF+2Bkh
        VYQENu9lU7Ue2jtJi6bxCaCxboLc36WkvX0i0sK9nyYffOfyeQ++JmL4RwfEergRD9wsVQVd5Az0NLBkOY3aUOlk/nFJ1MqAv85fBlUsxFZI6/K33qMuYpGnI6nBV9ijWyNjp2zPYLyRKF6h3w2viPHZaFb24NSY6cev/1gYkDXIDdODsWDR8d1MPDzF1FJ6xl/K2nEE
        +9DyFR8cY48mCUWSvYofMzVMl1Q/DI9iP8YpJuID/BZznigs7K3+9jGaLmku9J4YF4c4yCkPo7FUSphpxnFWgEoNU8teYPxNYWKbBuMZHmxmB0hGD8FMPE0ZFAOpFBox2KsVghNuaiSVJD8KHrJIz2rUEifBsmAFsEgV58QtXBSfemyT24uhy6CFK6iAohLREJHWeWjG
        Dg6Aalbx1CPpB91R8yoB8tv0WGYSWN/q98GbX9c/g7Kmj9NWc4jgB92gPLFn109iPa5Ndk17i5LUaRYzy2TVlwhaV+4IVSeCvmXErPwuCcGuZSaKso+kj9qH6SQS+a+9iUgsurFw9NCOSyTXylrZZw09N4524U9O0td6PQEf0JMoUSeiP8VO/l00kYwqILwy2jw5HbO9
        AkjK5GqCURVWcZWsUlXaHr+rrAtmgSerIA4DcIq0Zddjs41ZA6+Tuc7L1QmTkJV7wMdAJ2/qCIqZN+Ish5R0GFEdBwtHN3StvNqV1aSUTMw5a9AfPR3wKGFuHsvCMU9XPYhNe4ARJEGUbkIGmFeQjBkR05/DSBUuRmQh6vbdo5FtNqLWRDhNLIOsoNfTkL0WqbL0bU3J
        5RmYrGOyoprsE0HjAgeojOe1sGveVlY1bfOxUxXH5IrrZJiR/LAoibp3FO7xIoPyQQ9OVdBGBNKxR/cvV07mOecAw40s1OWKyblUMx2vBXZkZrlJxjBg6UtZ18SF3Cf982c4K7uUTSRTaNPuOmYLFErRXZ/C1KHErXtAZDaqZOzJylQsKbKvQWHyaCVKJS1rkI+NjYSr
        bgXXYgSAMZBrAtix67ExzfCGwEZ+YpCSFU+8zCgwmgB7OqSxPrb/MV/EYEILvEaOvTuEpO/sl1TB/s6BCd8cLJXCGZ+9KCFGEBU67NBUIaYQvnVjHYIXVWf8SxFvVW0Lyq1Hw0lG90myup/I1kCKlRu7TJUemzbTsQPr2QU9ZBhFyba9Mt1HBonnHrqgl8JArkZj+IFa
        nKiN3YQgNhsRdSIwzoh6GeoKMQJ2UX3Sa4Ivwb04GgPdsIzIH+NmTlF6CsAChMrTs0TjmonOCtRwEgIsfTYldyVRgQlXjFu+mDW+HDTYZY2AoY0uZ1Dzpesod2Nji/iy2+kgZVxGx5x0h7UIv+zObGwS+95dVvVLjrrbanTuv2XS23rVstn0zdioeK5qLg4fFvidOzoh
        XbDVnLtd+bth2jNki2es5vxB3O+YiZevnwgEhwgZKnSYkxZ3Ba2/da7ObLkRBCNRaAx268jCf9+56fTKrzJeY/8w8jWdLLrz2yf+1jv70k4ZUfxC7OwdHnKa4jjb0lHDtsw7Xen8A+tzThiOvxNvn8NsT//4LJI9bzymbL+xbfcuDdp6txzNjkJ82yw7Vb4xz7/a9V7N
        DgVU3mtkL623592P8VHsh2uvCH0lmOUSA+WuanSni6+AqLBoCNGRYqDERIuFERvrhQL9WtBVkqpaqrCqBqtEqopSDa06Rg2smjixEkBt8KUCjVJJS0rJ4Mc28/VM6Vzb5CmXLMGVFz68dD2NA0+iGa1oI3eqYw9jhR3H/hZSyqRyp7LFHkrqbf2ZymmJ2yanEYW3LZn5
        GS0F4QorpHi8E1EcpSHSaOZ4+qHE6Bcwwd9NxTrkaxFj1KycgAoV55j0qSq5O+CITn9IV0VMLwTyv+Blr8OJ1+W7X6ICISk2xGx/CW5srK/GqtjRrK9jE+LmqbsyKX6g70Rol0HTLcar2jq0rQmjGvSj9GP+46IpGRdVH6QPcg7rVbd4ITN/xci1YWywzWDnbVQYZJSE
        qML3a80Vlg8WOqi9vbLlr3j+2vBsgA0Egvd5BX699mWDQTZdlDC2scE2E9a2hLMdyKRD1JJQVfld7yByVXh+mXC2I1TRXXy1f4PnrwzPJshAoowkyUSaYzaqJZcbO2uftqKl0x0pupBqK0+h7lCHf1n+5+X/Z9Tfwx70wIj1fUUK5zpCXCHUVdbB+QoBCCEghIAQAgKY
        FJIPb1RLW77pyg+ZeOgllOAB3n8HdC9aggVl8ZJEHUnSiTSimQ5Xn6wzv7N7zCl3xK5YYW0LbtJNoiUhishqQ4/u01oZ/AQ3h4RyJJYzqVxpyie53GnLN135IRNzJakk5G1ulIRygBNzHakkJDgrGjyuW31a3fKHjnusKZfdihVsM9iBt19C0CQJObJPK7S6Kyu/Eohq
        EdUiqkVUi6gWUS2ioAHV4bIpspDqKiffyBu01G1tVEssJzQxX1NKQVkFZRUY44DBzNng740YB4xxwHQMpmM4LcPBvPvVa3efzyVbG9e2RIkukuQSaVxDsstgL1E/cDB71VLKk1rdk2/kJM9pGU7LcJQDRzlwMLOiYYd2N67HlojVhrENwRLLkrC2Jdxx+7RCqhNa3VUl
        nPCYzPLA78PnEoL2GdpnaJ+hb3uXoVtMt5huMS30HQQ0PClWgg0HvlVhvBKYhveqYSZWELTS/HGfe3ye51ayACEIFJIgoQgjme1qdcE2E/bYfVrhqi/EkPy20oSqyu94/iK3o/Bwe9USy5lUrjTlk1zutOWbrvxSypNa3ZNvYOXBUx483Kxo0MS7PHjWe2odz3rc5JOm
        fkGkAZEGRBqQW9mnFVztsIadmFeacKojRBVCj+4zqzh5JQjTEqYlTEuYljAtYVrCfJABm+NKlOIKqapy8l3kcZJMSxhlqhYGmRUNM9Ew1sBYw01D2qIFlRZUWtCOoh1FdQXVFfRW92mFVvdv8Pz/jucTypFYzqRypSmf5HKnLd905YeMKz3Y290nJ99Fqgu2payysMrC
        KgtrLay0nLyTb1qyQCEJEgrMTllawdXGjpGVJpzqQHbKsqHVXXLybQ4J5UgsZ1K50pRPcrnTlm+68kOmyR3eq+A7ee/kpfMllAOcJStakk5gZsmSZJ3BjutWn0533EMJIwWAFABSAHQA6ACgA4AOAB0AOkC0gGgB0QKiBUQLiBYQLSBaQPgAAcxJdPJdpL4hWkAoAaEE
        hBIQwLhsvXorIKwAlBIQHLAmrFhBNsHZX9yAHQR1BNQREBzTsfsrH7KFZAvJFpItJFtItpBsIanjY1NOuBK5QqqqnHwXKYvIFpJKQioJqSSklZBWQloJJBWQUUBGAXUI6hAE7dQKV30h1Qmt7u94ftwzoU+0ErkAeInKh2oR1SKqRVSLKJ+goEGSun1nSXzA3WoJ5Ugs
        Z1K50pQPPLT4oKyCsoqb+R6P8CULEIJACfvVBdlEGNsQfHifVtjqDVd9IdUJre4qga6PA8c3cFqG0zKcluG0DKdlOJi9IaU8qdU9+eY9O/oO8yRnoySWM6lcaYwzCX5vP7US4lgHjnWApQaWGhgelgwa2MNGA8OTOu7+YgnuMNxhuMM0vFcNGFcP0fCgRMu2mG4x3WK6
        xXSL6RbTA9/QjggJCdyolljOpHJhhpZStNXQVkNbzc3G4xUiWaCQBAlFGMnI6oJthrzb/XUOVrQftrsiMfurIGzHcluW61u4voWLHXSMuUSJxG1ZbstyW5aLHbC7rViprnLyDXsfgRWAS5RQ3JbltixXuU/84VqXB/fOHTcwWdChfVphplz1K1awzYRV7Ja92nCuI8QV
        Ql1lFRCvhMfD7VUDx9UIvNu3UdKUT3K508p2I0knu1gpspDqKiffyBKC13K8luONfFNeMjgsWrLL3MvE3xEE2akVXO2wkl3bV6xwtgMZN3kjvsAgkyRBBsBxEz/TEqYlTEsYYWCEgUFG7eornMysaCffyMC0hEFG5LtlknQijW5Idpn1Oq5XOgF3ENxBMLhVCzewQEDR
        SbFCbWUVCVfIwgoL6ytsS9mWsi1l0b1q6XS3pqboEi316D7zFL6XzpdQDnBiJmeVhVUWduorzf4urz/1piULIxyCD+/TClu94aovpDrovHx9R96TehtDQjkSy5lUrjS6WQLJOkdLq1vS6Y4UW3gK37XwZYclCTqQqCNJOpFm3vRzg3oMoY7DCIdgoQkrXMJJbl1bXYgt
        hB7dp7Um7FciEC0gWkAAI/bsK1oa3ZCsM2l1SzrdkTJut1vZ9ioFCCUglIDwgZUu2WjS6pZ7LB6kBJQSUEpAKQGNBDQSEJwUaxUXpzgsJOhAoo5AE4sXEpx1gZJ1Nml1SzrbcVLzvvbr6tMYh2SjSatb7ikjSwUkFZBUQFIBGQVkFJBRUEpBKQWlFBQ0y2ImCqUUFDRK
        Ts7UKYyyij+9rp9UQKBpyYKEIoxwCBaasMIlnPAIEYZQYVkZ89TMCwlGkKgjD/zOHR5oA4UkSCjCCIdgoQkrXEKFZR0ITnmeBWbKh7Rv3afYN26fVmA1g6oVpnqCqx22esNVX0h1Qqu7tpkTuzkklCOxnEnlSlM+yeVOW77pyi+lPKnVfQrfS+dLKEdiOZPKlaZwAgxp
        V/ph/PlToCyFD4EhKKho2LDjuKbnCZLi0NUdpx/HvqYYNMmPICkOzeUxaFIeQVIc+tzq5XJ03NJbybncct5yTPVSX8GAppLZshJRzr0WNhSrdpeej1FrVFSMtl59K/nv5coAPw1FRy4X/wpPqJrfoPymMRxx67EnlWdUlibb44cZSxPLWaaQ7U+qRhiBJxu2Ha5YMHOs
        Qf+fYVZOwXYe2ROYKJOeY8cS/jk90xpHlrfoBifHzPvsV1cxxAXt09DzG4HVAVUNi2L+zlWW/9E40ObTJsDTh4ZDDjB23NzkcuNIftr0Sd1XleVYPkNqqp7wG04IbENys3d5cP+EZnpLxOvQPLjX/P6eFfG1HMu3FXeg5DGEtvJ/zw9KbkKAAwGOBDgR4IYAZyS+bILh
        SBy721Bw5ONJtcEtVuYlv0+Qls4L1475vwAaMYH2j+chSITH5/iOtqjhSEw3LjUpiLN9/hSLvzLNkQ7HoY76ybZdDUs+rwxoq7ViBfEyP+EhWNPlQwEAs+38M9uz5qlmzT9s1KTMYtDV6Gik3UisDmjRRVfVGi+JquzS86u45FcpsbJdBSvuLgz3Ql+BhQWDwTAwMMMO
        h5o0beLgUewMQ/VI0QmWofaojQUeNWFbASRyyvKp8ARtCStwGslQ7PUJh/ICHBwEAoVCodsozzFsHLUROlWciV8bBdWrV5XWjjigW4/auivB4BYWXsUduNStjkRpoeAtsP9anqtW02XrRg8/aZy01LYhzzHFaLFxcJWiQWPg+lxRIxQjYuPg1i5BITa+iaSdfge5QXAL
        Go1GYzAYDB7cIKsi2DBNipgEPQ32IuHNCo73xwlUBmBi4nWXuEAMciouHFylqNGQCgbJCmIQiGFB3XUhvvtAcQDMH1wlywLFCIWaYZD1PcekBVixlMEYFmKHh10yjsv6WFrh7tKanB3jM2jM8qkdcsXULComjBTu6lkepbXN2Dtj+r2ukCvCmFP3XuHBHmvh+DncZHYz
        sw65HLVjUY8Xz1BPL3vqqcy4ouD9nvuj1SkI/TyoZnEUOV6P5cbkOi3u5+fyqMfPsYqohru/Vl5Tzn6sI9tfj3u+DLujH0sa2SWnnOIYONCWZ55nvVRtt1b7RvZgySkI0HvcW3CPouyH522ocaSCCpiSM/T4fq+IDjyf0dcL8iFBD9aJUtjyW1/v5O5RTbnymPRwRy5o
        D0rVZ9UjqbeGHQ0/r9PuBUUQwGX8FDVZ5Pmu5m6YW5/bDrkgQCIT2Nl9tnMbsy8gKZoAV/J6Ij9vSlnaz+OiyKaRg9BVqav2NvVrGR9tNmMcRQ9CIzR6PFtOFlP7TbmXY0d75FAEeQyMYxv1fC2r2F7vuds4GkGKodPut5qk3Of2oY5AbJcBt5Klc7ZY8GPOyemyMFHT
        mHfTE9Dw00p5TioovrBR6+3UfQFW7pVNgFqQC/IYVF6ngEma0DDxmX09XSOKnsMMuO5nT0LzrnN+tRtbFL+saX0gC+MXx4c0rM560FTCnHyh+270ycchh6RZvRKsVL0Bie72zuPJuaTJ9cQbLuZOJxI0K8tww2uHi7ApcvSGqU+YerKaxWIDL3CaHm+nKhyKHgBKouZO
        3cecR/20dzopqZ4+OAzj5mypG/Mud6dpBguRriUXpBi6dHfPhaKJVxzZN09nklRQCVNyaq3vd1dzSmc/2XApJxdUwcZs/zNpXo+qTdp0qDGNIL2gWE1T5/vxyiPv3mxGVFJBesGN+tf47upOmjXKWC6R6wFMffo/bV96PXXeHLMLy1ljSCmO2vS8AXADTiL9Bfr1GjX3
        wWYbGlP0xDhsVdo6zNzJDidK7fWeUlpR5JwXwVZddNvd9+3NCWtKKTeNHoRl1aXm2mzeSdvtO8IVGkWAHu40Ka+nc8P3mZW3l0cRBJiSMyT5fTmvbL+vYQpDIwiwDe3UfToHlvUVF0foAShOE6B/AT/fDWd22bZm6NR2TA3ryuuTCe/37uRhTVnntOTi3gBIbAblqfdU
        YHiWV3UlGkGAiz3NU/NS2KaX5bwDS6eeIqgqq+p1cqYGnfN+cm8vyaVdyAjCJwlD9TRO1Lvkbv0bfdcc10JWGzkIYhVx3N6lxxxnJ7tfUt9lpHp8hT60zyymcaJfD6hBW1+vV0uKHpUwkVNjx/eg6msGHiuTLkcuaB+05TTDxOpVHB1R8/q8WaR6ADoC6nPfxjWR+Xrc
        0drkReiJL7gBtyJvr2cY2isiKjm5oEYMiU2Qm4mnm1wc36VPVVmSajuWwqXXe73HqXtyvdyWzKyVriUpBviu/ofWJHNyGAmu7a6eq4pd3Cd6ruFubI31MuQDNOrEvdZmeJ3X9WBUMcK+FffcSkckCzYLQz5M6Ne798AhFnHn8d5Z7vnMKMMTeQEq1EJHdYf+tn68Yw5Q
        drrmasm1dWqYmDnvyPPxzkFi/ObO9pFUUAl7BPboND5V1fAu4OMyQ1OEHu9BqYprMU/VHX4MCGZ2Hyq3i1TO6WSwt9t81ulzX8npwfvuWaaFjUD4an9m63v3vYarOI0/81hHrgjBGdkJcP7ehEH0mcUupk3RE2W4odKYuvyaXmWq3NhzQ4octSF1W1KuDxnZvl8qTprQ
        U3NDUDJJTN+St5lL3bcDsR2KIE+Bw16oy+UhCzvLHluhKAKkYlrxKff23aGM3G4D7VAEAabcjHdYJshkrb0eO5s0Zb+YdT5Ewabbf036+Z7H11PktCbNe7qE5IJCDoqV17m+xNWd2bW7cRRBAJd1r2wUO53I3Ck9NHqOrZDBz5LuxFlNBo7G7sPdcpHqQchVznVQj3eH
        ObXfl9K5RK4H4Wr0q7BuQOL70HQNZghQBKkFDDe35PNc00m8X1OXNo02wKXXZysaCvOJ9mrvVpP8Hg2bIijM0MNeI5evxxJnp7LbI6Yp2mYiwk2lm2k1zzflLOn1NhVyaMQ1btjGNofXCorWMqF5NIIAilKUa8jSi3N+uTVBow7gur/pMOZgz6OmcB7qjGXqGa2ls3fx
        T2d5ColLPV7Zb+tO1ut1cPCQCwJcqZtG/JJvMaozoIgOP8+1ZJeccoqzXDW3HWIJxYNkZ+t2eaehvOSUcfpPrYAU3CiQYvtsCVjysPtidUFJ9XgJjOR5hO8XcKX4vIEPWPIi5KiHXruHXOq2AgPpw/cet0XSfrLOdcJETfvs1HsYuNd4v9Gg2uR6GjFs1J4wdMx7WLht
        7bK+WlEGgQjfQSU1KLXoEXJ7tZ2qc8j1hBbcL6kJ2c19rPZMKoS1Cgwpgo6gkHrmXyPH/GlCzwb8bVd9N7k5OfPaJtc0eqN2uLh7cE1NyW7HejyibYSiJ8oBVQ2luLabhZSGbxjRaAKgjrmvRNO3OTf7oUJkdnPWHvlg4K84d9Rvs1oGe2/Rp4Pd69/seT/KYekPSeZ/
        1L/F+28zsByXJDz4jV8kvNiK3t7KKEvanAkNuSBAD5h03s17qVtpkHgTzEJJ1SAYwRish9gtL6iSrKYHteR6PIYtueH0eUI1BMvXrWiR6gEoQmcreeE9QG5rlVONyPWoBce61lqDx6GfN1R2QKMHkKh4/BfCK6TeHWTt9WDYFD0Grn7FDQ0qLg663MDQ+xF9sFeJtBF/
        YI3Get/0J3lr9GFO9ZshWkqqo6RKwJ6h5nHMQTR9IxWNHgBjOJvxkT65Pcna9m3uQJLqUQp9SC+c6KXxMbvfacuD9spKqgcwcRPFd5+lUtpx7t6d5OR6Kthy2xG799nO7s5YLAtKJUunHp2gaC2JRv4N6tEx0LcTPjuzdi5Mz0gk0JXog+Ve55yg85UdnJ0L0jYxE5jR
        mEac66OP4E0pL3KuSaoonHDlrpdtzTvfyMuHskdIuvT4GLqqdJk7r6NjZ/ie4QURBMAmFLZUqpimNb6pla8tb5O6Iakgb4FleB9kolabURtt+lo8iiBAp93zJXIRd9bxuguDBzgFLshfmFITUyKZENjj9rQpggDbyLq8hqXzfGr6hoQggBqR6+PR42V5mWFGKuf8LrQ/
        tp0EOwNtb1Az3o/haUwuKJ6QtaOWn5neorbl3oEuyfUEFK5+xdd7RnT129sTUqsuaqnI9cQzTFWZ6pbd4NvTqPKVWGylc3JBHgNKoObyswQXGVh7m9uEIqfuhuGtH+b5clfydU+79BaHRo+30AOkGrFIdH7D/g3WY88tT1aLnHQjmEoz7fNOzGmy90qvzXAKS67HwJbf
        muv3oUpuJzFunZZG0BAEKq2Gm+xV1QxfxJxIKqgEp+6zpXLcT5y3wVFuuwcqHZLqKSFrZYbgEH2e9OZwm7otr3NISCqohEuvz0baUa3TU9rpjn2XmrCnXc3lRDVsVdvyuGteMtucD7msmCapHoRFhUVKXIK9lXGYwhDFcFG0zb6GZaXlJNfEfslW07v0BXaTRg/C9ids
        L5RANSOPCSdjx98rClx06emiMFETzVmZNY+csuWG17VCpyCBjduByPkx8eyH+sAtR5egAhSnK5S6/Iwe9sOX7Q68Q3JBisGN+t2Dqud/LGBPmkYPYNPt+woRmdjj6w3cWfh9Xs3hKIJ8hlvj7kQ2s7xfEbX69gRz7eFQpCX4gKqpQr2FzpKI7h4LONIQOhQD4tB683nL
        uqMLMyJjckEARrPzNovMNvYW2GNE0QPost16WU3q9ziseD/vyAOKNgPT2HSJz5zRfK4RwRGNnjjDplvYmkoq/TU86mTr3qYvuhUl1VOCev/1JDPyb96jC3ZmsfdlTjYUbXUYHGffu/XWncMG+N3cRmdR5NrUQ8qmRv8NHzwaCEujDUI4FDkAHUbLhVB/oRdrLqRSKyPi
        UOQguD7Jdb3sNM31Nzn+pWYmsrDkPW+W3bgniVUOiEb6IirnZ6dXAV/2uFsGnXqqYI5qdto7p6PHZ//8xZdqSpZOPQ0aumwrffceU6mLFnzrwxIVFEiYNWfWBbmZk9yZYXcQu1eTT+SCFMOusXO/xTLRuGrOshn1NMuKXFwVrFGtKHNyYlx1ltu2r4JIkurpqOAo3+N0
        H+GhRMz/bk4/KIFU291NqR/SI6UaNUH1tjTaJW/agih6YgsXdVPev3qvdSgsqXopZVg69QxNIVUl5W8z8YTOie8K4s1uSEnlIAQfG6Q0IP+C/YwdMhf7X3Gh57vJFSGEo4dq/byy0Luej50ZLI2ekEIftpeMHSK4esGU3Ea+Jwok1eMpzJ5PsoaL6nTMc3hBTi6ogo3a
        3ifvZ+o2+7llS+xQ9AC0tqYAp/HX3gUn9i1azdAFUPQoBsf4xofueZNpxBfb7N1lxhQ9eiFls2ys1W+jYWqcfaprH0XGwjEqhdvT+wu8l1LtIrdz3F1R5CBcVb3qnm4yQUb+3sN4OjRyEA6jH5ptLrnqbmp90a0Lxf96YgrsOQ9UjKbnK4S2PZ9xHDS5nnO8cD3S9QwC
        9SZzZmd9P1A6hKLNhJtPvnnl0Id5Fw1NCBTbMC9qh6R6Wips5Kr92rzHfhzy22cvQK6nAjWobj9ygp2/cssYpZBGj2JwafdMfh+5waRJb6uilSIIkIgMSwneRREer3g+IX1eStHI8R2ux8OEQIvweSxz5ny9pxmmyaX1xWdF1drxwGucP4Dele803nu8RLaPIqNeUy8g
        BjH2ekWpKN9Pot1HUSZnRfHjo2aNDlGZ3F6xRzM3/9TeWrr0RBa6ZL+WYfraMle989ChywxiSAkd3RQmatTuy365XiWebVSrSJnVXA9g41ZvDcnc66iavZ7iIhUEULQS5RIaAG76evC4RuTiDjfgaL8Bk/oVqx6Pp5oeNo04QBrN5KlHdkO+nqlWQGg7CMH1v6UN9aCu
        8xcEex7vBlRIkdODBc92T69tQi8ejVp1Gyh6TZcWR66pcdN70HVpGpvzcG1kdnS7MUUcgFGMd85vDr3Tlc0WCrNKtGkPyqp0yadiTEmiM+6vIU8AZh/rn6EYxb87ofeJYurA7YSCPKB2n0CfQZTGi3/vzqDcguuAGh8E928jYMbFgWuD1NWvKz1YVz1cl3jHgetUf2Ot
        47u/ZATB2uv2g5WB2R7569TJAOpEbhYRl8WDX0D/bq6LuT9h0H5bbQryY6u1/N56oIbrzqu5/pxXCK4BvqN1bzrVo/bxyDDpNLbL/8MRKsbLthcjKGy/hzgPsZiNX1aNA0f+FHSOnuf+ydivND1cIw+pno/IGFi7adt5VPYTzA83P1Y2McG2uvXJdsO7TbewOqvy+Zrj
        QU9UOiuFTbbxT7FsS+vW0+EKk8OV+HMZpbgbR3LkPhzL8dcEcKInbuFUT92JM3rGPTgrZ8MCzuk5d+K8nA8buKAX3IuLcjGcxilVdQdLVtgDEwsvcOrpDi65wmfccodDPPKE+/Dq6w4++f7GW8GvfxiGq39P9tpHsDfEz4FIGMiE+dTb/bC340g5OFPOgSqcJb7nCpeu
        68fS0hmh8Juh8UVvgIC/SZF+zfwr6BEjwjH0xNujyfjy/zCvx7FJwxvAl991Jt5aoruuYy2mTxl053/WpVa4Gns9Sq21itTDz/xvgHGMX7Fy6ZnY+I4lSv8Pc/sPqFWBYskUAqHBaQ3irf8uFrz4/5RYTqoaw1XCiu0hiKiqwgKsOzYjnvhAHWask5rH8KTXIw6UVYYr
        YRU7FNd/6sE58uiDxwwpMN40JL7bgzJM9Sp2X/2fvA1g2GIMgvH16PTkASv53RlDAntm7YjmJgLlfNjntZ3doRGxz/OpuWW31LxRQMXAEL9sljs1OrvyDp7JQlwXPxZQ4a7FUlRcdbfKKu56cMeqduxZB3X4bXI8rt940VydQkBOd5aunhdTS3aMahIKbu14u8DfeFOA
        VJXPCt4zgw3wzcFhlS51d8e19Z1XFuPC1SLumfVu/zV8LDy3NvUo+URqepWw3s1Rn5NkbRGCphIo+yoRn3Mcs2rn8TRSFarBEvf5Np0Vj9+tJ3Yjh7+Ikhc2lEmrbaDUCTCxgmFj/GErcDuIHMvGzkQZEE2gRSteQdrCqOdEEa/3TjHEgRfNlYZLL0SFYgGyAMENp6Sf
        9RScDEmE/QC9OVcN9jroLk49TpZmkx79A1XRt8tVTg1hfnC4p/letfnyZWSdabwIDFQQp4DYo4mnuNmIU/J5awHrHU7YdywQFHCopE253t2nxgWIwhmHqXMD19blWEIlRdiu4Rb40GlBWAr8Y6DvAlz4Bg0LZoTuuX+PHzxqtFZotrNxa7jD9LfNrxvKmwsLaZ5TIUzS
        FDiqnojTD4qZrgK9CSobkTItvVamutGoDBOysoOflICy63gLxwPbl3xprgwnBKTWL68BSUp+qvg7AFCUnUC7y1Gvd4RQs2vvn79n6nBR2A/UxTeRLygMrQVJFfFy3clVOhEssdRMQAsEeO1PUkbKtfXayhuRUPacVqgKD4cyhkTlEhhgLmE32jo+nBpg4BUz7hvRraW2
        w+oYrz6/a9KPFEEX690Gt9tMcy/c+xg4SUULb68JzFrIDYAlD7m4Nn2FzgVLJsXO8LCch7d02GFvi2Y9NDSkNsr6+nOj3B4h0lRaBDttnHeIZXmZdXh00RLtS/nrGbv1fI9ovKkq/Oz4BbgSkFHSLz/KQpr9IMhBIieMd5B4pFC3+yyruVGmOwtRRfNBKP0gGSx+KW1J
        PCnroOQX6tRdUrJU+ukwlyryj9eOR03CSuhklkn1iPA4iDjgFXFeToYUIp4LX0a3kMFwrNjIiJI+4oKoaCOZI3KzNM3gv9zrGkHgLBSSHcUZKqJJZuOjE6+u9Ef+LUK0zRgSMCGhKA3oWOjtTl6Rfv5VwmZlvD9FuPG73UdnWfb+wj3nHTJEvsRCWS6mvR2m1hE/JAvS
        mqVJzUw6WA/zJzMiyOBh35ihm9AEs+bOo+gksvDauTzHaQp2SaZE4h3OCZslc+IWbjWZYoiII+FCB8PuiR6497iflsbNlShXYJf0t4ppQozt4VolEa56/ZicpaCa4bSxW0NMA5z+QWNlVArPcy9Vd4TGtr0gg9cKOB+4A0aCyw4AW+MxpNWtyhx5Dux61M0X8b3CosBS
        c/8uwCqUEtVlhbKtZjVRvHMLjmafjDycoEC0j7R6Oe/Tj1uiTVnLdQsO9Bhf6EkiqhajA0droyZVL94zvLTDZLNaWIuIt6WkmVm3fp2jS9u7zM4r7eQ/oS8+Zh35h7+JRUqv2FeS2tSXKmIIEwICuEKY0hl4FSXIwpoSi2cYQVrTQTBR7DBlQ5L1KbIEbsBXXCTFNwgC
        mubMa2dijwrCVmwC4YLL8bDAOW4AJSMAOsCIO1LLVusOZTEGyZ9JQBBh5bx/fgtipCdXkE+2I0RzYctPAAyINGgGfAq1o5x0GivkDq9yJTHCK9poVtZzwfCOZJqThMgSz3p0NyieEgZeJoOFfTIj4sF/48e0LVNUU1WTcGkjYCJQCHcg85/1aWw/aRpRTD5+JRZpjn5S
        B1qDTGOyt3YO+xkiF0vwrc/fAkYRMYn5iDisrduzZqMQdgoBIJHctgysCQoBW+FYKhQmC0GzieV2C1EYI4FqIbkLiwAsilzNrM7xeAUFijx96/eEHxxzfTafmT/hmg71RzzdiL9VbHneoRNpj1S2gmWIByVXUInekVFyZeMkACL0DkRz49BELWyB2KKLNG1RhL+jaVWJ
        Fn4auKrx+gxh0BcNuC6hZa/HQDCj7dHeb40CG6OVEqoEPgbd6HXSxG7GL3lKFkAGVFxvmshcOGE0W1pZd2ah6ElHYrdlQs2kOuRtFjnAYA3ySGFXBiMqFW2KFlwuXLAqDfZ0a6pA/72u+op5NyXhmot+zwheFzVDaRR+v9pBR6YZR87tVscza13FDIacqVOWKjXDszaO
        C8liGA8lIe9JlMA0oSPNL8pcqsy4XEWldggpGVeic0gfrgwLl0gqrmuKLNnVZX09/Dq1MHnMUk4RPdfZJca1xeUcMbbtlndNrLMT215HIg4qFaeDREVB5nfSXR5tFesCHHtlPDuBka5w8d3lgbiO1R9oXIgz1if3Cl25C4GaSnXByXfseqQKz1/RzyUnpqjSFTHzFURG
        PXkn9U6Xr9t9FtMwnOvRwpdj0kyje3HaD/AJW9Q6rD1BbwqxNnvLQ83M073TDWS6v1pguEtbFSwN9pY8P6STmlpNEZIlSfH7W2AUvQHVhpSzdjpi6U417+Kp1wY2/D5YoVSQKQpMjeK8juTbcm0MRbguFzdo1f1KuCFk2vZVaFu7aBqynrCpEjIDKmvHCJHIZjmwpVAi
        7SotO/XuSy74bkSBSyWJiZVXawHdd613qZp9dg++F6EmqgPPNCJ9cAVxGCzXUn0rqKspSEAxJ1QrBMXAurZbQQq7e/fBCPQy1DrCjI9NsKMf1hI0/SrLQADJGv061nWbYroarP9t8AMP/61W/9lJy1JWob/PZh/vlBTOuvHWbHUAn0TZGBXSOVLvpZDRkYZf+gxpfdak
        E8EENxAo4+9bqCvFVJyPzmBCl/lRVmFa8geEXk8XGU0VyJQgmV+cZtIeV7uQm7qUCHYFbqLAkkrqhGg1i++lZ+J/0DmgwqgphNxdZFhZ+eXQLbxiiq0U213QuLjB0R8iKarEaH/6TMtOKVa7BnsEZ4m7uaBeZt5IosK0MbXck9ZoTRts+TvfgGqJJ5snA2itWGf6RlYW
        AJb882BG0lLu7HSqM/bHFM1Vm6SYpYp0AZDkh4aj0j3Sow3WQf0UlVlFnZtbsfJ4SuKgKCWv3EgBW6kwJa9UVHZpmOKUsMvVhdCuHV3BRKQAZoQCwMt+IsivckfovzvST6EcVsyeGXs1e5A4N0Gh6IVyP8UYH7XmXAXScy6GHnIBwGzHqojn9Co+H4z8/lhTKkKmQNyp
        S3S/5755Rq5V1s7GlmBg5csRk99JaIgwd57r8UirbN1xTqTAKndUVd0V09gS58mE1qAkM8U5L9DkZIZX0bpkn32vw957MDvBDggXOajV7UTJ/GvTt0LjXdu0WminqmpnifNTCO2ip7jximqWRElB0ZQg5FNIk7ct8Zyp4hUc6TWelXbTr34eEwEYPVeNLgB2YZVndAes
        QQ1Sn4HkT6PlQu6vCwwWT/3yW2J57FyKdo0nkjvb1R64Zu969VRunoK+Y3f5RLlAPutcIQJrF4mbyPF33OTQ8HOVOSxe+4TwzsdcQzWUnRd3LV/t6LyFmm/280bXa5hGrICnXdJi98Rr8/dgjSwbZwoYsq5ButeBrxVnPWXI09sFCbps6W2c5Vett6F2gJWvq3rmGnjA
        tdIlGusGfGGdp8FDesp25QJRhxpItlWPanXLH+ie7hpKPferMMJ8ne/dZ4nqXLkT6SsieKjG30IaHi6SSrRSyze4oDZMNCDqPdx2ypB1501LIIyhrwYTcM1BxatUlYWkmszVYEhOMoOPtpzuKS9OiBlzgFlT7FJGMHMMAnt9Zi2CwWGc1EOCIpphgRUzh9STjopAUGDk
        cGYE
        """;
}
