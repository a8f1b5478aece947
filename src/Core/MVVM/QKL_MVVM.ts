export * as MVCS from "./MVCS/MVCS";
export * as MVVM from "./VM/MVVM";
