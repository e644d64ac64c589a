import { SceneModel } from '#model/SceneModel.ts'
import { Global } from '#src/Global.ts'
import type { newEmbattle } from '../newEmbattle.ts'

const HOLD_MS = 2000

/** In a local build, a long press on a hidden spot brings up a box for the backdrop of test fights. */
export function bindTestEntry(editor: newEmbattle): void {
  const spot = editor.need('test')
  let pressedAt = Number.POSITIVE_INFINITY
  spot.on('touchstart', () => {
    pressedAt = Date.now()
  })
  spot.on('touchend', () => {
    if (Global.isLocal && Date.now() - pressedAt >= HOLD_MS) spot.need('btn').active = true
  })
  spot.need('btn/EditBox').on('edited', box => editor.ediboxHandler(box.text))
}

/** The text becomes part of a prefab's path, so only a bare name counts. */
export function ediboxHandler(text: string): void {
  if (/^\w*$/.test(text)) SceneModel.testModelBg = text
}
