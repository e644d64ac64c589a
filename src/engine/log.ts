/** Where the engine names what went wrong. The game and tests may put their own writer in. */
export const log = {
  error(message: string, cause?: unknown): void {
    console.error(message, ...(cause === undefined ? [] : [cause]))
  },
  warn(message: string, cause?: unknown): void {
    console.warn(message, ...(cause === undefined ? [] : [cause]))
  },
}
