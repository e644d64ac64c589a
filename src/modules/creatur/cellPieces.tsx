/*
 * Builds the rows of small icons for a creature's skills and talents. Each slot is a button driven
 * by its own item component. Props are spread last, so a caller's value replaces the default of
 * the same name.
 */
import type { NodeProps, Piece } from '#engine'
import { Num } from '#kit'
import { CreaturSkillItem } from './CreaturSkillItem.ts'
import { CreaturTalentItem } from './CreaturTalentItem.ts'

const ROW = { kind: 'row', gap: 4, across: 'center', resize: true } as const
const TALENT_SLOTS = 4

export function SkillSlot(props: NodeProps): Piece {
  return (
    <node w={68} h={84} {...props}>
      <sprite name="icon" w={62} h={62} y={6} />
      <Num name="lvLbl" size={15} ax={1} x={33} y={28} />
      <sprite name="tag" y={-28} scale={0.85} />
    </node>
  )
}

/** A creature's three skills, from its x to the right; see `showSkillRow`. */
export function SkillRow(props: NodeProps): Piece {
  // The name, the button flag and the component given here reach the slot's node through its
  // spread props.
  return (
    <node name="skillGroup" ax={0} h={84} layout={ROW} {...props}>
      {[1, 2, 3].map(n => (
        <SkillSlot name={`skill${n}`} button use={CreaturSkillItem} />
      ))}
    </node>
  )
}

/** Its talents; see `showTalentRow`. */
export function TalentRow(props: NodeProps): Piece {
  // The index starts at 0, so the slots are named `talent1` to `talent4`.
  return (
    <node name="talentGroup" ax={0} h={44} layout={ROW} {...props}>
      {Array.from({ length: TALENT_SLOTS }, (_, index) => (
        <node name={`talent${index + 1}`} w={40} h={44} button use={CreaturTalentItem}>
          <sprite name="icon" w={40} h={40} />
          <Num name="numLbl" size={15} x={14} y={-14} />
        </node>
      ))}
    </node>
  )
}
