import { Button } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'

const CLICK = 3001

/** From now on every button clicks under the finger, also one that can't be used. */
export function AudioBtn(): void {
  const click = () => MsgMgr.emit('SOUND', CLICK)
  Button.onPress = click
  Button.onRelease = click
}
