import type { Piece } from '#engine'
import { Scenery } from '#kit'
import { SkillDemo } from './SkillDemo.ts'

interface SkillStageProps {
  /** As in `Scenery`. */
  place: string
  /** Who casts, and the effect of his great skill. */
  casts: readonly (readonly [hero: string, effect: string])[]
}

const FEET_Y = -190
const SCENE = { w: 1280, h: 720 } as const

/** Plays in the window for clips where the clip of its name has no file yet. */
export function SkillStage({ place, casts }: SkillStageProps): Piece {
  return (
    <node use={SkillDemo} {...SCENE} scale={0.75} mask>
      <Scenery place={place} />
      <node name="enemies" x={230} y={FEET_Y}>
        {['lili', 'mingshe'].map((enemy, index) => (
          <spine src={`role/${enemy}`} animation="wait" loop x={170 * index} scaleX={-1} />
        ))}
      </node>
      <node name="heroes" x={-260} y={FEET_Y}>
        {casts.map(([hero]) => (
          <spine src={`role/${hero}`} animation="wait" loop active={false} />
        ))}
      </node>
      <node name="skills" x={315} y={FEET_Y} scale={1.5}>
        {casts.map(([, effect]) => (
          <spine src={`effect/${effect}`} active={false} />
        ))}
      </node>
    </node>
  )
}
