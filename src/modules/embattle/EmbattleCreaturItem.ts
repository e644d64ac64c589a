/*
 * Shows one creature with its skills, talents and holding team, and offers at most one of three
 * buttons: take, put down or swap. Taking and putting down change the team through `giveCreature`,
 * which announces the change; a swap goes through a question first.
 */
import { Component } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { showSkillRow } from '#modules/creatur/CreaturSkillItem.ts'
import { showTalentRow } from '#modules/creatur/CreaturTalentItem.ts'
import { showCreature } from './creatureRow.ts'
import { EmbattleModel, type EmbattleTeam } from './EmbattleModel.ts'
import { askToSwap, holderName, showTeamTag } from './otherTeams.ts'

const TALENTS_GAP = 21

/** A row of the editor's creature picker. */
export class EmbattleCreaturItem extends Component implements ListCell<CreaturRecord> {
  private readonly skills = this.need('skillGroup')
  private readonly talents = this.need('talentGroup')
  /**
   * The listeners are attached once and read this at the tap, so they act on whichever creature
   * the row shows by then.
   */
  #id = 0

  override onLoad(): void {
    const model = EmbattleModel.instance
    this.need('btnUp').on('touchend', () => giveCreature(model.getCurEmbattleTeam(), this.#id))
    this.need('btnDown').on('touchend', () => giveCreature(model.creaturInEmbattleTeam(this.#id), 0))
    this.need('btnReplace').on('touchend', () => askToSwap('creaturId', this.#id, DBMgr.getLang(1639 /* 灵兽 */)))
  }

  showItem(creature: CreaturRecord): void {
    const model = EmbattleModel.instance
    const holder = model.creaturInEmbattleTeam(creature.id)
    const isOwn = holder === model.getCurEmbattleTeam()
    const idle = creature.workState <= 0
    this.#id = creature.id
    showCreature(this.node, creature)
    showTeamTag(this.need('teamTag'), holderName(holder))
    this.need('imgWorking').active = !idle
    // An idle creature without a team can be taken, one in the team on screen put down, one in
    // another team swapped. A `workState` above 0 hides all three buttons.
    this.need('btnUp').active = idle && !holder
    this.need('btnDown').active = idle && isOwn
    this.need('btnReplace').active = idle && !!holder && !isOwn
    showSkillRow(this.skills, creature)
    showTalentRow(this.talents, creature)
    // Talents follow the scaled skill row: x 100, width 200 and scale 0.5 give 100 + 100 + 21 =
    // 221.
    this.talents.x = this.skills.x + this.skills.width * this.skills.scaleX + TALENTS_GAP
  }
}

/**
 * Id 0 leaves the team without a creature. The event is sent only if the team exists and its
 * creature really changed.
 */
function giveCreature(team: EmbattleTeam | undefined, creature: number): void {
  if (team?.setCreatur(creature)) MsgMgr.emit('EMBATTLECREATUREREFRESH')
}
