import { sizes, text } from '#art/style.ts'
import { PLAIN_STEPPER, type StepperNames } from '#common/Stepper.ts'
import type { NodeProps, Piece } from '#engine'
import { Knob } from './buttons.tsx'

interface CounterProps extends Pick<NodeProps, 'x' | 'y'> {
  names?: StepperNames
  /** Each button has a grey twin. */
  twins?: boolean
  /** Of the box. */
  w?: number
}

/** Minus, a box and plus, as children of whatever they stand in; `Stepper` runs them. */
export function Counter({ names = PLAIN_STEPPER, twins = false, x = 0, y = 0, w = 110 }: CounterProps): Piece[] {
  const buttons = [
    [names.sub, 'btn_common_jian', x - w / 2 - 32],
    [names.add, 'btn_common_jia', x + w / 2 + 32],
  ] as const
  return [
    <sprite src="ui/public#dk_input" mode="sliced" x={x} y={y} w={w} h={44} />,
    <edit
      name={names.box}
      x={x}
      y={y}
      w={w - 16}
      h={36}
      size={sizes.large}
      color={text.onPaper}
      align="center"
      keyboard="number"
      maxLength={5}
    />,
    ...buttons.flatMap(([name, src, at]) => [
      <Knob name={name} src={src} x={at} y={y} />,
      ...(twins ? [<sprite name={`${name}1`} src={`ui/public#${src}`} grey x={at} y={y} active={false} />] : []),
    ]),
  ]
}
