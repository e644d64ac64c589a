/** `typeTask` of `TaskDB`. A guided task is the one on the main screen's bar. */
export const TaskKind = { MAIN: 1, DAILY: 2, DAILY_BOX: 3, GUIDED: 6 } as const
