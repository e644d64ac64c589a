import { vi } from 'vitest'
import { Global } from '#src/Global.ts'

/** Makes the logged-in channel an official one, and lists what is passed to its SDK and its analytics. */
export function watchChannel(): unknown[][] {
  const channel = Global.platform!
  const calls: unknown[][] = []
  vi.spyOn(channel, 'isOfficial', 'get').mockReturnValue(true)
  vi.spyOn(channel, 'callSDK').mockImplementation((...call) => void calls.push(call))
  vi.spyOn(channel, 'event').mockImplementation((...call) => void calls.push(call))
  return calls
}
