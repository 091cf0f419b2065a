global using Engine;
global using Game.Core;
global using Game.Data.Commerce;
global using Game.Data.Machine;
global using Game.Data.Player;
global using Game.Net;
global using Game.Resources;
global using EventHandler = Game.Core.EventHandler;
