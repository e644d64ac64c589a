/** The prologue's scroll has opened. The naming window may be loaded only after that, and has missed the event then. */
export const namingCue = { isGiven: false }
