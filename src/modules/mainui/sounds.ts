import { DBMgr } from '#managers/DBMgr.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'

declare module '#types' {
  interface Events {
    /** Plays a sound, or a piece of music, by its name. */
    PLOTSOUND: [name: string]
    PLOTBGM: [name: string]
  }
}

const CLICK = 3001
const CLICK_TIME = 300
const MUSIC = 0

let lastClick = 0

/** Plays a row of `SoundDB`. Buttons click on press and on release: a quick tap is heard once. */
export function playSound(id: Num): void {
  const row = DBMgr.data.SoundDB[id]
  if (!row) return
  if (Number(id) === CLICK) {
    const now = Date.now()
    if (Math.abs(now - lastClick) < CLICK_TIME) return
    lastClick = now
  }
  const loudness = row.size / 10_000
  if (row.soundType === MUSIC) Global.platform?.playBGM(row.soundName, loudness)
  else Global.platform?.playSound(row.soundName, loudness)
}
