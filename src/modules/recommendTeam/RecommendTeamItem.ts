/*
 * Draws one line-up as three heroes with a skill each, marks what the player lacks, and offers to
 * take the line-up over. `showItem` keeps the line-up, and the handlers bound once in `onLoad` get
 * the one kept at the time of the tap. `ownedOf` decides which of the two buttons shows and also
 * makes up the record that the confirming dialog receives.
 */
import { Component, Label, type Node, RichText } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ownedHero } from '#managers/red/heroes.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { raceBadgeOf, showPictures, skillIconOf } from '#modules/hero/heroLooks.ts'
import type { OneKeyRecord } from './events.ts'
import { RecommendTeam } from './RecommendTeam.ts'

type LineUp = Row<'RecommendTeamDB'>

/**
 * Slots count from 0 like the arrays, the nodes from 1: `hero2` shows `hero[1]`.
 */
const SLOTS = [0, 1, 2]

/** One recommended line-up, with marks on what the player still lacks. */
export class RecommendTeamItem extends Component implements ListCell<LineUp> {
  #lineUp: LineUp | undefined

  override onLoad(): void {
    for (const slot of SLOTS) {
      this.#onTap(`hero${slot + 1}/icon`, ({ hero, skill }) => TipMgr.heroTip(hero[slot] ?? 0, skill[slot]))
      this.#onTap(`skill${slot + 1}`, ({ hero, skill }) => {
        const id = skill[slot] ?? 0
        // A skill that the player hasn't learned is shown at level 1.
        TipMgr.occupationTip(hero[slot] ?? 0, id, UserModel.instance.occupSkillMap[id]?.lv ?? 1, false)
      })
    }
    // What the player owns is worked out at the tap, so a hero gained since the cell was drawn
    // counts.
    this.#onTap('btnOneKey', lineUp => UIMgr.dispatch(UIEnums.RECOMMENDTEAMTIP, 'RECOMMENDTEAMTIP', ownedOf(lineUp)))
  }

  #onTap(path: string, run: (lineUp: LineUp) => void): void {
    // A tap before the first `showItem` has no line-up and does nothing.
    this.need(path).on('touchend', () => this.#lineUp && run(this.#lineUp))
  }

  showItem(lineUp: LineUp, _index: number): void {
    const hasHeroes = ownedOf(lineUp).heroList.length > 0
    this.#lineUp = lineUp
    for (const slot of SLOTS) {
      showHero(this.need(`hero${slot + 1}`), lineUp.hero[slot] ?? 0, lineUp.captain)
      showSkill(this.need(`skill${slot + 1}`), lineUp.skill[slot] ?? 0)
    }
    this.need('explain', Label).text = lineUp.explain
    this.need('explainTeam', RichText).text = lineUp.explain_team
    // Outside the editor both buttons are hidden. Inside it one owned hero is enough for the
    // active one; the dialog then words its question for an incomplete team.
    this.need('btnOneKey').active = RecommendTeam.isCanSetTeam && hasHeroes
    this.need('btnGray').active = RecommendTeam.isCanSetTeam && !hasHeroes
  }
}

/**
 * Filtering keeps the order but closes the gaps: of heroes 11, 12 and 13 without 12 it leaves 11
 * and 13, so an index in these lists is not a slot.
 */
function ownedOf(lineUp: LineUp): OneKeyRecord {
  return {
    recommendTeamTb: lineUp,
    heroList: lineUp.hero.filter(id => ownedHero(id)),
    skillList: lineUp.skill.filter(id => !SceneModel.isOccupationSkillLock(id)),
  }
}

function showHero(cell: Node, id: number, captain: number): void {
  const role = DBMgr.row('RoleDB', id)
  if (!role) return
  showPictures(cell, {
    quality: `ui/public#quality0${role.quality}`,
    icon: `icon/${role.icon}`,
    race: raceBadgeOf(role),
  })
  cell.need('name', Label).text = role.alias
  cell.need('captain').active = id === captain
  cell.need('notGet').active = !ownedHero(id)
}

function showSkill(cell: Node, id: number): void {
  // The first id in the row stands for the skill's icon and name; an unknown skill falls back to
  // 0.
  const [firstLevel = 0] = DBMgr.row('OccupationSkillsDB', id)?.skillID ?? []
  const isLocked = SceneModel.isOccupationSkillLock(id)
  showPictures(cell, { 'mask/icon': skillIconOf(firstLevel) })
  // A locked skill shows the mark instead of its name.
  cell.need('name', Label).text = isLocked ? '' : (DBMgr.data.SkillDB[firstLevel]?.skillName ?? '')
  cell.need('notGet').active = isLocked
}
