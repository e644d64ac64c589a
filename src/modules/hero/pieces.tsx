import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { type Ground, Num, Text } from '#kit'

// Pieces of the hero windows' prefabs. Those that yield a list put their nodes straight into the node around them.

type Place = { x?: number; y?: number }

export const basicAttributeLooks = [
  { words: '生命', icon: 'ui/public#icon_common_shengming' },
  { words: '攻击', icon: 'ui/public#icon_common_gongji' },
  { words: '物防', icon: 'ui/public#icon_common_wlfy' },
  { words: '法防', icon: 'ui/public#icon_common_fsfy' },
] as const

/** A hero's name in "heroname", written downwards on the tablet of his quality. */
export function NameTablet({ frame, x = 0, y = 0 }: Place & { frame: string }): Piece[] {
  return [<sprite name={frame} w={72} h={220} x={x} y={y} />, <sprite name="heroname" x={x} y={y + 8} scale={0.9} />]
}

/** A skill's picture in "mask/icon", in a round frame. */
export function RoundSkill({ size = 76, x = 0, y = 0 }: Place & { size?: number }): Piece[] {
  return [
    <sprite name="frame" src="ui/hero#dk_yxxq_jineng" w={size + 10} h={size + 10} x={x} y={y} />,
    <node name="mask" w={size} h={size} x={x} y={y} mask={{ shape: 'ellipse' }}>
      <sprite name="icon" w={size} h={size} />
    </node>,
  ]
}

/** A skill's level in "lv", on a small seal. */
export function LevelSeal(props: NodeProps): Piece {
  return (
    <sprite name="lvNode" src="ui/public#dk_common_dengji" w={32} h={32} {...props}>
      <label name="lv" size={sizes.small} bold color={text.onInk} />
    </sprite>
  )
}

/** A closed skill's lock, with the level that opens it in "lv". On the lower edge, so that the skill's sign can be read. */
export function SkillLock(): Piece {
  return (
    <node name="lock" y={-30}>
      <sprite src="ui/public#dk_purse" mode="sliced" w={82} h={26} />
      <sprite src="ui/public#img_common_suo" w={20} h={20} x={-24} />
      <Num name="lv" size={sizes.small} x={10} />
    </node>
  )
}

/** From the level in "lv1" to the one in "lv2". */
export function LevelStep({ x = 0, y = 0 }: Place): Piece[] {
  return [
    <Text name="lv1" size={sizes.title} bold ax={1} x={x - 36} y={y} />,
    <sprite src="ui/public#icon_common_jiantou" w={36} h={36} x={x} y={y} />,
    <Text name="lv2" size={sizes.title} bold color={text.good} ax={0} x={x + 36} y={y} />,
  ]
}

interface RiseProps {
  words: string
  icon: string
  y: number
  /** Names of the nodes. */
  before: string
  after: string
  arrow?: string
}

/** A value before and after, on a dark ground. */
export function RiseRow({ words, icon, y, before, after, arrow = 'arrow' }: RiseProps): Piece[] {
  return [
    <sprite src={icon} x={-204} y={y} />,
    <Text on="ink" text={words} size={sizes.large} ax={0} x={-178} y={y} />,
    <Text on="ink" name={before} size={sizes.large} ax={1} x={30} y={y} />,
    <sprite name={arrow} src="ui/public#icon_common_jiantou" w={30} h={30} x={72} y={y} />,
    <Text name={after} size={sizes.large} bold color={text.goodOnInk} ax={0} x={114} y={y} />,
  ]
}

/** The list of what a level opens, and the patterns of its entries, for `showUnlockRows`. */
export function UnlockRows({ on, y }: { on: Ground; y: number }): Piece[] {
  const entry = (name: string, picture: Piece[]) => (
    <node name={name} w={240} h={120} active={false}>
      {picture}
      <Text on={on} name="lblTip" w={240} h={60} ay={1} y={-28} valign="top" fit="shrink" />
    </node>
  )
  const slot = [<sprite name="imgIcon" y={18} />]
  return [
    <node name="unlockLayout" y={y} h={120} layout={{ kind: 'row', gap: 10, across: 'center', resize: true }} />,
    entry('skill', RoundSkill({ size: 66, y: 18 })),
    entry('miJi', slot),
    entry('equip', slot),
  ]
}
