import type { Piece } from '#engine'
import { Entrance } from './Entrance.tsx'

/** The view in which the team marches on by itself. */
export function Strip(): Piece {
  return (
    <node name="hangup" active={false}>
      <sprite src="imgs/guaji_beijing" />
      <node name="zandorActivity" active={false} />
    </node>
  )
}

/** The strip's buttons in the right group of the bottom bar; their x counts from the right edge. */
export function stripButtons(): Piece[] {
  return [
    <Entrance name="main" icon="zhuxian" caption="主线" x={-56} y={124} />,
    <Entrance name="btnfast" icon="kuaisu" caption="快速战斗" x={-256} />,
    <Entrance name="btnpq" icon="paiqian" caption="派遣" x={-344} />,
  ]
}

/** The bar of the task that the player is led to. */
export function TaskBar(): Piece {
  return <node name="MainTaskLayer" w={340} h={52} y={-228} />
}
