/*
 * Builds the world boss's team panel from small shared pieces. `slot` frames the treasure and the
 * creature, while the hero places are drawn directly and carry no name. `plus` and `lock` are
 * single objects put into several places, so a change to one shows wherever it is used.
 */
import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { RedDot, Slate, Small, Text } from '#kit'

// Pieces of the world boss's windows.

export const worldBossArt = (frame: string) => `ui/ActivityWorldBoss#${frame}`

const SLOT = { w: 52, h: 52 } as const
/**
 * Centres lie 56 apart, which leaves 4 between slots that are 52 wide; the treasure at 60
 * continues that step.
 */
const SLOT_X = [-108, -52, 4] as const

const slot = (name: string, x: number, children: Piece[]) => (
  <sprite name={name} src="ui/public#dk_slot" x={x} {...SLOT}>
    {children}
  </sprite>
)

/** The slot is open, and nobody is in it. */
const plus = <Text name="plus" text="+" size={sizes.title} bold color={text.onInk} />

const lock = <sprite name="lock" src="ui/public#dk_common_suo1" w={26} h={26} />

/** A team of the event, for `showTeamPanel`; until it is open, what it takes shows in its place. */
export function BossTeam({ caption, ...rest }: NodeProps & { caption: string }): Piece {
  // The name "lock" occurs on two levels: inside the treasure and creature slots, and beside
  // "team" for the whole panel, where it starts hidden. A search by name has to start from the
  // right parent.
  return (
    <Slate w={290} h={92} {...rest}>
      <Small on="ink" text={caption} size={sizes.small} bold color={text.titleOnInk} y={31} />
      <node name="team" y={-11}>
        <node name="heroes">
          {SLOT_X.map(x => (
            <sprite src="ui/public#dk_slot" x={x} {...SLOT}>
              {plus}
            </sprite>
          ))}
        </node>
        {slot('treasure', 60, [<sprite name="icon" w={46} h={46} />, plus, lock])}
        {slot('creature', 114, [
          <sprite name="quality" w={52} h={52} />,
          <node name="head" w={46} h={46} mask={{ shape: 'ellipse' }}>
            <sprite name="icon" w={46} h={46} />
          </node>,
          plus,
          lock,
        ])}
        <RedDot x={140} y={48} />
      </node>
      <node name="lock" y={-10} active={false}>
        <sprite src="ui/public#dk_common_suo1" y={8} w={32} h={32} />
        <Small name="lb" on="ink" y={-20} w={270} h={26} fit="shrink" />
      </node>
    </Slate>
  )
}
