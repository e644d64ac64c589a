import { figureDrawings } from '#art/paint/figureDrawings.ts'
import { log } from '#engine'

/**
 * Something that takes a good part of a frame to paint. A list full of heroes would hold up the window that opens, so such
 * pictures come after its first frame: several at a stretch, then frames and touches have their turn.
 */
export interface SlowPrint<P> {
  /** There once its turn has come. */
  print: P | undefined
  /** Resolves then, or when nobody wants it any longer. */
  readonly painting: Promise<void>
  end(): void
}

interface Waiting {
  isWanted(): boolean
  paint(): void
}

/** Nobody notices that a touch is answered so much later. */
const STRETCH_MS = 50

const waiting: Waiting[] = []
let isPainting = false

/** What nobody shows at the moment, since he has scrolled on, comes after everything else. */
export function printInTurn<P extends { end(): void }>(make: () => P, isWanted = () => true): SlowPrint<P> {
  let isEnded = false
  const paint = () => {
    try {
      if (!isEnded) slow.print = make()
    } catch (cause) {
      // phones run out of room for canvases; what waits for all pictures has to go on
      log.error('a picture could not be painted', cause)
    }
  }
  const slow: SlowPrint<P> = {
    print: undefined,
    painting: new Promise(resolve => void waiting.push({ isWanted, paint: () => resolve(paint()) })),
    end() {
      isEnded = true
      slow.print?.end()
      slow.print = undefined
    },
  }
  if (!isPainting) void paintAll()
  return slow
}

async function paintAll(): Promise<void> {
  isPainting = true
  await figureDrawings.load()
  while (waiting.length) {
    await nextTask()
    paintStretch()
  }
  isPainting = false
}

function takeNext(): Waiting | undefined {
  const wanted = waiting.findIndex(one => one.isWanted())
  return waiting.splice(Math.max(0, wanted), 1)[0]
}

/** Takes as near to that time as whole pictures allow, if the next one takes about as long as those before it. */
function paintStretch(): void {
  const began = performance.now()
  let painted = 0
  let spent = 0
  do {
    takeNext()?.paint()
    painted++
    spent = performance.now() - began
  } while (waiting.length && spent + spent / painted / 2 <= STRETCH_MS)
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
