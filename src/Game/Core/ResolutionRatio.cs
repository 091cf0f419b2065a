namespace Game.Core;

/// <summary>Proportions of known screens: _H landscape, _S portrait.</summary>
public class ResolutionRatio
{
    public readonly float
        standard_H = 16 / 9f, standard_S = 9 / 16f,
        googlePixel_H = 16 / 9f, googlePixel_S = 9 / 16f,
        amazonPad_H = 8 / 5f, amazonPad_S = 5 / 8f,
        ipadPro_H = 597 / 422f, ipadPro_S = 422 / 597f,
        ipad4_H = 4 / 3f, ipad4_S = 3 / 4f,
        iphoneX_H = 812 / 375f, iphoneX_S = 375 / 812f;
}
