/*
 * Evaluates a text by recursive descent, with each method eating what it has read from the front
 * of _rest. Sum joins products and Product joins factors, so 2 + 3 * 4 gives 14; Factor reads a
 * sign, a bracket, which leads back to Sum, or a number. The first piece that doesn't fit returns
 * false through all of them.
 */
using System.Globalization;

namespace HollowLantern;

/// <summary>Reckons with numbers, + - * / and brackets. Decimal, so that 0.29 * 100 is 29.</summary>
internal ref struct Arithmetic
{
    /// <summary>
    /// Bounds the recursion, as brackets and leading signs each go one deeper: a number in 31
    /// brackets is read, in 32 it is refused.
    /// </summary>
    private const int MaxDepth = 32;

    private ReadOnlySpan<char> _rest;
    private int _depth;

    /// <summary>False for anything that is no such sum, and for results beyond all bounds.</summary>
    public static bool TryEvaluate(ReadOnlySpan<char> text, out decimal result)
    {
        var sum = new Arithmetic { _rest = text };
        try
        {
            // Whatever is left over makes it fail: "2 3" stops before the 3. The result may then
            // hold a part, here 2, so it counts only with true.
            return sum.Sum(out result) && sum.Next == '\0';
        }
        catch (Exception e) when (e is OverflowException or DivideByZeroException)
        {
            result = 0m;
            return false;
        }
    }

    /// <summary>
    /// Looking also drops leading blanks, so the Take that follows removes the very character seen.
    /// '\0' marks the end.
    /// </summary>
    private char Next => (_rest = _rest.TrimStart()).Length > 0 ? _rest[0] : '\0';

    private bool Sum(out decimal result)
    {
        if (!Product(out result)) return false;
        // A loop, so that equal ranks go from left to right: 10 - 4 - 3 is 3.
        while (Next is '+' or '-')
        {
            var sign = Take() == '-' ? -1 : 1;
            if (!Product(out var other)) return false;
            result += sign * other;
        }
        return true;
    }

    private bool Product(out decimal result)
    {
        if (!Factor(out result)) return false;
        while (Next is '*' or '/')
        {
            var isDivision = Take() == '/';
            if (!Factor(out var other)) return false;
            result = isDivision ? result / other : result * other;
        }
        return true;
    }

    private bool Factor(out decimal result)
    {
        result = 0m;
        if (++_depth > MaxDepth) return false;
        bool isRead;
        switch (Next)
        {
            case '+' or '-':
                var sign = Take() == '-' ? -1 : 1;
                isRead = Factor(out result);
                result *= sign;
                break;
            case '(':
                Take();
                isRead = Sum(out result) && Next == ')' && Take() == ')';
                break;
            default:
                isRead = Number(out result);
                break;
        }
        _depth--;
        return isRead;
    }

    private bool Number(out decimal result)
    {
        // Takes all that could belong to a number and leaves the verdict to TryParse: "1.2.3" is
        // taken whole and refused, as is an empty piece.
        var length = 0;
        while (length < _rest.Length && (char.IsAsciiDigit(_rest[length]) || _rest[length] is '.' or 'e' or 'E' || IsSignOfPower(length))) length++;
        var isNumber = decimal.TryParse(_rest[..length], NumberStyles.AllowDecimalPoint | NumberStyles.AllowExponent, CultureInfo.InvariantCulture, out result);
        _rest = _rest[length..];
        return isNumber;
    }

    /// <summary>
    /// Tells the plus in 2e+3, which is part of 2000, from the one in 2+3.
    /// </summary>
    private readonly bool IsSignOfPower(int at) => at > 0 && _rest[at] is '+' or '-' && _rest[at - 1] is 'e' or 'E';

    private char Take()
    {
        var taken = _rest[0];
        _rest = _rest[1..];
        return taken;
    }
}
