import "./Windows/AllBehaviors";

/**
 * The entry of the code bundle "Logics". Start-up steps and windows register themselves, in any order. Where the order
 * counts there is a list: `RegisterModels` for models and controls, `Managers`, and `CreateServerLogics`.
 */
import.meta.glob(["./GameProgresses/GameProgress_*.ts", "./Windows/UI/*.ts"], { eager: true });
