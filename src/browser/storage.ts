import { log, type Platform } from '#engine'

/** The browser's own store; `undefined` where the player or a frame around the page forbids it. */
export function localTexts(): Platform['storage'] | undefined {
  let texts: Storage
  try {
    texts = window.localStorage
  } catch {
    return undefined
  }
  return {
    get: key => texts.getItem(key) ?? undefined,
    set(key, value) {
      try {
        texts.setItem(key, value)
      } catch (cause) {
        log.warn(`"${key}" could not be stored`, cause)
      }
    },
    remove: key => texts.removeItem(key),
  }
}
