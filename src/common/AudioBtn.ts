import { Button } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'

export const CLICK = 3001

export function playClick(): void {
  MsgMgr.emit('SOUND', CLICK)
}

/** From now on every button clicks under the finger, also one that can't be used. */
export function AudioBtn(): void {
  Button.onPress = playClick
  Button.onRelease = playClick
}
