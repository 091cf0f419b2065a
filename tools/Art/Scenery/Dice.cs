namespace Art.Scenery;

/// <summary>
/// Chance that repeats: the same seed scatters things the same way on every machine and runtime (Mersenne Twister).
/// </summary>
internal sealed class Dice
{
    private const int Size = 624;

    private readonly uint[] state = new uint[Size];
    private int next = Size;

    public Dice(int seed)
    {
        state[0] = 19650218;
        for (var i = 1u; i < Size; i++)
            state[i] = 1812433253 * (state[i - 1] ^ state[i - 1] >> 30) + i;
        var k = 1;
        for (var count = Size; count > 0; count--)
        {
            state[k] = (state[k] ^ (state[k - 1] ^ state[k - 1] >> 30) * 1664525) + (uint)seed;
            Advance(ref k);
        }
        for (var count = Size - 1; count > 0; count--)
        {
            state[k] = (state[k] ^ (state[k - 1] ^ state[k - 1] >> 30) * 1566083941) - (uint)k;
            Advance(ref k);
        }
        state[0] = 0x80000000;
    }

    /// <summary>A number between two others.</summary>
    public double Between(double low, double high) => low + (high - low) * (((Word() >> 5) * 67108864.0 + (Word() >> 6)) / 9007199254740992.0);

    /// <summary>Heads or tails.</summary>
    public bool Toss()
    {
        uint side;
        do
            side = Word() >> 30;
        while (side > 1);
        return side == 1;
    }

    private void Advance(ref int k)
    {
        if (++k < Size)
            return;
        state[0] = state[Size - 1];
        k = 1;
    }

    private uint Word()
    {
        if (next == Size)
        {
            for (var i = 0; i < Size; i++)
            {
                var y = state[i] & 0x80000000 | state[(i + 1) % Size] & 0x7FFFFFFF;
                state[i] = state[(i + 397) % Size] ^ y >> 1 ^ ((y & 1) == 0 ? 0 : 0x9908B0DF);
            }
            next = 0;
        }
        var word = state[next++];
        word ^= word >> 11;
        word ^= word << 7 & 0x9D2C5680;
        word ^= word << 15 & 0xEFC60000;
        return word ^ word >> 18;
    }
}
