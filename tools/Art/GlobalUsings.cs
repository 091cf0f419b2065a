// The vocabulary of every drawing: outlines, elements, paints, light, and things made of them.
global using Art.Craft;
global using Art.Vector;
global using static Art.Craft.Figures;
global using static Art.Craft.Letters;
global using static Art.Craft.Light;
global using static Art.Craft.Nature;
global using static Art.Craft.Treasure;
global using static Art.Vector.Elements;
global using static Art.Vector.Outlines;
global using static Art.Vector.Paints;
