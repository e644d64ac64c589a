import type { Attr, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'

/** A stage of a formation. The next one has the next id. */
export interface FormationsStageRow {
  id: number
  type: number
  /** 0 while the formation is not activated. */
  stage: number
  name: string
  /** What it gives to all heroes. */
  attribute: Attr[]
  /** Stars that each of its heroes needs for the next stage. */
  hero_star: number
}

/** Health, attack, physical and magic defence, in the order in which the window lists them. */
const ATTRIBUTES = ['hpPer', 'atkPer', 'physicsDefPer', 'magicDefPer']
const STAGE_NAMES = ['', '·一阶', '·二阶', '·三阶', '·四阶']
const STARS_TO_LEAVE = [1, 4, 6, 8, 0]

/** Each formation's name, and what each of its stages adds to the attributes, in hundredths of a percent. */
const formations: readonly (readonly [name: string, gains: number[]])[] = [
  ['三才阵', [100, 100, 50, 50]],
  ['日月阵', [100, 200, 50, 50]],
  ['幽冥阵', [100, 150, 100, 200]],
  ['四象阵', [250, 100, 150, 150]],
  ['五兵阵', [200, 300, 100, 100]],
]

const stages = formations.flatMap(([name, gains], index) =>
  STARS_TO_LEAVE.map((hero_star, stage): FormationsStageRow => {
    const attribute = ATTRIBUTES.map((key, n): Attr => [key, stage * (gains[n] ?? 0)])
    return { id: 100 * (index + 1) + stage, type: index + 1, stage, name: name + STAGE_NAMES[stage], attribute, hero_star }
  }),
)

export const rows: Rows<FormationsStageRow> = byId(stages)
