/*
 * Lists the skills of a hero's occupation and asks the server to equip the chosen one. A choice
 * comes from an entry's button or from the tutorial, and both end in the same request. The entries
 * stand in the order of the kept skills, which is how a node in the list is traced back to its
 * skill. The answer updates the hero's record before others are told.
 */
import type { Node } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import type { Row } from '#model/db.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Events } from '#types'
import { rowsOf } from './cards.ts'
import { Dialog } from './Dialog.ts'
import { OccupationSkillItem } from './OccupationSkillItem.ts'

declare module '#types' {
  interface Messages {
    /** Gives a hero another skill of his occupation. */
    10213: { ask: { heroId: number; spSkillId: number }; answer: { hero: HeroRecord } }
  }
}

type Skill = Row<'OccupationSkillsDB'>

/** Lists the skills of a hero's occupation and lets him take another one. */
export class OccupationSkillFitoutTip extends Dialog {
  private readonly list = this.need('scrollview/view/content')
  private heroId = 0
  private skills: readonly Skill[] = []

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('OCCUPATIONSKILLFITOUTTIP', this.open)
    this.hear('OCCUPATIONSKILLFITOUTTIPGUIDE', this.obey)
    this.tap('bg', this.hide)
  }

  private open({ heroId }: Events['OCCUPATIONSKILLFITOUTTIP'][0]): void {
    const role = DBMgr.row('RoleDB', heroId)
    if (!role) return
    this.heroId = role.id
    this.skills = DBMgr.occupationSkills[role.occupation] ?? []
    for (const [k, entry] of rowsOf(this.list, this.skills.length).entries()) {
      const item = entry.need('', OccupationSkillItem)
      item.take = skill => this.equip(skill)
      item.show(role.id, this.skills[k]!)
    }
    this.show()
  }

  /** The tutorial has led the player to something in an entry. */
  private obey(guided: Node): void {
    let entry: Node | undefined = guided
    // Climbs from the guided node to the entry that is a direct child of the list. A node outside
    // the list ends as undefined, and nothing is equipped.
    while (entry && entry.parent !== this.list) entry = entry.parent
    const skill = entry && this.skills[entry.index]
    if (skill) this.equip(skill)
  }

  private equip({ id: spSkillId }: Skill): void {
    const { heroId } = this
    // Taken before the request, because the answer replaces the hero's record and the old value
    // could not be worked out afterwards.
    const before = AttMgr.myHeroFight(heroId)
    Http.send(10213, { heroId, spSkillId }, ({ hero }) => {
      UserModel.instance.info.heroMap[hero.roleId] = hero
      MsgMgr.emit('OCCUPATIONSKILLCHANGE', hero)
      // The window may be gone when the answer comes; the record, the fight value and the red dots
      // are updated all the same.
      if (this.valid) this.hide()
      AttMgr.showSubFight(before, AttMgr.myHeroFight(heroId))
      RedMgr.updateRed(RedMgr.HEROUP)
    })
  }
}
