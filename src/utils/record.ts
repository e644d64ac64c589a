/** Whether a value from outside is an object with members: neither a list nor null. */
export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
}

/** The members of a map in the ascending order of their keys, whichever came first. */
export function sortedEntries<T>(map: Readonly<Record<string, T>>): [key: string, value: T][] {
  return Object.entries(map).sort(([one], [other]) => one.localeCompare(other, 'en', { numeric: true }))
}
