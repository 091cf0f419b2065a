/*
 * Generates repeatable numbers: the constructor spreads the seed over 624 words, and Word hands
 * them out one by one, renewing the whole block when it is used up. Between joins 27 and 26 bits
 * of two words into a fraction below 1. Every call moves the shared state on, so results depend on
 * the order of calls.
 */
namespace Art.Scenery;

/// <summary>
/// Chance that repeats: the same seed scatters things the same way on every machine and runtime (Mersenne Twister).
/// </summary>
sealed class Dice
{
    const int Size = 624;

    readonly uint[] m_state = new uint[Size];
    /// <summary>
    /// Starting at the end makes the first call of Word renew the block.
    /// </summary>
    int m_next = Size;

    public Dice(int seed)
    {
        m_state[0] = 19650218;
        for (uint i = 1u; i < Size; i++)
            m_state[i] = 1812433253 * (m_state[i - 1] ^ m_state[i - 1] >> 30) + i;
        int k = 1;
        for (int count = Size; count > 0; count--)
        {
            m_state[k] = (m_state[k] ^ (m_state[k - 1] ^ m_state[k - 1] >> 30) * 1664525) + (uint)seed;
            Advance(ref k);
        }
        for (int count = Size - 1; count > 0; count--)
        {
            m_state[k] = (m_state[k] ^ (m_state[k - 1] ^ m_state[k - 1] >> 30) * 1566083941) - (uint)k;
            Advance(ref k);
        }
        m_state[0] = 0x80000000;
    }

    /// <summary>A number between two others.</summary>
    public double Between(double low, double high) => low + (high - low) * (((Word() >> 5) * 67108864.0 + (Word() >> 6)) / 9007199254740992.0);

    /// <summary>Heads or tails.</summary>
    public bool Toss()
    {
        uint side;
        // Two bits give 0 to 3; 2 and 3 are thrown again, so a toss may use several words.
        do
            side = Word() >> 30;
        while (side > 1);
        return side == 1;
    }

    /// <summary>
    /// Copies the last word to slot 0 on wrapping, so that m_state[k - 1] is still the predecessor
    /// when k is 1.
    /// </summary>
    void Advance(ref int k)
    {
        if (++k < Size)
            return;
        m_state[0] = m_state[Size - 1];
        k = 1;
    }

    uint Word()
    {
        if (m_next == Size)
        {
            for (int i = 0; i < Size; i++)
            {
                uint y = m_state[i] & 0x80000000 | m_state[(i + 1) % Size] & 0x7FFFFFFF;
                // Works in place: from i = 227 on, (i + 397) % Size reaches words already renewed
                // in this pass.
                m_state[i] = m_state[(i + 397) % Size] ^ y >> 1 ^ ((y & 1) == 0 ? 0 : 0x9908B0DF);
            }
            m_next = 0;
        }
        uint word = m_state[m_next++];
        word ^= word >> 11;
        word ^= word << 7 & 0x9D2C5680;
        word ^= word << 15 & 0xEFC60000;
        return word ^ word >> 18;
    }
}
