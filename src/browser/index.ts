import { platform } from '#engine'
import { audio } from './audio.ts'
import { connect, http } from './net.ts'
import { copyText, openAddress } from './page.ts'
import { localTexts } from './storage.ts'
import { playVideo } from './video.ts'

/** Gives the engine what a browser has. */
export function useBrowser(): void {
  Object.assign(platform, {
    storage: localTexts() ?? platform.storage,
    http,
    connect,
    audio,
    playVideo,
    copyText,
    openAddress,
    restart: () => location.reload(),
    launchAddress: location.href,
    // newer ones call themselves a Mac, which has no touch screen
    isPad: /iPad/.test(navigator.userAgent) || (/Macintosh/.test(navigator.userAgent) && navigator.maxTouchPoints > 1),
  } satisfies typeof platform)
}
