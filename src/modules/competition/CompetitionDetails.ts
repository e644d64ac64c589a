/*
 * Draws a series from one of two sources: a record that comes with the opening event, or, without
 * one, the last series as SceneModel holds it. Both ways bring their data into the same shape and
 * pass it to showMatch, showOutcome, showPerson and showScore. The statistics button is active for
 * the last series alone, and hide reads that state to decide whether the card window comes next.
 * Hiding also clears multirspd, without which showLastSeries returns false.
 */
import { Label, type Node, Skeleton, Sprite } from '#engine'
import { TeamEnumMulti } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { getRobotBaseID } from '#managers/db/robots.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { FighterInfo } from '#model/scene/records.ts'
import type { TeamReport } from '#modules/Statistics/teams.ts'
import { recordedTeam } from './CompetitionInfos.ts'
import type { CompetitionRecordDetail } from './messages.ts'
import { ownPerson, rivalTeam, robotTeams, showPerson } from './rivals.ts'
import { WINS_NEEDED } from './rules.ts'
import { heroIdsOf, ownTeam, type ShownTeam, showTeam } from './teams.ts'

const { pvpMultiAtk: ATTACK } = TeamEnumMulti
const LEFT_NAME = { size: 26, color: '#ffffff', anchor: 0 }
const RIGHT_NAME = { ...LEFT_NAME, anchor: 1 }
const RISEN = '#4fe955'
const FALLEN = '#EB5D5F'

type Result = number | undefined

/** A series with its line-ups, battles and scores: the one that has just ended, or one from the records. */
export class CompetitionDetails extends UIBase {
  /**
   * Filled by showLastSeries for the statistics button; records leave it alone, since they hide
   * that button.
   */
  private reports: TeamReport[] = []

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('COMPETITIONDETAILS', record => (record ? this.showRecord(record) : this.showLastSeries()))
    this.tap('bg', this.hide)
    this.tap('btn_tj', () => UIMgr.dispatch(UIEnums.STATISTICS, 'STATISTICS', { isPVP: false, datas: this.reports }))
  }

  override hide(): void {
    // Read before super.hide(), while isShow still tells whether the window was open. A hide
    // without a shown window thus opens no cards.
    const isEnd = this.isShow && this.need('btn_tj').active
    SceneModel.multirspd = undefined
    super.hide()
    if (isEnd) UIMgr.show(UIEnums.COMPETITIONCARD)
  }

  private showLastSeries(): boolean {
    const { multirspd: end, multidatacopy: series, multiresult } = SceneModel
    if (!end || !series) return false
    const { base, data } = series
    const rivals = data.multiStartChallengeResultList.map(rivalTeam)
    this.need('btn_tj').active = true
    // One index ties everything together: the attack type, the rival's team and the result at the
    // same place belong to one match. A match without an entry in multiresult has an undefined
    // result, and its mark stays hidden.
    this.reports = ATTACK.map((type, match) => {
      const [own, rival, played] = [ownTeam(type, true), rivals[match], multiresult[match]]
      this.showMatch(match, played?.result, own, rival)
      return { counts: played?.count, win: played?.result === 1, list: fightersOf(own), list1: fightersOf(rival) }
    })
    this.showOutcome(
      end.win,
      multiresult.map(({ result }) => result),
    )
    const person = { uId: base.uId ?? 0, name: base.rivalName, pic: base.rivalPic, lv: base.rivalLv }
    showPerson(this.need('left'), ownPerson(), LEFT_NAME)
    showPerson(this.need('right'), { ...person, frame: base.rivalHeadsFrame ?? 1, title: base.tianDaoId }, RIGHT_NAME)
    // A negative number brings its own minus, so only the plus is added here: 12 gives "(+12)" and
    // -8 gives "(-8)".
    const gained = end.addScore > -1 ? `(+${end.addScore})` : `(${end.addScore})`
    showScore(this.need('left'), end.ownScore, gained, end.addScore > 0 ? RISEN : FALLEN)
    showScore(this.need('right'), end.rivalScore, `(-${end.reduceScore})`, RISEN)
    return true
  }

  private showRecord(record: CompetitionRecordDetail): void {
    const { uId, rivalId, win, palyerScoreMap: scores, varyScoreMap: changes } = record
    const teams = record.challengeMeMultiRecordList.map(recordedTeam)
    // Robots take their teams from robotTeams. For other rivals the record holds both sides in one
    // list, the left side first: with three attack types, entries 0 to 2 are the left side's and 3
    // to 5 the rival's.
    const rivals = robotTeams(rivalId)?.map(rivalTeam) ?? teams.slice(ATTACK.length)
    // scoreMap is keyed by team type, not by match; a type without an entry gives undefined, which
    // counts as neither a win nor a loss.
    const results = ATTACK.map((type): Result => record.scoreMap[type])
    this.need('btn_tj').active = false
    for (const match of ATTACK.keys()) this.showMatch(match, results[match], teams[match], rivals[match])
    this.showOutcome(results.filter(result => result === 1).length >= WINS_NEEDED, results)
    this.showPeople(record)
    // The changes are kept per user id and get their sign here, plus for the winner and minus for
    // the loser. With 12 for uId and 9 for rivalId, a win shows "(+12)" on the left and "(-9)" on
    // the right; a defeat shows "(-12)" and "(+9)".
    const [up, down] = [`(+${changes[win ? uId : rivalId]})`, `(-${changes[win ? rivalId : uId]})`]
    showScore(this.need('left'), scores[uId], win ? up : down, win ? RISEN : FALLEN)
    showScore(this.need('right'), scores[rivalId], win ? down : up, win ? FALLEN : RISEN)
  }

  private showPeople(record: CompetitionRecordDetail): void {
    const { uId, userName: name, userPic: pic, userLv: lv, userHeadsFrame: frame, maxTianDaoId: title } = record
    const { rivalId, rivalName, rivalPic, rivalLv, rivalNameHeadsFrame } = record
    // A negative rivalId marks a robot, whose name, picture and level come from its table row. If
    // there is no such row, the fields of the record are used.
    const robot = rivalId < 0 ? DBMgr.row('ArenaMultiRobotDB', getRobotBaseID(rivalId)) : undefined
    const rival = robot
      ? { name: robot.name, pic: robot.image, lv: robot.leaderGrade, frame: robot.headsFrame }
      : { name: rivalName, pic: rivalPic, lv: rivalLv, frame: rivalNameHeadsFrame }
    showPerson(this.need('left'), { uId, name, pic, lv, frame, title }, LEFT_NAME)
    showPerson(this.need('right'), { uId: rivalId, ...rival }, RIGHT_NAME)
  }

  private showMatch(match: number, result: Result, own: ShownTeam | undefined, rival: ShownTeam | undefined): void {
    // The marks are numbered from 1, so match 0 is drawn on "result1".
    const mark = this.need(`result${match + 1}`, Sprite)
    mark.node.active = result !== undefined
    mark.src = `ui/Competition#${result === 1 ? 'bq_sjdj_shenli' : 'bq_sjdj_shibai'}`
    for (const [side, team] of [
      ['teams1', own],
      ['teams2', rival],
    ] as const) {
      const panel = this.need(side).children[match]
      if (panel) showTeam(panel, team)
    }
  }

  private showOutcome(won: boolean, results: readonly Result[]): void {
    // The counts become part of the picture names: results of 1, 0 and 1 choose the pictures
    // ending in wfbf_2 and dfbf_1. An undefined result is in neither count.
    const wins = results.filter(result => result === 1).length
    const losses = results.filter(result => result === 0).length
    this.need('wins', Sprite).src = `ui/Competition#dk_sjdj_wfbf_${wins}`
    this.need('losses', Sprite).src = `ui/Competition#dk_sjdj_dfbf_${losses}`
    this.need('outcome', Skeleton).setAnimation(0, won ? 'sl' : 'sb')
  }
}

/**
 * Turns a team into the fighter list of the statistics, in the order of heroIdsOf; an id that
 * heroMap doesn't know is dropped.
 */
function fightersOf(team: ShownTeam | undefined): FighterInfo[] {
  return heroIdsOf(team?.team).flatMap(id => {
    const hero = team?.heroMap[id]
    return hero ? { roleId: hero.roleId, lv: hero.lv, star: hero.starLv } : []
  })
}

/**
 * Expects the change with its sign and brackets already in place; a missing score is written as 0.
 */
function showScore(side: Node, score: number | undefined, change: string, color: string): void {
  side.need('score/lb', Label).text = score ?? 0
  const label = side.need('score/change', Label)
  label.text = change
  label.node.color = color
}
