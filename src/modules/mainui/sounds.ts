import { CLICK } from '#common/AudioBtn.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { Global } from '#src/Global.ts'
import type { MainUI } from '#src/MainUI.ts'
import type { Num } from '#types'

declare module '#types' {
  interface Events {
    /** Plays a sound, or a piece of music, by its name. */
    PLOTSOUND: [name: string]
    PLOTBGM: [name: string]
  }
}

/** Buttons click on press and on release: a quick tap is heard once. */
const CLICK_PAUSE_MS = 300
/** The sounds of fighters have higher ids; on the idle strip they would never end. */
const LAST_SCREEN_SOUND = 4000
const MUSIC = 0

/** Plays a row of `SoundDB`. */
export function soundHandler(screen: MainUI, id: Num): void {
  const row = DBMgr.data.SoundDB[id]
  if (!row) return
  const loudness = row.size / 10_000
  if (row.soundType === MUSIC) {
    Global.platform?.playBGM(row.soundName, loudness)
    return
  }
  const now = Date.now()
  if (Number(id) > LAST_SCREEN_SOUND && screen._hangup.isShow) return
  if (Number(id) === CLICK && Math.abs(now - screen._btntime) < CLICK_PAUSE_MS) return
  screen._btntime = now
  Global.platform?.playSound(row.soundName, loudness)
}

export function otherSound(name: string): void {
  Global.platform?.playSound(name)
}

export function otherBgm(name: string): void {
  Global.platform?.playBGM(name)
}
