using System.Numerics;
using Game.Lobby.Tiles;

namespace Game.Lobby;

/// <summary>Slides in when a new level has opened a machine, and offers to go there at once.</summary>
public class UnLockNewMission_pre : Listening, AlertHandler
{
    const float OpenTime = 5.5f;

    /// <summary>Of these, when spins go on by themselves.</summary>
    const float TimeToRead = 2;

    /// <summary>Moves the popup's body.</summary>
    public TweenPosition mainTwPosition = null!;

    public Img_MissionIcon_pre MissionIconScp = null!;
    public Label? Title;
    public Clip? NewLevelSoundEff;

    /// <summary>In landscape and in portrait scenes: where it comes from and stops (x), its height and scale.</summary>
    public float from_h = 1500, to_h = 822.94f, y_h = 222.7f, scale_h = 0.84f;
    public float from_v = 2000, to_v = 1054.7f, y_v = 117.6f, scale_v = 1;

    /// <summary>The four values above as some editions have them.</summary>
    public Vector4 quillmarkFactor_h, quillmarkFactor_v, frostLanternFactor_h, frostLanternFactor_v;

    AudioSourceItem? m_EffSource;
    MissionDB.MissionInfo? m_missionInfo;
    Node? _parent;
    Vector3 _scale = Vector3.One;
    float m_left = OpenTime;

    protected override void OnCreate()
    {
        CheckVersion();
        bool portrait = FunctionUtil.IsVerticalVersion();
        _parent = World.Find(portrait ? "UnLockNewMissionNewPos-s" : "UnLockNewMissionNewPos");
        _scale = new(new Vector2(portrait ? 1.5f : 1), 1);
        (float from, float to, float y, float scale) = portrait ? (from_v, to_v, y_v, scale_v) : (from_h, to_h, y_h, scale_h);
        (mainTwPosition.From, mainTwPosition.To) = (new(from, y, 0), new(to, y, 0));
        mainTwPosition.Node.Position = mainTwPosition.From;
        mainTwPosition.Node.Scale = new(scale);
    }

    void CheckVersion()
    {
        (Vector4 landscape, Vector4 portrait) = DB.GameId switch
        {
            "400" or "401" => (quillmarkFactor_h, quillmarkFactor_v),
            "6000" => (frostLanternFactor_h, frostLanternFactor_v),
            _ => default,
        };
        if (landscape != default)
            (from_h, to_h, y_h, scale_h) = (landscape.X, landscape.Y, landscape.Z, landscape.W);
        if (portrait != default)
            (from_v, to_v, y_v, scale_v) = (portrait.X, portrait.Y, portrait.Z, portrait.W);
    }

    public void F_ShowAlert(string Parameter) => m_missionInfo = Missions.F_GetChapterInfoByName(Player.V_LvUpOpenMission);

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.EscCloseAlert, EM_GAMEEVENT.StartSpin);
        if (Settings.V_Effect == 1 && NewLevelSoundEff != null)
            m_EffSource = Audio.F_PlayNewAudioClip(NewLevelSoundEff);
        if (m_missionInfo != null)
        {
            MissionIconScp.SetPicPrefabXiao(m_missionInfo.name + "_1", m_missionInfo);
            if (Title.Exists())
                Title.Text = m_missionInfo.Title;
        }
    }

    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2)
    {
        if (!Node.Active)
            return;
        if (eventId == EM_GAMEEVENT.EscCloseAlert)
            OnClickClose();
        else        // it lies over the reels
            m_left = Math.Min(m_left, Slots.IsFree || Global.IsInAutoSpinState ? TimeToRead : 0);
    }

    /// <summary>The popup hangs on the scene's anchor, wherever that stands.</summary>
    protected override void OnFrame()
    {
        if ((m_left -= World.Delta) <= 0)
        {
            OnClickClose();
            return;
        }
        if (!_parent.Exists() || Node.Parent == _parent)
            return;
        Node.SetParent(_parent);
        Node.Position = Vector3.Zero;
        Node.Scale = _scale;
    }

    public void OnClickToPlay()
    {
        if (m_missionInfo is null)
        {
            Log.Error("The new machine isn't in the lobby");
            OnClickClose();
            Files.F_CleanAllLoadResPack();
            DB.F_ChangeScence("Scence");
            return;
        }
        if (Machine?.name != m_missionInfo.name)
            this.F_EnterMission(m_missionInfo, 0.2f);
    }

    public void OnClickClose()
    {
        m_EffSource?.Stop();
        UnregisterObjEvent(this);
        Popups.F_CloseDirectAlert(Node);
    }
}
