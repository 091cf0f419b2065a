namespace Tests.Rig;

static class Complaints
{
    extension(Assert)
    {
        /// <summary>Nothing is complained of. What is there is shown whole: Assert.Empty cuts each text off.</summary>
        public static void None<T>(IEnumerable<T> complaints)
        {
            string[] texts = [.. complaints.Select(complaint => $"{complaint}")];
            Assert.True(texts.Length == 0, string.Join('\n', texts));
        }
    }
}
