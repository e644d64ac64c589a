/*
 * Carries the engine's requests over fetch and its lasting connection over a WebSocket, and
 * reports through the callbacks it is given. A request that fails, or whose body can't be read,
 * ends with status 0 and empty text.
 */
import type { Platform } from '#engine'

export const http: Platform['http'] = {
  request({ method, url, headers, body, timeout }, done) {
    const control = new AbortController()
    let over = false
    const finish = (status: number, text: string) => {
      if (over) return
      over = true
      clearTimeout(timer)
      done(status, text)
    }
    const timer = setTimeout(() => {
      // Reported before the abort, whose rejection then finds `over` set, so `done` runs once.
      finish(0, '')
      control.abort()
    }, timeout)
    // A timeout of 0 means no limit.
    if (!timeout) clearTimeout(timer)
    fetch(url, { method, signal: control.signal, ...(headers && { headers }), ...(body !== undefined && { body }) })
      .then(async answer => [answer.status, await answer.text()] as const)
      .catch(() => [0, ''] as const)
      .then(([status, text]) => finish(status, text))
    return {
      abort() {
        // Set first, so that the aborted fetch does not call `done`.
        over = true
        clearTimeout(timer)
        control.abort()
      },
    }
  },
}

export const connect: Platform['connect'] = (url, handlers) => {
  const socket = new WebSocket(url)
  socket.addEventListener('open', () => handlers.open())
  // Binary messages are dropped.
  socket.addEventListener('message', ({ data }) => typeof data === 'string' && handlers.message(data))
  socket.addEventListener('error', () => handlers.error(`no connection to ${url}`))
  socket.addEventListener('close', () => handlers.close())
  return {
    get open() {
      return socket.readyState === WebSocket.OPEN
    },
    send: text => socket.send(text),
    close: () => socket.close(),
  }
}
