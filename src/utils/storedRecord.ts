import { platform } from '#engine'
import { isRecord } from './record.ts'

/** What the device keeps under a key as JSON. Missing, damaged or of another shape, it is an empty record. */
export function storedRecord(key: string): Record<string, unknown> {
  try {
    const saved: unknown = JSON.parse(platform.storage.get(key) ?? '{}')
    return isRecord(saved) ? saved : {}
  } catch {
    return {}
  }
}
