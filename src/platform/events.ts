declare module '#types' {
  interface Events {
    /** The gateway login is done. */
    LOGINTIP: []
    /** A server list has come or another server was chosen. */
    SERVERSCMP: []
    /** The gateway's notices have come. */
    NOTICECMP: []
    /** The game-server login is done: the main screen may be built. */
    loginCmp: []
    onLoginFailure: []
    /** The player switched the login screen's sound. */
    CHANGESTARTSOUND: []
    /** The build is too old to be updated in place. */
    EXEFORCEUPDATE: []
    /** Shows the version of the scripts again. */
    UPDATEVERSION: []
    /** Opens the update's window, with the bytes to load. */
    HOTUPDATE: [size: number]
    /** Opens the notice board; `fresh` asks the gateway for the notices of today. */
    GAMENOTICE: [fresh?: boolean]
    /** A limit for minors holds; with `exit` the game ends after it. */
    INDULGETIP: [limit: { str: string; exit?: boolean }]
  }
}

export {}
