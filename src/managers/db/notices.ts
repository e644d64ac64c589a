import { log } from '#engine'

const told = new Set<string>()

/** Names something in the log, once in a run however often it is met. */
export function tellOnce(message: string): void {
  if (told.has(message)) return
  told.add(message)
  log.warn(message)
}
