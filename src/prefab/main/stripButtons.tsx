/*
 * Builds the buttons of the bottom bar and the task bar. The first two functions return arrays,
 * not one node, so their pieces become siblings under the caller's parent and are placed from
 * there. Locks, tips and some effects start hidden, and labels without a text wait to be filled.
 */
import { sizes, text } from '#art/style.ts'
import { RtHandler } from '#common/RtHandler.ts'
import type { Piece } from '#engine'
import { Num } from '#kit'
import { Callout, Entrance } from './Entrance.tsx'

/**
 * Shared by the button, its effect and both locks, so they move together.
 */
const FIGHT = { x: 110, y: 4 } as const

/**
 * Both locks land on the same spot, x 110 and y 4 + 58 = 62. Each has a label `lb`, so look that
 * up from the lock's own node.
 */
const lock = (name: string) => (
  <sprite
    name={name}
    src="ui/main#dk_zhucheng_di"
    mode="sliced"
    h={30}
    x={FIGHT.x}
    y={FIGHT.y + 58}
    layout={{ kind: 'row', gap: 4, across: 'center', resize: true, paddingLeft: 10, paddingRight: 14 }}
    active={false}
  >
    <sprite src="ui/public#img_common_suo" w={22} h={22} />
    <label name="lb" size={sizes.small} color={text.onInk} />
  </sprite>
)

/** The way to the next fight, in the middle of the bottom bar, and the locks that may bar it. */
export function fightButton(): Piece[] {
  // The effect and the locks stand beside the button, not in it: hiding the button leaves them.
  // The tips are its child and go with it.
  return [
    <spine name="btnfight" src="effect/guajizhandou" animation="zhandou" loop w={230} h={80} button {...FIGHT}>
      <sprite name="state" src="ui/main#btn_guaji_zhandou" />
      <sprite name="tips" src="ui/main#dk_zhucheng_qipao" mode="sliced" w={240} h={34} y={94} active={false}>
        <rich name="label" size={sizes.small} color={text.titleOnPaper} use={RtHandler} />
      </sprite>
    </spine>,
    <spine name="quanEffect" src="effect/guajiquan" {...FIGHT} />,
    lock('lv'),
    lock('mainHeroLv'),
  ]
}

/** The strip's buttons in the right group of the bottom bar; their x counts from the right edge. */
export function stripButtons(): Piece[] {
  // The bar starts at fill 0; its 66 by 10 leaves a rim of 2 inside the 70 by 14 behind it.
  return [
    <Entrance name="main" icon="zhuxian" caption="主线" x={-56} y={130}>
      <spine name="uiEft_zhuxian_linger" src="effect/uiEft_zhuxian_linger" x={-48} y={-10} />
      <particles name="uiEft_zhuxian_lizi" src="effect/uiEft_zhuxian_lizi" />
      <sprite src="ui/public#btn_common_jdtx1" mode="sliced" w={70} h={14} y={-49} />
      <sprite name="bar" src="ui/public#btn_common_jdtx2" mode="horizontal" fill={0} w={66} h={10} y={-49} />
      <Num name="pro" size={sizes.tiny} y={-49} />
      <Callout name="talk" text="跟着主线，快速飙升战力！" ax={1} x={-46} y={60} />
    </Entrance>,
    <Entrance name="btnfast" icon="kuaisu" caption="快速战斗" x={-256} />,
    <Entrance name="btnpq" icon="paiqian" caption="派遣" x={-344} />,
  ]
}

/** The bar of the task that the player is led to. */
export function TaskBar(): Piece {
  // The whole node takes the press, 52 high where the picture has 44. The texts are anchored at
  // their left end, clear of the icon.
  return (
    <node name="MainTaskLayer" w={340} h={52} y={-228} button={{ zoom: 0.97 }}>
      <sprite src="ui/main#dk_zhucheng_di" mode="sliced" w={340} h={44} />
      <spine name="uiEft_zxrwklq" src="effect/uiEft_zxrwklq" active={false} />
      <sprite src="ui/main#icon_zhucheng_renwu" x={-146} />
      <node name="layout" ax={0} x={-120} layout={{ kind: 'row', across: 'center', resize: true }}>
        <label name="lab" size={sizes.body} color={text.onInk} />
        <label name="pro" size={sizes.body} bold />
      </node>
    </node>
  )
}
