/** Loads a file whole or not at all; `progress` hears how many bytes have come. */
export type Download = (url: string, progress?: (bytes: number) => void) => Promise<Uint8Array>

/** Milliseconds without a byte after which a download is given up. */
const STALL_TIMEOUT_MS = 30_000

export const download: Download = async (url, progress) => {
  const control = new AbortController()
  const giveUp = () => control.abort(new Error('the connection is silent'))
  let timer = setTimeout(giveUp, STALL_TIMEOUT_MS)
  try {
    // another address might not be as safe as the one that was asked for
    const answer = await fetch(url, { signal: control.signal, cache: 'no-cache', redirect: 'error' })
    if (!answer.ok) throw new Error(`status ${answer.status}`)
    const parts: Uint8Array[] = []
    let size = 0
    const reader = answer.body?.getReader()
    for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
      clearTimeout(timer)
      timer = setTimeout(giveUp, STALL_TIMEOUT_MS)
      parts.push(part.value)
      size += part.value.length
      progress?.(size)
    }
    return join(parts, size)
  } finally {
    clearTimeout(timer)
  }
}

function join(parts: readonly Uint8Array[], size: number): Uint8Array {
  const whole = new Uint8Array(size)
  let at = 0
  for (const part of parts) {
    whole.set(part, at)
    at += part.length
  }
  return whole
}
