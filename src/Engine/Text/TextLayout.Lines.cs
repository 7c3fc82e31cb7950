namespace Engine;

/// <summary>Where lines end.</summary>
internal sealed partial class TextLayout
{
    /// <summary>Numbers and names stay whole; only what is longer may be broken anywhere.</summary>
    private const int LongestWord = 20;

    /// <summary>In parts of the room, for a line that ends early; and how much of one may stay empty while others follow.</summary>
    private const float ShortestLine = 0.35f, LargestGap = 0.25f;

    /// <summary>In parts of the line before it, for a last line that looks left over.</summary>
    private const float ShortLast = 0.45f;

    /// <summary>How many parts of the room a place may lie ahead for each point that it is better.</summary>
    private const float RoomForMerit = 0.3f;

    /// <summary>So much a line is narrowed to end with a phrase: nobody sees it beside its neighbours.</summary>
    private const float Tight = 0.92f;

    /// <summary>To this part of its size a text shrinks before a word is torn.</summary>
    private const float SmallestWhole = 0.75f;

    /// <summary>Characters that would look lost on a line of their own.</summary>
    private const int Lost = 2;

    /// <summary>Longer rows of Chinese signs are sentences.</summary>
    private const int LongestName = 8;

    private bool _isTorn;

    private void Break()
    {
        (_lineCount, _isTorn) = (0, false);
        var room = _room.X > 0f ? _room.X / Size * Tolerance : float.PositiveInfinity;
        for (var start = 0; start <= _cellCount;)
        {
            var end = start;
            while (end < _cellCount && _cells[end].Character != '\n') end++;
            BreakParagraph(start, end, room);
            start = end + 1;
        }
    }

    private void BreakParagraph(int start, int end, float room)
    {
        var width = WidthOf(start, end);
        var isNarrowed = width > room && _body.IsSqueezed;
        if (width <= room || !_body.IsWrapped || (isNarrowed && width * Squeeze <= room))
        {
            AddLine(start, end, width, isNarrowed ? Math.Max(Squeeze, room / width) : 1f);
            return;
        }
        var even = EvenRoom(start, end, room);
        while (start < end)
        {
            var cut = FindBetter(start, FindCut(start, end, even), end, room);
            width = WidthOf(start, cut);
            AddLine(start, cut, width, width > room && _body.IsSqueezed ? Math.Max(Squeeze, room / width) : 1f);
            start = cut;
        }
    }

    /// <summary>
    /// Three lines or more in the middle of a sign, of which the last would have a few words only, get one length: the least room that needs
    /// no further line. Two lines share their words by <see cref="FindBetter"/>.
    /// </summary>
    private float EvenRoom(int start, int end, float room)
    {
        if (_body.Anchor.ToFraction().X != 0.5f) return room;
        var isTorn = _isTorn;
        var (lines, before, last) = (0, 0f, 0f);
        for (var at = start; at < end; lines++)
        {
            var cut = FindCut(at, end, room);
            if (cut < end && !LineBreaks.IsBlank(_cells[cut - 1].Character)) // Chinese and Japanese lines end by their merits.
            {
                lines = 0;
                break;
            }
            (before, last, at) = (last, WidthOf(at, cut), cut);
        }
        var least = room;
        if (lines > 2 && last < before * ShortLast)
            for (var step = room / 4f; step > room / 100f; step /= 2f)
                if (LinesFrom(start, end, least - step) == lines) least -= step;
        _isTorn = isTorn; // Only by the lines that come of it.
        return least;
    }

    /// <summary>The end of a line that starts here: the last place that still fits, or the first when none does.</summary>
    private int FindCut(int start, int end, float room)
    {
        var width = 0f;
        var lastFit = -1;
        for (var i = start; i < end; i++)
        {
            if (i > start && IsAllowed(i))
            {
                if (width > room && lastFit >= 0) return lastFit;
                lastFit = i;
                if (width > room) return i;
            }
            if (!LineBreaks.IsBlank(_cells[i].Character) && width + _cells[i].Width > room)
            {
                if (lastFit >= 0) return lastFit;
                if (i > start && (i - start >= LongestWord || LineBreaks.IsWordless(_cells[i].Character))) return Tear(start, i);
            }
            width += _cells[i].Width;
        }
        return end;
    }

    private int Tear(int start, int at)
    {
        _isTorn = true;
        while (at > start + 1 && !LineBreaks.MayBeFirst(_cells[at].Character)) at--;
        return at;
    }

    private bool IsAllowed(int at) => _cells[at].IsJoint || LineBreaks.IsAllowed(_cells[at - 1].Character, _cells[at].Character);

    /// <summary>
    /// The last place that fits may lie within a Chinese or Japanese word, or leave a single letter for the last line. Then the line ends
    /// earlier, where the signs tell of a better place, if no further line comes of it, or a little later.
    /// </summary>
    private int FindBetter(int start, int cut, int end, float room)
    {
        if (cut == end || !IsAllowed(cut)) return cut;
        var (full, rest) = (WidthOf(start, cut), WidthOf(cut, end));
        var isLastNext = rest <= room;
        // In the middle of a sign two lines of a length look better than a long one above a single word.
        var isEven = isLastNext && rest < full * ShortLast && _body.Anchor.ToFraction().X == 0.5f;
        if (LineBreaks.IsBlank(_cells[cut - 1].Character) && !isEven && !(isLastNext && end - cut <= Lost)) return cut;
        var later = 0;
        if (_body.IsSqueezed && MeritOf(cut, start, end) <= LineBreaks.Unknown)
            for (var i = cut + 1; i < end && later == 0 && WidthOf(start, i) * Tight <= room; i++)
                if (IsAllowed(i) && MeritOf(i, start, end) >= LineBreaks.Phrase) later = i;
        var isWord = end - cut == Lost && LineBreaks.IsChinese(_cells[cut].Character) && !LineBreaks.IsChinese(_cells[cut - 1].Character) && MeritOf(cut, start, end) >= LineBreaks.Phrase;
        var (best, bestValue) = (cut, ValueOf(cut, full));
        for (var i = cut - 1; i > start; i--)
        {
            var width = WidthOf(start, i);
            if (width < room * ShortestLine || (isLastNext ? WidthOf(i, end) > room : full - width > room * LargestGap)) break;
            if (!IsAllowed(i) || ValueOf(i, width) is var value && value <= bestValue) continue;
            if (isWord && MeritOf(i, start, end) < LineBreaks.Phrase) continue; // "おもちゃの灯台": a short word may stand alone, rather than tear another.
            if (!isLastNext && LinesFrom(i, end, room) > LinesFrom(cut, end, room)) break;
            (best, bestValue) = (i, value);
        }
        return later > 0 && MeritOf(best, start, end) < LineBreaks.Pause ? later : best;

        float ValueOf(int at, float width) =>
            (MeritOf(at, start, end) - (end - at <= Lost ? LineBreaks.Pause : 0)) * room * RoomForMerit - (isEven ? Math.Max(width, WidthOf(at, end)) : full - width);
    }

    private int LinesFrom(int start, int end, float room)
    {
        var lines = 0;
        for (; start < end; lines++) start = FindCut(start, end, room);
        return lines;
    }

    /// <summary>Most words in Chinese signs are pairs: two together are one, and a name of four or six is best parted between two of them.</summary>
    private int MeritOf(int at, int start, int end)
    {
        if (_cells[at].IsJoint) return LineBreaks.Word;
        var merit = LineBreaks.MeritOf(_cells[at - 1].Character, _cells[at].Character);
        if (LineBreaks.IsBlank(_cells[at - 1].Character) && at - 2 >= start && LineBreaks.IsPause(_cells[at - 2].Character)) return merit + 1;
        if (merit != LineBreaks.Unknown || !LineBreaks.IsChinese(_cells[at].Character)) return merit;
        int first = at - 1, last = at;
        while (first > start && IsWithin(first)) first--;
        while (last + 1 < end && IsWithin(last + 1)) last++;
        var (length, part) = (last - first + 1, at - first);
        return length == 2 ? LineBreaks.Torn : length > LongestName ? merit : part % 2 == 1 ? 0 : length % 2 == 0 ? LineBreaks.Word : merit;

        bool IsWithin(int i) => LineBreaks.MeritOf(_cells[i - 1].Character, _cells[i].Character) == LineBreaks.Unknown;
    }
}
