import { figureDrawings } from '#art/paint/figureDrawings.ts'

/**
 * Something that takes a good part of a frame to paint. A list full of heroes would hold up the window that opens, so each
 * of its pictures is painted in a task of its own, with frames and touches in between.
 */
export interface SlowPrint<P> {
  /** There once its turn has come. */
  print: P | undefined
  /** Resolves then, or when nobody wants it any longer. */
  readonly painting: Promise<void>
  end(): void
}

let lastTurn: Promise<void> = Promise.resolve()

export function printInTurn<P extends { end(): void }>(make: () => P): SlowPrint<P> {
  let isEnded = false
  const paint = async () => {
    await figureDrawings.load()
    lastTurn = lastTurn.then(nextTask)
    await lastTurn
    if (!isEnded) slow.print = make()
  }
  const slow: SlowPrint<P> = {
    print: undefined,
    painting: Promise.resolve().then(paint),
    end() {
      isEnded = true
      slow.print?.end()
      slow.print = undefined
    },
  }
  return slow
}

/** What takes no time need not wait for its turn. */
export function printAtOnce<P extends { end(): void }>(make: () => P): SlowPrint<P> {
  const print = make()
  return { print, painting: Promise.resolve(), end: () => print.end() }
}

/** Comes sooner than a timer, and also while the page's timers stand still. */
export function nextTask(): Promise<void> {
  return new Promise(resolve => {
    const { port1, port2 } = new MessageChannel()
    port1.onmessage = () => {
      port1.close()
      resolve()
    }
    port2.postMessage(undefined)
  })
}
