/*
 * Leafs through the surveys that are open to the player, one at a time, and hands the chosen one
 * to the platform. The list is built once with the page, and index points into it; draw derives
 * the whole view from these two. Only turnTo moves index, and it refuses a position without a
 * survey.
 */
import { Label } from '#engine'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { GameTool } from '#utils/GameTool.ts'
import { sameId } from '#utils/num.ts'
import { WelfareActivityBase } from './WelfareActivityBase.ts'

type Questionnaire = Row<'questionnaireDB'>

const NEVER = Number.MAX_VALUE

/** Surveys that run and that the player hasn't answered. */
function openQuestionnaires(): Questionnaire[] {
  // Without activity info nothing counts as answered, so all valid surveys are listed.
  const answered = UserModel.instance.comActivityInfoMap?.surveyList ?? []
  return Object.values(DBMgr.data.questionnaireDB).filter(
    ({ activityId, questionID }) =>
      ActivityModel.activityIsValid(activityId) && !answered.some(id => sameId(id, questionID)),
  )
}

function periodOf(activity: number): string {
  const end = ActivityModel.activityEndTime(activity)
  // A missing or zero end counts as unlimited, just like NEVER; any other end is shown as a range
  // of two dates.
  if (!end || end === NEVER) return DBMgr.getLang(1465 /* 长期有效 */)
  return [ActivityModel.activityOpenTime(activity), end].map(time => DateUtil.dateFormat('Y.M.D', time)).join('-')
}

/** Surveys, which are answered in the browser. */
export class QuestionActy extends WelfareActivityBase {
  /**
   * Both activities share this page, so the tab of either is marked as current. A jump with a page
   * number narrows this to that one.
   */
  override curActivityId: number | readonly number[] = [22_001, 22_002]
  private readonly questionnaires = openQuestionnaires()
  private index = 0

  override onLoad(): void {
    this.tap('btnPrev', () => this.turnTo(this.index - 1))
    this.tap('btnNext', () => this.turnTo(this.index + 1))
    this.tap('btnWrite', this.write)
  }

  override start(): void {
    this.draw()
  }

  private turnTo(index: number): void {
    // Position -1 and the one past the end both give undefined, so index stays within the list.
    if (!this.questionnaires[index]) return
    this.index = index
    this.draw()
  }

  private draw(): void {
    const shown = this.questionnaires[this.index]
    this.need('btnPrev').active = this.index > 0
    // With three surveys the last index is 2, and 2 < 2 hides the arrow. With none, 0 < -1 is
    // false as well.
    this.need('btnNext').active = this.index < this.questionnaires.length - 1
    this.need('btnWrite').active = this.need('invitation').active = shown !== undefined
    this.need('NoDataTip').active = !shown
    this.need('imgRole1').active = shown?.id === 1
    this.need('imgRole2').active = shown?.id === 2
    this.need('timeLbl', Label).text = shown ? periodOf(shown.activityId) : ''
    const rewards = UserModel.instance.comActivityInfoMap?.surveyRewardMap ?? {}
    GameTool.updateItems(this.need('rewards'), shown && rewards[shown.activityId])
  }

  private write(): void {
    const shown = this.questionnaires[this.index]
    if (!shown) return
    const { address, activityId } = shown
    // The query is appended with its own question mark, so the address in the table must come
    // without one.
    Global.platform?.question(`${address}?aid=${activityId}&openid=${UserModel.instance.uId}`)
    // Set before hide, which may already bring up another window.
    SceneModel.isQuestionAct = true
    this.hide()
  }
}
