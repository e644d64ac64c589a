/*
 * Expands a compact table into talent rows, one for each name listed under an attribute. The
 * name's place decides quality, strength and battle power, and the flattened list is then numbered
 * from 1.
 */
import type { Attr, Rows } from '#model/db.ts'
import { ATTRIBUTE_UNITS } from '../creatures.ts'

/** A talent that a creature may be born with. */
export interface CreatursTalentRow {
  id: number
  quality: number
  talentIcon: string
  talentName: string
  talentDesc: string
  talentAttribute: Attr[]
  battlePower: number
}

/** By attribute: its name, and that of its talent of each quality from 2 on. */
const TALENTS = [
  ['hp', '生命', ['强健', '厚德', '龟息', '长生']],
  ['atk', '攻击', ['锐爪', '勇猛', '裂石', '撼岳']],
  ['physicsDef', '物理防御', ['厚皮', '铁骨', '磐石', '金身']],
  ['magicDef', '法术防御', ['灵甲', '清心', '御法', '无垢']],
  ['physicsDefPen', '物防穿透', ['利齿', '碎甲', '贯日', '破军']],
  ['magicDefPen', '法防穿透', ['慧眼', '洞玄', '摄魄', '通天']],
] as const

const talents = TALENTS.flatMap(([key, attribute, names]) =>
  names.map((talentName, steps): Omit<CreatursTalentRow, 'id'> => {
    // For the third name `steps` is 2, which gives quality 4 and 30 times the attribute's unit.
    const [quality, value] = [steps + 2, 10 * (steps + 1) * ATTRIBUTE_UNITS[key]]
    return {
      quality, talentName, talentIcon: `talent_${key}_${quality}`, talentAttribute: [[key, `${value}`]], battlePower: 40 * (steps + 1),
      talentDesc: `随队出战时提高每名英雄的${attribute}：${value}点的20%至40%，灵兽品质越高越多。`,
    }
  }),
)

/**
 * Ids follow the table's order, four to an attribute: 'atk' at quality 3 is row 6. Inserting
 * anything but at the end renumbers the talents behind it.
 */
export const rows: Rows<CreatursTalentRow> = Object.fromEntries(talents.map((talent, index) => [index + 1, { id: index + 1, ...talent }]))
