import { isRecord } from '#utils/record.ts'

/** Registers the global functions by which the phone's SDK answers. Each gets one text, an empty one for nothing. */
export function hearSdk(functions: Readonly<Record<string, (text: string) => void>>): void {
  for (const [name, hear] of Object.entries(functions)) {
    Reflect.set(globalThis, name, (answer?: unknown) => hear(String(answer ?? '')))
  }
}

/** The members of a JSON object; `undefined` where the text is none. */
export function readObject(text: string): Record<string, unknown> | undefined {
  try {
    const value: unknown = JSON.parse(text)
    return isRecord(value) ? value : undefined
  } catch {
    return undefined
  }
}
