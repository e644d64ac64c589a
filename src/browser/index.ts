import { platform } from '#engine'
import { audio } from './audio.ts'
import { connect, http } from './net.ts'
import { copyText, openAddress } from './page.ts'
import { localTexts } from './storage.ts'

/** Gives the engine what a browser has. */
export function useBrowser(): void {
  Object.assign(platform, {
    storage: localTexts() ?? platform.storage,
    http,
    connect,
    audio,
    copyText,
    openAddress,
    restart: () => location.reload(),
    launchAddress: location.href,
  } satisfies typeof platform)
}
