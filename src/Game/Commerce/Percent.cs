namespace Game.Commerce;

static class Percent
{
    /// <summary>1.5 is "150%", and 0.3 has no tail of digits.</summary>
    public static string Of(float share) => $"{share * 100:0.##}%";
}
