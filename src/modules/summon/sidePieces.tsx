/*
 * Builds two node trees that start hidden, in which `showCallTasks` and `showPrivilege` look up
 * the children by name before they fill and show them. Props are spread last, so a caller can
 * override the root's defaults.
 */
import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Num, Plate, Progress, Rich } from '#kit'

// What other features advertise on a summon screen.

/** The next task of an event. */
export function TaskStrip(props: NodeProps): Piece {
  return (
    <sprite src="ui/public#dk_purse" mode="sliced" w={290} h={68} button={{ zoom: 0.97 }} active={false} {...props}>
      <spine name="boxSkt" src="effect/uiEft_soushen_baoxiang" animation="animation" loop x={-108} />
      <sprite src="ui/summonPublic#icon_baoxiang" x={-108} />
      <Rich on="ink" name="descLbl" size={sizes.small} x={30} y={14} />
      <Progress w={200} x={30} y={-15} tone="gold" />
      <Num name="progressLbl" size={sizes.tiny} x={30} y={-15} />
    </sprite>
  )
}

/** For `showPrivilege`. */
export function Privilege({ caption = 'rt', ...props }: NodeProps & { caption?: string }): Piece {
  // `caption` names the text node and must equal the `caption` given to `showPrivilege`; both
  // default to 'rt'.
  return (
    <node name="privilege" active={false} {...props}>
      <Plate name="desc" w={260} h={32} x={-160}>
        <Rich on="ink" name={caption} size={sizes.small} />
      </Plate>
      <sprite name="btnPrivilege" w={68} h={68} button />
    </node>
  )
}
