/** The notices beside the HUD. It collects none yet. */
export class NoticeManger {}
