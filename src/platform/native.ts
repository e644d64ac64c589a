import { type Download, download } from './download.ts'

/** Files on the phone, by their full paths. What can't be done throws. */
export interface Files {
  /** `undefined` where there is no such file. */
  read(path: string): Uint8Array | undefined
  /** Makes the folders on the way. The file is there whole, or as it was before. */
  write(path: string, bytes: Uint8Array): void
  /** Makes the folders on the way and takes the place of a file that is there, in one step. */
  move(from: string, to: string): void
  /** Leaves an empty folder. */
  clear(folder: string): void
  /** Paths of all files below a folder, relative to it; none where there is no such folder. */
  list(folder: string): string[]
}

/** What an app around the client offers beside the engine's platform. Folders end in "/". */
export interface Native {
  /** Where the client may write; empty where there is no such folder. */
  writablePath: string
  /** What the app brought along: folders in the order in which a file is looked for in them. */
  initialPaths: readonly string[]
  /** The same as it is in force. */
  searchPaths: readonly string[]
  files: Files
  download: Download
  /** Tells about every error that nothing has caught, in place of whoever was told before. */
  catchErrors(report: (...values: unknown[]) => void): void
}

/** The pieces in use. A browser has no files of the game's own; an app puts its pieces in by `launchNative`. */
export const native: Native = {
  writablePath: '',
  initialPaths: [],
  searchPaths: [],
  files: { read: () => undefined, write() {}, move() {}, clear() {}, list: () => [] },
  download,
  catchErrors(report) {
    globalThis.onerror = (message, file, line, _column, error) => report(error?.stack ?? message, `${file}:${line}`)
    globalThis.onunhandledrejection = ({ reason }) => report(reason instanceof Error ? reason.stack : reason)
  },
}
