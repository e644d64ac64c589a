import { assets, platform, stage } from '#engine'
import type { Wait } from './sample.ts'

const POLL_MS = 5
/** Seconds that frames and the page's timers move in turn; a window's entrance is over after two of these. */
const SLICE = 0.25

let requests = 0

/** From now on the page knows how many of its requests are on their way. */
export function countRequests(): void {
  const { http } = platform
  platform.http = {
    request(request, done) {
      let counted = true
      const end = () => {
        if (counted) requests--
        counted = false
      }
      requests++
      const sent = http.request(request, (status, text) => {
        end()
        done(status, text)
      })
      return {
        abort() {
          end()
          sent.abort()
        },
      }
    },
  }
}

const isBusy = () => requests + assets.loading > 0

/** Waits for the replies and prefabs that are on their way, and for what they ask for in turn. */
export async function quiet(): Promise<void> {
  do await new Promise(resolve => setTimeout(resolve, POLL_MS))
  while (isBusy())
}

/** Frames pass without being drawn, the page's timers with them, and stand still while something is on its way. */
export const wait: Wait = async (seconds = 0) => {
  await quiet()
  let passed = 0
  for (let frame = Math.max(1, Math.round(seconds * stage.rate)); frame > 0; frame--) {
    stage.step()
    passed += 1 / stage.rate
    if (isBusy()) await quiet()
    if (passed < SLICE && frame > 1) continue
    await window.__passTimers?.(Math.ceil(passed * 1000))
    passed = 0
  }
}
