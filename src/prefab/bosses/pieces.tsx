import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Btn, Cells, flatCurrency, Knob, List, Num, RedDot, Row, Text } from '#kit'
import { ChaosLabyrinthRecommendTeamItem } from '#modules/chaosLabyrinth/ChaosLabyrinthRecommendTeamItem.ts'
import { StaminaBar } from '#modules/chaosLabyrinth/StaminaBar.ts'
import type { Child } from '../jsx.ts'

// What the windows of the boss modes share.

export const ROW = { kind: 'row', gap: 8, across: 'center', resize: true } as const

/** Gold and stamina in the upper right corner; in a tip without the buttons that lead to more. */
export function Stamina({ adds = true }: { adds?: boolean }): Piece {
  const parts = [...flatCurrency(1, -270), ...flatCurrency(2, -88)]
  return (
    <node name="huobi" x={628} y={330} use={StaminaBar}>
      {parts.filter(({ props }) => adds || !String(props.name).startsWith('add'))}
    </node>
  )
}

/** The labels of a boss's traits, for `BossTraits`. */
export function Traits({ count = 4, ...rest }: NodeProps & { count?: number }): Piece {
  return (
    <node name="tags" h={30} layout={ROW} {...rest}>
      {Array.from({ length: count }, (_, index) => (
        <sprite name={`tag${index}`} src="ui/ChaosLabyrinth#dk_hdmk_texing" button active={false}>
          <Text name="nameLbl" on="ink" size={sizes.small} bold w={92} h={26} fit="shrink" />
        </sprite>
      ))}
    </node>
  )
}

/** A round entrance with its caption below, and a badge. */
export function Entry({
  src,
  caption,
  children,
  ...rest
}: NodeProps & { src: string; caption: string; children?: Child }): Piece {
  return (
    <Knob src={src} {...rest}>
      <Num name="lb" text={caption} size={sizes.body} y={-42} />
      <RedDot of={[72, 72]} />
      {children}
    </Knob>
  )
}

/** The nodes of a `RunCounter`. */
export function runCounter(y: number): Piece[] {
  const small = { tone: 'blue', w: 84, h: 44, size: sizes.body, y } as const
  return [
    <Btn name="btnMin" text="最少" x={-176} {...small} />,
    <Knob name="btnSub" src="btn_common_jian" x={-92} y={y} />,
    <sprite src="ui/public#dk_input" mode="sliced" w={120} h={44} y={y} />,
    <Text name="countLbl" size={sizes.large} y={y} />,
    <Knob name="btnAdd" src="btn_common_jia" x={92} y={y} />,
    <Btn name="btnMax" text="最多" x={176} {...small} />,
  ]
}

/** The line-ups that are recommended against a boss. */
export function HeroGroups(props: NodeProps & { w: number; h: number }): Piece {
  const w = props.w - 6
  return (
    <Cells gap={6} {...props}>
      <Row w={w} h={94} use={ChaosLabyrinthRecommendTeamItem}>
        <Text name="nameLbl" bold color={text.titleOnPaper} x={62 - w / 2} w={104} h={30} fit="shrink" />
        <List sideways w={(w - 130) / 0.85} h={100} x={58} scale={0.85} />
      </Row>
    </Cells>
  )
}

/** Points down at what drops twice as much in the labyrinth. */
export function DoubleDrops(props: NodeProps): Piece {
  return (
    <sprite src="ui/ChaosLabyrinth#bq_hdmk_shuangbei" {...props}>
      <Num text="双倍" y={5} />
    </sprite>
  )
}
