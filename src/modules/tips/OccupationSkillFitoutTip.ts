import { Label, type Node, Sprite } from '#engine'
import type { Events, Num } from '#types'
import { MsgMgr } from '../../koru/manager/MsgMgr.ts'
import { Http } from '../../koru/net/Http.ts'
import { AttMgr } from '../../managers/AttMgr.ts'
import { DBMgr } from '../../managers/DBMgr.ts'
import { RedMgr } from '../../managers/RedMgr.ts'
import { TipMgr } from '../../managers/TipMgr.ts'
import type { Row } from '../../model/db.ts'
import type { HeroRecord } from '../../model/LoginSnapshot.ts'
import { UserModel } from '../../model/UserModel.ts'
import { num, sameId } from '../../utils/num.ts'
import { rowsOf } from './cards.ts'
import { Dialog } from './Dialog.ts'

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
    this.popup = 2
    this.hear('OCCUPATIONSKILLFITOUTTIP', this.open)
    this.hear('OCCUPATIONSKILLFITOUTTIPGUIDE', this.obey)
    this.tap('bg', this.hide)
  }

  private open({ heroId }: Events['OCCUPATIONSKILLFITOUTTIP'][0]): void {
    const role = DBMgr.row('RoleDB', heroId)
    if (!role) return
    this.heroId = role.id
    this.skills = DBMgr.occupationSkills[role.occupation] ?? []
    for (const [k, entry] of rowsOf(this.list, this.skills.length).entries()) this.fill(entry, this.skills[k]!)
    this.show()
  }

  private fill(entry: Node, row: Skill): void {
    const { info, occupSkillMap } = UserModel.instance
    const owned = occupSkillMap[row.id]
    const lv = owned?.lv ?? 1
    const skill = DBMgr.row('SkillDB', (lv > 1 ? row.levelupskillID[lv - 2] : row.skillID[0]) ?? 0)
    entry.need('icon', Sprite).src = `icon/${skill?.skillIcon}`
    entry.need('name', Label).text = skill?.skillName ?? ''
    entry.need('lv', Label).text = `${DBMgr.getLang(1001)}：${lv}`
    const worn = sameId(info.heroMap[this.heroId]?.spSkillId, row.id)
    entry.need('worn').active = worn
    entry.need('equip').active = !worn && owned !== undefined
    entry.need('equip/red').active = RedMgr.heroSkill3Red(RedMgr.HEROUP, this.heroId)
    entry.need('locked').active = !worn && !owned
    const answers = {
      icon: () => TipMgr.occupationTip(this.heroId, row.id, lv),
      equip: () => this.equip(row.id),
      locked: () => TipMgr.showTip(DBMgr.getLang(1183) + namesOf(row.unlockHero)),
    }
    for (const [name, answer] of Object.entries(answers)) {
      entry.need(name).off('touchend')
      entry.need(name).on('touchend', answer)
    }
  }

  /** The tutorial has led the player to something in an entry. */
  private obey(guided: Node): void {
    let entry: Node | undefined = guided
    while (entry && entry.parent !== this.list) entry = entry.parent
    const skill = entry && this.skills[entry.index]
    if (skill) this.equip(skill.id)
  }

  private equip(spSkillId: number): void {
    const { heroId } = this
    const before = AttMgr.myHeroFight(heroId)
    Http.send(10213, { heroId, spSkillId }, ({ hero }) => {
      UserModel.instance.info.heroMap[hero.roleId] = hero
      MsgMgr.emit('OCCUPATIONSKILLCHANGE', hero)
      if (this.valid) this.hide()
      AttMgr.showSubFight(before, AttMgr.myHeroFight(heroId))
      RedMgr.updateRed(RedMgr.HEROUP)
    })
  }
}

function namesOf(heroes: readonly Num[]): string {
  return heroes.map(hero => DBMgr.data.RoleDB[hero]?.alias ?? '').join('、')
}
