/*
 * Turns an enemy record into a head with frame, job, level, stars and tags. The record names a row
 * of `RoleDB`, which supplies the looks, while level and stars come from the record itself. The
 * same view can be filled again for another enemy.
 */
import { Label, marks, type Node, Sprite } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { jobIconOf, showPictures } from '#modules/hero/heroLooks.ts'
import { fillRows } from '#utils/fillRows.ts'
import type { EnemyRecord } from './EmbattleOptions.ts'

declare module '#src/engine/marks.ts' {
  interface Marks {
    /** The enemy whom a head shows and his level; `base` is his row. */
    data?: object
    lv?: number
  }
}

/**
 * Frames by `objectType`; a type that is not listed gets a frame by quality.
 */
const FRAMES: Partial<Record<number, string>> = {
  [CampEnums.BOSS]: 'dk_common_soulinguai',
  [CampEnums.ELITEMONSTER]: 'dk_common_jingyingguai',
  [CampEnums.MONSTER]: 'dk_common_xiaoguai',
}

/** Fills a node with the head of an enemy. The node's marks then hold him, for its own tap handler. */
export class EnemyView {
  readonly #node: Node

  constructor(node: Node) {
    this.#node = node
  }

  updateView(enemy: EnemyRecord): void {
    const node = this.#node
    // Expedition enemies, known by their `nodeId`, are looked up by `roleId`, the others by
    // `heroId`. Without a row the node stays as it was.
    const role = DBMgr.row('RoleDB', (enemy.nodeId ? enemy.roleId : enemy.heroId) ?? 0)
    if (!role) return
    Object.assign(marks(node), { data: enemy, base: role, lv: enemy.lv })
    // An unlisted type with quality 4 gives `ui/public#quality04`.
    const frame = `ui/public#${FRAMES[role.objectType] ?? `quality0${role.quality}`}`
    // Bosses and elites have a second picture on top, named like the frame with a 2 at the end.
    const hasOverlay = role.objectType === CampEnums.BOSS || role.objectType === CampEnums.ELITEMONSTER
    showPictures(node, {
      '': frame,
      icon: `icon/${role.icon}`,
      job: jobIconOf(role),
      kuang: hasOverlay ? `${frame}2` : '',
    })
    node.need('kuang').active = hasOverlay
    node.need('lv', Label).text = `Lv.${enemy.lv}`
    this.#showStars(enemy.starLv ?? 0)
    this.#showTags(role.monsterTag ?? [])
  }

  #showStars(count: number): void {
    const stars = this.#node.need('stars')
    stars.active = count > 0
    // With a count of 3 the stars at indexes 0 to 2 are lit; a count of 0 has already hidden the
    // whole strip.
    for (const [index, star] of stars.children.entries()) star.active = index < count
  }

  #showTags(tags: readonly number[]): void {
    const strip = this.#node.need('dk_buzhen_gwtx')
    // Tags without a row are skipped, and the strip is hidden if none remains.
    const rows = tags.flatMap(tag => DBMgr.row('MonsterTagDB', tag) ?? [])
    strip.active = rows.length > 0
    fillRows(strip, rows, (icon, { tagIcon }) => {
      icon.need('', Sprite).src = `icon/${tagIcon}`
    })
  }
}
