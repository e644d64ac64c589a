import type { NodeProps, Piece } from '#engine'
import type { Child } from '../jsx.ts'
import { Btn, Close } from './buttons.tsx'
import { Backdrop, Panel } from './grounds.tsx'
import { Rich } from './texts.tsx'

interface QuestionProps extends NodeProps {
  title?: string
  /** Names of the nodes: the text, the button that agrees, the one that turns back, and what lies behind. */
  text?: string
  ok: string
  cancel?: string
  backdrop?: string
  okText?: string
  closes?: boolean
  children?: Child
}

const WIDTH = 580

/** A small window that asks one thing or tells one thing; classes derived from `Dialog` let it grow with its text. */
export function Question({
  title = '提示',
  text,
  ok,
  cancel,
  backdrop = 'dk_common_menhei80',
  okText = '确认',
  closes = false,
  h = 320,
  children,
  ...rest
}: QuestionProps): Piece {
  const low = 54 - h / 2
  return (
    <node {...rest}>
      <Backdrop name={backdrop} />
      <Panel name="panel" title={title} w={WIDTH} h={h} />
      {text !== undefined && <Rich name={text} w={WIDTH - 90} y={h / 2 - 148} />}
      {children}
      {cancel !== undefined && <Btn name={cancel} tone="zi" text="取消" x={-115} y={low} />}
      <Btn name={ok} text={okText} x={cancel ? 115 : 0} y={low} />
      {closes && <Close of={[WIDTH, h]} />}
    </node>
  )
}
