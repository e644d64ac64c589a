import { sizes } from '#art/style.ts'
import { PLAIN_STEPPER, TWIN_STEPPER } from '#common/Stepper.ts'
import type { NodeProps, Piece } from '#engine'
import type { Child } from '#jsx/jsx-runtime'
import { Backdrop, Close, Counter, Panel, Text } from '#kit'

const SIZE = [480, 400] as const
export const CONFIRM_Y = -136

/** What the boxes that ask for a count share: the item, its name and the counter. The children are their buttons. */
export function CountBox({
  title,
  twins = false,
  children,
  ...rest
}: NodeProps & { title: string; twins?: boolean; children: Child }): Piece {
  return (
    <node {...rest}>
      <Backdrop name="blackBg" />
      <Panel title={title} w={SIZE[0]} h={SIZE[1]} />
      <node name="item" y={76} />
      <Text name="name" size={sizes.large} bold y={6} />
      {Counter({ twins, names: twins ? TWIN_STEPPER : PLAIN_STEPPER, y: -54 })}
      <Close of={SIZE} />
      {children}
    </node>
  )
}
