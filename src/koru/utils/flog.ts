import { Global } from '#src/Global.ts'
import { maskSecrets } from './secrets.ts'

type Log = (...values: unknown[]) => void

/** The client's log, silent until somebody puts the console's in, and the record of the console during start-up. */
export class flog {
  static logs: unknown[] = []
  static open = false
  /** The console's own log, once its record has begun. */
  static rlog?: Log

  static log: Log = () => {}

  /** Keeps what the console logs from now on. */
  static reviewLog(): void {
    if (this.rlog) return
    const write: Log = console.log
    this.rlog = write
    this.open = true
    console.log = (...values: unknown[]) => {
      if (this.open) this.logs.push(...values)
      write.apply(console, values)
    }
  }

  static restoreLog(): void {
    this.open = false
  }

  /** Puts the record on the clipboard. */
  static copy(): void {
    if (this.logs.length) Global.platform?.copy(maskSecrets(this.logs.map(value => `${value}\n`).join('')))
  }
}
