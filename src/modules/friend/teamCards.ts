/*
 * Draws a team of up to three heroes, a treasure and a creature into a ready-made node. Each part
 * is switched on or off on every call, so the same node can be filled again with another team and
 * keeps nothing visible from the last one.
 */
import { Label, type Node } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ActiveGubaoRecord, CreaturRecord, HeroRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { framedQuality, jobIconOf, showLargeStars, showPictures } from '#modules/hero/heroLooks.ts'
import { updateCreatur } from '#utils/teamInfo.ts'

export type ShownHero = Pick<HeroRecord, 'roleId' | 'lv' | 'starLv'>

export interface ShownTeam {
  /** By position; a position without a hero stays empty. */
  heroes: readonly (ShownHero | undefined)[]
  treasure?: ActiveGubaoRecord | null
  creature?: Pick<CreaturRecord, 'creaturNo' | 'quality'> | null
}

const POSITIONS = ['pos1', 'pos2', 'pos3']
const SQUARE_FRAME = 2

/** Fills the kit's `TeamCards`. */
export function showTeam(root: Node, { heroes, treasure, creature }: ShownTeam): void {
  // Goes by position, not by hero: with two heroes the third gets undefined and its card is
  // hidden, and a fourth hero would not be drawn.
  for (const [index, position] of POSITIONS.entries()) showHero(root.need(`${position}/item`), heroes[index])

  // A treasure whose id is not in the table counts as none: lock1 appears in its place.
  const row = treasure ? DBMgr.data.ActiveGubaoDB[treasure.id] : undefined
  root.need('lock1').active = !row
  root.need('gubao').active = !!row
  if (treasure && row) {
    // The quality is appended to a fixed 0, so quality 4 gives quality04.
    showPictures(root.need('gubao'), { icon: `icon/${row.icon}`, qualityBg: `ui/public#quality0${row.quality}` })
    showLargeStars(root.need('gubao/stars'), treasure.star)
  }

  root.need('lock2').active = !creature
  root.need('creatur').active = !!creature
  if (creature) updateCreatur(root.need('creatur'), creature, SQUARE_FRAME)
}

function showHero(card: Node, hero: ShownHero | undefined): void {
  const role = hero && DBMgr.data.RoleDB[hero.roleId]
  // Hides the card both for an empty position and for a roleId that RoleDB does not know.
  card.active = !!role
  if (!role) return
  // The name of the frame also serves as the stem of the second picture, which is the same name
  // with a 2 at its end.
  const frame = `ui/HeroList#${SceneModel.heroListQuality[framedQuality(role)]}`
  showPictures(card, {
    dk_yxlb_yxkp: frame,
    dk_yxlb_yxkp2: `${frame}2`,
    img: `icon/${role.card}`,
    job: jobIconOf(role),
    imgRacial: `ui/public#${SceneModel.zis[role.racialType]}`,
  })
  showLargeStars(card.need('stars'), hero.starLv)
  card.need('lb_1', Label).text = `${DBMgr.getLang(1001 /* 等级 */)}：${hero.lv}`
}
