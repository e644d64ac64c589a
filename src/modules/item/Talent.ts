/*
 * Offers the two skills of a hero's occupation and stores the one confirmed. TALENT brings the
 * hero's row; showSkills fills both places and preselects the first. A tap on a skill only moves
 * the mark and the description, and UserModel is written when the button is pressed. TALENTCMP
 * goes out at every hide, with or without a choice, so it tells listeners that the window closed
 * and not that a talent was set.
 */
import { Label, RichText, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'

declare module '#types' {
  interface Events {
    TALENT: [hero: Row<'RoleDB'>]
    TALENTCMP: []
  }
}

/**
 * Numbers in the node names, counted from 1, while skills and chosen count from 0.
 */
const CHOICES = [1, 2]

/** Lets the player choose one of the two skills of a hero's occupation. */
export class Talent extends UIBase {
  private skills: (Row<'SkillDB'> | undefined)[] = []
  private chosen = 0

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('TALENT', this.showSkills)
  }

  private showSkills({ id, occupation }: Row<'RoleDB'>): void {
    // Rows of the same occupation are joined in table order; ids after the second are not offered.
    const skillIds = Object.values(DBMgr.data.OccupationSkillsDB).flatMap(row =>
      row.occupation === occupation ? row.skillID : [],
    )
    // A missing id becomes 0; where that finds no row, the place stays undefined and is hidden
    // below.
    this.skills = CHOICES.map((_, index) => DBMgr.data.SkillDB[skillIds[index] ?? 0])
    for (const [index, place] of CHOICES.entries()) {
      const skill = this.skills[index]
      this.need(`skill${place}`).active = skill !== undefined
      this.need(`skill${place}/icon${place}`, Sprite).src = skill ? `icon/${skill.skillIcon}` : ''
      this.need(`skill${place}/name`, Label).text = skill?.skillName ?? ''
      this.tap(`skill${place}`, () => this.choose(index))
    }
    this.tap('btn', () => {
      const skill = this.skills[this.chosen]
      // Kept by hero id, so a later choice for the same hero replaces the earlier one.
      if (skill) UserModel.instance.talents[id] = skill.skillID
      this.hide()
    })
    this.choose(0)
  }

  private choose(index: number): void {
    this.chosen = index
    this.need('label', RichText).text = this.skills[index]?.skillDes ?? ''
    // Index 1 marks 'skill2' and clears 'skill1'.
    for (const place of CHOICES) this.need(`skill${place}/selected`).active = place === index + 1
  }

  override hide(): void {
    super.hide()
    MsgMgr.emit('TALENTCMP')
  }
}
