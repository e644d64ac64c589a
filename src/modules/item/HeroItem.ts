/*
 * Draws a hero's card from two inputs: `data` gives the hero, and `list` the heroes among whom his
 * place is marked. `data` has to be set first, because `list` looks for the hero that it stored
 * and because it resets the place. The first skill frame shows a tip; the second makes the card
 * wait for `TALENTCMP` and then draw the talent anew.
 */
import { playClick } from '#common/AudioBtn.ts'
import { Component, Label, Sprite, type TouchInfo } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { jobIconOf, type Role, showPictures, skillIconOf } from '#modules/hero/heroLooks.ts'

declare module '#types' {
  interface Events {
    /** The choice of a talent has closed. */
    TALENTCMP: []
  }
}

/** The key of the skill frames of a hero who is in no line-up. */
const UNPLACED = 9

const frame = (name: string | undefined) => `ui/public#${name}`

/** One of the player's heroes as a card, with his skills and his place in a line-up. */
export class HeroItem extends Component {
  #role: Role | undefined

  override onLoad(): void {
    this.need('kuan1').on('touchend', this.#tellSkill, this)
    this.need('kuan2').on('touchend', this.#awaitTalent, this)
    // A card may end while it still waits for a talent, and the handler would then outlive it.
    this.atEnd(() => MsgMgr.off('TALENTCMP', this.#talentChosen, this))
  }

  get data(): Role | undefined {
    return this.#role
  }

  set data(role: Role | undefined) {
    this.#role = role
    // Without a role the nodes keep what they showed before.
    if (!role) return
    const stars = UserModel.instance.heroMap[role.id]?.starLv ?? 0
    this.need('namelb', Label).text = role.name
    // Stars come from the player's own heroes: `starLv` 3 lights the first three, and a hero he
    // lacks lights none.
    for (const [index, star] of this.need('stars').children.entries()) star.active = index < stars
    showPictures(this.node, {
      'head/img': `icon/${role.card}`,
      tag: jobIconOf(role),
      type: frame(SceneModel.herotype[role.battleSymbol[0] ?? 0]),
      img: skillIconOf(role.activeSkillLvGroupId[0]),
    })
    // Takes away the place left by an earlier hero, so whoever wants a place marked sets `list`
    // after `data`.
    this.list = []
    this.#showTalent()
  }

  /** Marks his place among these heroes. */
  set list(heroes: readonly string[]) {
    // The ids in the list are strings and `indexOf` does not convert, hence the `String`. Places
    // count from 0 but pictures from 1: the second hero gets `list_tip_chuzhan02`.
    const place = heroes.indexOf(String(this.#role?.id))
    const placed = place >= 0
    this.showStatus = placed
    showPictures(this.node, {
      ...(placed && { status: frame(`list_tip_chuzhan0${place + 1}`) }),
      kuan1: frame(SceneModel.skill1kuan[placed ? place : UNPLACED]),
      kuan2: frame(SceneModel.skill2kuan[placed ? place : UNPLACED]),
      bz_img_kuangdi01: frame(placed ? 'bz_img_kuangdi03' : 'bz_img_kuangdi01'),
      bz_img_kuangdi02: frame(placed ? 'bz_img_kuangdi04' : 'bz_img_kuangdi02'),
    })
  }

  set showStatus(shown: boolean) {
    this.need('status').active = shown
  }

  get enabledHero(): boolean {
    // The grey of the portrait is itself the state; no field repeats it.
    return !this.need('head/img', Sprite).grey
  }

  set enabledHero(enabled: boolean) {
    this.need('head/img', Sprite).grey = !enabled
  }

  #showTalent(): void {
    const { heroMap, occupSkillMap } = UserModel.instance
    const talent = this.#role && SceneModel.occupationSkill(this.#role.id, heroMap, occupSkillMap)
    this.need('icon', Sprite).src = talent?.skillIcon ? `icon/${talent.skillIcon}` : ''
  }

  #tellSkill(touch: TouchInfo): void {
    const { id, activeSkillLvGroupId: [skill] = [] } = this.#role ?? {}
    touch.stop()
    playClick()
    if (skill) TipMgr.showSkillTip(skill, 1, '', id)
  }

  #awaitTalent(touch: TouchInfo): void {
    touch.stop()
    playClick()
    // Only the card that was tapped listens, so a choice of talent does not redraw the others.
    MsgMgr.on('TALENTCMP', this.#talentChosen, this)
  }

  #talentChosen(): void {
    // One choice answers one tap; the next tap listens again.
    MsgMgr.off('TALENTCMP', this.#talentChosen, this)
    this.#showTalent()
  }
}
