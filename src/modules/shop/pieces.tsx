import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import type { Child } from '#jsx/jsx-runtime'
import { Check, Num, Question, Text } from '#kit'

/** What the cells of shop and trader share; `showWare` fills it, with a `<Cost name="price">` among the children. */
export function Ware({ w, h, children, ...rest }: NodeProps & { w: number; h: number; children: Child }): Piece {
  return (
    <sprite src="ui/Shop#dk_shangdian_shangpin" mode="sliced" w={w} h={h} {...rest}>
      <Text name="lb_1" bold y={h / 2 - 26} w={w - 84} h={28} fit="shrink" />
      <node name="item" y={h / 2 - 92} />
      {children}
      <sprite name="discount" src="ui/Shop#bq_shangdian_zhekou" x={22 - w / 2} y={h / 2 - 22}>
        <Num name="num" x={-9} />
        <Num text="折" size={sizes.small - 2} x={7} />
      </sprite>
    </sprite>
  )
}

/** Asks before a paid refresh; the children are the question. */
export function RefreshQuestion({ okText, children, ...rest }: NodeProps & { okText: string; children: Child }): Piece {
  return (
    <Question ok="ok" okText={okText} cancel="cancel" backdrop="blackBg" closes {...rest}>
      <node name="question" y={42} layout={{ kind: 'row', gap: 8, across: 'center', resize: true }}>
        {children}
      </node>
      <node name="area" w={240} h={44} y={-28}>
        <Check text="本次登录不再提示" x={-86} />
        <sprite name="gou" src="ui/public#img_common_gou" x={-86} active={false} />
      </node>
    </Question>
  )
}
