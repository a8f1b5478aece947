// Written by tools/bindings.ts
import "./Behavior/WinBuildUnlockBehavior";
