import type { NodeProps, Piece } from '#engine'
import { Small, TeamStrip, Text } from '#kit'
import type { Child } from '../jsx.ts'
import { Power } from './pieces.tsx'

export const TEAM_PANEL = { w: 540, h: 96 } as const

interface TeamPanelProps extends NodeProps {
  place: number
  /** The other side has its own colour. */
  rival?: boolean
  /** Stands there without a team. */
  empty?: string
  caption?: string
  children?: Child
}

/** One of three teams in a line, for `showTeam`: heroes, treasure and creature, and its power. */
export function TeamPanel({
  place,
  rival = false,
  empty = '尚未布阵',
  caption = `队伍${place + 1}：`,
  children,
  ...rest
}: TeamPanelProps): Piece {
  return (
    <sprite
      name={`team${place}`}
      src={`ui/Competition#dk_sjdj_duiwu${rival ? 2 : 1}`}
      mode="sliced"
      {...TEAM_PANEL}
      {...rest}
    >
      <Small on="ink" text={caption} ax={0} x={-250} y={20} />
      <Power ax={0} x={-250} y={-16} />
      <TeamStrip x={12} scale={0.7} />
      <Text name="empty" on="ink" text={empty} x={22} />
      {children}
    </sprite>
  )
}
