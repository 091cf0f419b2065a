namespace Art.Subjects;

/// <summary>A subject that machines pick by its class name. It is drawn on 240 x 240.</summary>
interface ISubject
{
    static abstract Drawing Draw();
}
