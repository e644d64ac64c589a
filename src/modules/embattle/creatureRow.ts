import { Label, type Node, Sprite } from '#engine'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { showImage } from '#utils/showImage.ts'

const MALE = 0
const APTITUDES = ['Hp', 'Atk', 'PhysicsDef', 'MagicDef', 'PhysicsDefPen', 'MagicDefPen'] as const

/** Draws what both creature pickers tell of a creature. */
export function showCreature(row: Node, creature: CreaturRecord): void {
  const kind = DBMgr.row('CreaturroleDB', creature.creaturNo)
  if (!kind) return
  row.need('nameLbl', Label).text = kind.name
  row.need('qualityImg', Sprite).src = `ui/public2#${SceneModel.creaturQualityFrame[creature.quality]}`
  showImage(row.need('creaturImg', Sprite), `icon/${kind.card}`)
  row.need('sexImg', Sprite).src = `ui/Creatur#${creature.sex === MALE ? 'dk_lingshou_xiong' : 'icon_lingshou_ci'}`
  row.need('fightLbl', Label).text = String(AttMgr.creaturFight(creature))
  row.need('zzLbl', Label).text = String(APTITUDES.reduce((sum, name) => sum + creature[`quality${name}`], 0))
}
