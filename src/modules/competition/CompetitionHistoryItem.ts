/*
 * Draws one record of the history list, with pictures, sign and colours chosen by whether the
 * series was won. showItem also keeps the record's id, which the button sends to fetch the full
 * record. The answer is dispatched to the details window, which opens on it.
 */
import { Component, Label, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import type { CompetitionRecord } from './messages.ts'
import { showPerson } from './rivals.ts'

const OUTCOMES = {
  won: { row: 'dk_jjc_chenggong', tag: 'wz_jjc_cg', sign: '+', age: '#894424', score: '#409a43' },
  lost: { row: 'dk_jjc_shibai', tag: 'wz_jjc_sb', sign: '-', age: '#406471', score: '#d95557' },
} as const
const NAME = { size: 26, color: '#524c39', anchor: 0 }

/** One series: against whom, when, and what it did to the player's score. */
export class CompetitionHistoryItem extends Component implements ListCell<CompetitionRecord> {
  /**
   * Set anew by each showItem, so the button, bound once in onLoad, asks for the record drawn
   * last.
   */
  private id = 0

  override onLoad(): void {
    onRequestTap(this.need('pulic_btn_yellow'), () =>
      Http.send(13676, { id: this.id }, record =>
        UIMgr.dispatch(UIEnums.COMPETITIONDETAILS, 'COMPETITIONDETAILS', record),
      ),
    )
  }

  showItem(record: CompetitionRecord): void {
    const { row, tag, sign, age, score } = record.win ? OUTCOMES.won : OUTCOMES.lost
    this.id = record.id
    // Has to run before the rival's fields are read, because it writes a robot's data into the
    // record itself.
    DBMgr.formatMultiRobot(record)
    this.need('', Sprite).src = `ui/Competition#${row}`
    this.need('outcome', Sprite).src = `ui/Competition#${tag}`
    this.write('time', GameTool.timestampToFormar(this.secondsSince(record.addTime)), age)
    // The sign comes from the outcome: a varyScore of 15 reads "+15" after a win and "-15" after a
    // defeat.
    this.write('score', `${sign}${record.varyScore}`, score)
    // Negative ids are robots, whose power is in fightingValue, or 0 if that is absent; other
    // rivals have theirs in fightValue.
    this.need('fight/power', Label).text = record.rivalId < 0 ? (record.fightingValue ?? 0) : record.fightValue
    const person = { uId: record.rivalId, name: record.rivalName, pic: record.rivalPic, lv: record.rivalLv }
    showPerson(this.node, { ...person, title: record.rivalTianDaoId }, NAME, false)
  }

  private secondsSince(time: number): number {
    // The server time is in milliseconds and the record's time in seconds: 100500 ms becomes 100,
    // and a record from second 40 is 60 seconds old.
    return Math.floor(UserModel.instance.servertime / SECOND_MS) - time
  }

  private write(path: string, text: string, color: string): void {
    const label = this.need(path, Label)
    label.text = text
    label.node.color = color
  }
}
