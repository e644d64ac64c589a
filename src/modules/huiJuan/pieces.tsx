import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Backdrop, Close, Num, Panel, Paper, Small, Text, Title } from '#kit'
import { FIGURE_PLACE } from './HuiJuanMonster.ts'

const PAGE = [1240, 660] as const
/** The middle of the selected entry. */
export const DETAIL_X = FIGURE_PLACE.x

/** The sheet of a page of the picture scrolls. Its pieces hang on the window's root. */
export const page = (title: string): Piece[] => [
  <Backdrop />,
  <Panel title={title} w={PAGE[0]} h={PAGE[1]} />,
  <Close of={PAGE} />,
]

/** What weapons and monsters share: how many are collected, and the sheet of the selected one with its name and text. */
export const detail = (): Piece[] => [
  <Small text="已收录" ax={0} x={-580} y={254} />,
  <Text name="count" bold ax={0} x={-518} y={254} />,
  <Paper w={380} h={570} x={DETAIL_X} y={-25} />,
  <sprite src="ui/huijuan#dk_huijuan_tuoyuan" x={DETAIL_X} y={100} />,
  <Title name="name" size={32} x={DETAIL_X} y={-84} />,
  <Text name="text" w={310} lineHeight={32} ay={1} x={DETAIL_X} y={-176} fit="wrap" align="left" />,
]

export function LockedNote({ text }: { text: string }): Piece {
  return <Small text={text} size={sizes.body} x={DETAIL_X} y={-150} />
}

export function NewMark(props: NodeProps): Piece {
  return (
    <sprite name="new" src="ui/huijuan#bq_huijuan_xin" {...props}>
      <Num text="新" size={sizes.tiny} />
    </sprite>
  )
}
