import type { NodeProps, Piece } from '#engine'
import { ItemSlot } from '#kit'
import type { Child } from '#src/prefab/jsx.ts'
import { HeroWarItemView } from './HeroWarItemView.ts'

const CELL = 86
const STAGE = { w: 340, h: 620 }
/** Inside its frame. */
const VIEW = { w: STAGE.w - 12, h: STAGE.h - 12 }

/** A reward of a level, as an item or as the question of whose fragments it is going to be. */
export function PassRewardCell(props: NodeProps): Piece {
  const lock = (name: string) => (
    <sprite name={name} src="ui/heroWarOrderActy#img_suo" x={CELL / 2 - 14} y={CELL / 2 - 14} active={false} />
  )
  return (
    <node name="reward" w={CELL} h={CELL} use={HeroWarItemView} {...props}>
      <node name="normal" w={CELL} h={CELL}>
        <node name="wupin" />
        <spine name="effect" src="effect/uiEft_kelingqu" animation="uiEft_kelingqu" loop active={false} />
        <sprite name="has" src="ui/public#bq_common_yilingqu" scale={0.72} active={false} />
        {lock('imgLock2')}
        <node name="btnGet" w={CELL} h={CELL} button={{ zoom: 0.95 }} active={false} />
      </node>
      <ItemSlot name="random" button={{ zoom: 0.95 }} active={false}>
        <sprite src="ui/heroWarOrderActy#img_weizhi" />
        {lock('imgLock1')}
      </ItemSlot>
    </node>
  )
}

/** The portrait of the chosen hero in its frame, as "view/heroImg". */
export function HeroStage({ children, ...rest }: NodeProps & { children?: Child }): Piece {
  return (
    <sprite name="stage" src="ui/heroWarOrderActy#img_zhantai" {...STAGE} {...rest}>
      {children}
      <node name="view" {...VIEW} mask>
        <sprite name="heroImg" y={-70} scale={1.02} />
      </node>
      <sprite src="ui/heroWarOrderActy#img_xiangyun" y={-VIEW.h / 2 + 75} />
    </sprite>
  )
}
