namespace Torvel;

/// <summary>Expands the curves of the balance table into lists with an entry for each level.</summary>
public static class BalanceCurves
{
    /// <summary>Below this value the truncation of every step would eat most of a slow curve's growth.</summary>
    private const int SmallValue = 20;

    private const float LargestSlowMultiplier = 2;

    /// <summary>The start value, then one entry a step, each truncated.</summary>
    public static List<BigInteger> GetBalanceBigIntegerList(JsonField json, int? overrideSteps = null)
    {
        var start = json["startValue"].AsBigInteger();
        var multiplier = json["multiplier"].AsFloat();
        var steps = overrideSteps ?? json["steps"].AsInt();

        List<BigInteger> list = steps < 0 ? [] : [start];
        var power = multiplier;
        for (var i = 0; i < steps; i++)
        {
            if (multiplier <= LargestSlowMultiplier && list[i] < SmallValue)
            {
                list.Add(Utils.MultiplyBigIntegerByFloat(start, power));
                power *= multiplier;
            }
            else
            {
                list.Add(Utils.MultiplyBigIntegerByFloat(list[i], multiplier));
            }
        }
        return list;
    }

    /// <summary>The start value twice, then one entry a step.</summary>
    public static List<float> GetBalanceFloatList(JsonField json, int? overrideSteps = null)
    {
        var start = json["startValue"].AsFloat();
        var step = json["step"].AsFloat();
        return DragonLevels(start, overrideSteps ?? json["steps"].AsInt(), i => start + step * i);
    }

    /// <summary>The start value twice, then one entry a step.</summary>
    public static List<BigInteger> GetDragonCostBalanceBigIntegerList(JsonField json, int? overrideSteps = null)
    {
        var start = json["startValue"].AsBigInteger();
        var multiplier = json["multiplier"].AsBigInteger();
        return DragonLevels(start, overrideSteps ?? json["steps"].AsInt(), i => start * BigInteger.Pow(multiplier, i));
    }

    /// <summary>Replaces the first entries of a curve by hand-set ones; the exact text "0" keeps the curve's.</summary>
    public static List<BigInteger> Overwrite(List<BigInteger> curve, JsonField overwrites)
    {
        if (overwrites.AsArray().Count > curve.Count)
            throw overwrites.Expected("no longer than its curve");

        foreach (var (index, value) in overwrites.Items().Index())
        {
            if (value.AsText() != "0")
                curve[index] = value.AsBigInteger();
        }
        return curve;
    }

    private static List<T> DragonLevels<T>(T start, int steps, Func<int, T> valueAt) =>
        [start, .. Enumerable.Range(0, Math.Max(0, steps + 1)).Select(valueAt)];
}
