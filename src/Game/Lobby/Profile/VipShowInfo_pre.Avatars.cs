using System.Numerics;

namespace Game.Lobby.Profile;

/// <summary>The player's picture, and the pages on which he chooses another.</summary>
public partial class VipShowInfo_pre
{
    const int OnPage = 10;
    const float SwipeLength = 10;

    public Sprite HeadIcon = null!;

    /// <summary>The chooser.</summary>
    public Node ChangeIconObj = null!;

    public Sprite[] IconArr = [];

    /// <summary>Goes round the chosen picture.</summary>
    public Template ChooseObj = null!;

    public Label PageNum = null!;
    public Clip? huadong;

    /// <summary>The pages count from 0.</summary>
    public int page, maxPage = 3;

    /// <summary>Place on the page, -1 for none.</summary>
    public int ChooseIconNum = -1;

    /// <summary>Seconds that a finger must move.</summary>
    public float offsetTime = 0.1f;

    Node? ChooseKuangObj;
    PlayerPicture? m_picture;
    Vector2 lastPos;
    float timer;

    /// <summary>The way of the swipe: -1 left, 1 right. It turns one page, however long it is.</summary>
    int lastVector;

    PlayerPicture Picture => m_picture ??= new(this, () => HeadIcon, open => ScenceViewObj?.CoinsIconOpen(open));

    static ScenceView? ScenceViewObj => World.Current.Find("Camera")?.Get<ScenceView>();

    void InfoIcon()
    {
        for (int slot = 0; slot < IconArr.Length; slot++)
        {
            int number = page * OnPage + slot;
            IconArr[slot].Whole = (number == 0 ? Picture.Stored : null) ?? Assets.Texture($"Icon/{number}");
        }
        PageNum.Text = $"{page + 1}/{maxPage}";
        ForgetChoice();
        ShowHead();
    }

    void ShowHead() => HeadIcon.Whole = (Player.InfoAvatar == "0" ? Picture.Stored : null)
        ?? Assets.Texture($"Icon/{Player.InfoAvatar}", optional: true) ?? Assets.Texture("Icon/0");

    void ForgetChoice()
    {
        ChooseKuangObj?.Destroy();
        ChooseKuangObj = null;
        ChooseIconNum = -1;
    }

    public void OnClickChangeIcon()
    {
        ForgetChoice();
        ChangeIconObj.SetActive(true);
    }

    public void OnClickIcon(int slot)
    {
        ForgetChoice();
        ChooseIconNum = slot;
        ChooseKuangObj = ChooseObj.Create(IconArr[slot].Node.Parent!);
        ChooseKuangObj.Position = Vector3.Zero;
        ChooseKuangObj.Scale = Vector3.One;
    }

    public void OnClickUpIcon() => TurnPage(-1);

    public void OnClickNextIcon() => TurnPage(1);

    void TurnPage(int by)
    {
        if (page + by < 0 || page + by >= maxPage)
            return;
        if (Settings.V_Effect == 1 && huadong != null)
            Audio.F_PlayNewAudioClip(huadong);
        page += by;
        InfoIcon();
    }

    public void OnClickChangeIconClose()
    {
        if (ChooseIconNum != -1)
            SetIcon();
        End();
    }

    /// <summary>Leaves the chooser, and the picture as it is.</summary>
    public bool End()
    {
        if (!ChangeIconObj.ActiveSelf)
            return false;
        ChangeIconObj.SetActive(false);
        page = 0;
        InfoIcon();
        return true;
    }

    void SetIcon()
    {
        int number = page * OnPage + ChooseIconNum;
        Player.InfoAvatar = number.ToString();
        if (number == 0)
            Picture.SetInfo();
        else
            Picture.Change(Player.InfoAvatar);
        ScenceViewObj?.SetIcon();
        Post("updateAvatar", null, ("avatar", number));
    }

    protected override void OnFrame()
    {
        Input input = World.Input;
        if (input.WentDown)
            StayOpen();
        if (!ChangeIconObj.ActiveSelf)
            return;
        if (input.WentDown)
            (lastPos, timer, lastVector) = (input.Pointer, 0, 0);
        if (!input.Down || (timer += World.Delta) <= offsetTime)
            return;
        float moved = input.Pointer.X - lastPos.X;
        int way = moved < -SwipeLength ? -1 : moved > SwipeLength ? 1 : 0;
        if (way != 0 && way == lastVector)
            return;
        (lastPos, timer) = (input.Pointer, 0);
        if (way == 0)
            return;
        lastVector = way;
        TurnPage(-way);
    }
}
