declare global {
  interface ImportMetaEnv {
    readonly VITE_PAYLOAD_KEY?: string
    readonly VITE_PLAYER_ID?: string
  }
}

/** What the build or the start script sets for this client; empty where nobody did. None of it stands in the source. */
export const settings = {
  /** The 16 characters from which client and server make the key of their encrypted requests. */
  payloadKey: import.meta.env.VITE_PAYLOAD_KEY ?? '',
  /** The account that a browser build logs in with when its address names none. */
  playerId: import.meta.env.VITE_PLAYER_ID ?? '',
}
