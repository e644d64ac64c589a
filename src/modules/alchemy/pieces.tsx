/*
 * Builds the nodes that `showHeld` and `showElements` fill in. The labels start without text, and
 * the writers find them by path, such as `layout/curLbl` or `count/hasLbl`, so a name changed here
 * has to change there too. `showElements` also matches the rows to its sums by their order among
 * the children.
 */
import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import type { Ground } from '#kit'
import { SceneModel } from '#model/SceneModel.ts'
import { ELEMENTS } from './rules.ts'

const ROW = { kind: 'row', across: 'center', resize: true } as const

/** "held/needed" on a dark strip, for `showHeld`. */
export function HeldCount(props: NodeProps): Piece {
  return (
    <sprite name="count" src="ui/public#dk_purse" mode="sliced" w={92} h={26} {...props}>
      <node name="layout" h={26} layout={ROW}>
        <label name="curLbl" size={sizes.small} bold />
        <label name="targetLbl" size={sizes.small} color={text.onInk} />
      </node>
    </sprite>
  )
}

/** The five elements side by side, for `showElements`. */
export function ElementRows({ on, gap, ...rest }: NodeProps & { on: Ground; gap: number }): Piece {
  // The rows are centred on the middle one: with a gap of 100 they stand at -200, -100, 0, 100 and
  // 200. Their pictures are read from index 1 of `characterImg`, so `element0` takes entry 1.
  return (
    <node name="elementNode" {...rest}>
      {Array.from({ length: ELEMENTS }, (_, index) => (
        <node name={`element${index}`} x={(index - (ELEMENTS - 1) / 2) * gap}>
          {on === 'ink' && <sprite src="ui/public#dk_purse" mode="sliced" w={gap - 20} h={36} />}
          <sprite src={`ui/public#${SceneModel.characterImg[index + 1]}`} x={-34} w={30} h={30} />
          <node name="count" x={-14} ax={0} h={26} layout={ROW}>
            <label name="hasLbl" size={sizes.body} bold />
            <label name="needLbl" size={sizes.body} color={on === 'ink' ? text.onInk : text.onPaper} />
          </node>
        </node>
      ))}
    </node>
  )
}
