/*
 * Sends a request through fetch and answers by done, with the status and body text, or with status
 * 0 and empty text after a failure or timeout.
 */
import type { Platform } from '#engine'

/** Requests by the host's own `fetch`. */
export const fetchHttp: Platform['http'] = {
  request({ method, url, headers, body, timeout }, done) {
    const stop = new AbortController()
    let waits = true
    const end = (status: number, text: string) => {
      if (!waits) return
      waits = false
      clearTimeout(timer)
      done(status, text)
    }
    const timer = timeout
      ? setTimeout(() => {
          stop.abort()
          end(0, '')
        }, timeout)
      : undefined
    fetch(url, { method, headers, body, signal: stop.signal })
      .then(async response => ({ status: response.status, text: await response.text() }))
      .then(
        ({ status, text }) => end(status, text),
        () => end(0, ''),
      )
    return {
      abort() {
        // Cleared before the abort, so the rejection of fetch that follows no longer reaches done.
        waits = false
        clearTimeout(timer)
        stop.abort()
      },
    }
  },
}
