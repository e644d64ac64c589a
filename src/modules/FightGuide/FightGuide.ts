/*
 * Shows the courses with their progress and rewards, and a panel with the lessons of a chosen
 * course. flushData asks the server for the progress, and the boxes and the panel are drawn from
 * that answer; until it arrives, claiming and opening a course do nothing. The chosen course is
 * remembered apart from the panel, so fresh data or the return from a lesson can open it again.
 * Starting a lesson is handed to startLesson, and its end comes back as an event.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, Sprite } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { PlotTrigger } from '#managers/plot/kinds.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Events } from '#types'
import { fillRows } from '#utils/fillRows.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import { countCleared, type HallProgress, isClaimable, isFinished, isOpen, lessonsOf, type Pupil } from './rules.ts'
import { startLesson } from './startLesson.ts'

type Course = Row<'TeachEntranceDB'>

/** The names of the courses' pictures, by slot. */
export const COURSE_PICTURES = ['chuji', 'zhongji', 'gaoji'] as const
const COURSE_REWARD = { scale: 0.7, y: 52 }
const LESSON_REWARD_Y = -140
/**
 * A description of 20 letters is split into 13 and 7.
 */
const LETTERS_PER_LINE = 13

/** The hall of teaching fights: three courses, and the lessons of the one that is open. */
export class FightGuide extends UIBase {
  private readonly panel = this.need('course')
  /**
   * A course without a row in the table is left out instead of leaving a gap in the list.
   */
  private readonly courses = COURSE_PICTURES.flatMap((_, index) => DBMgr.row('TeachEntranceDB', index + 1) ?? [])
  /**
   * Cells are kept by holder, so a redraw updates the cell that is there instead of adding
   * another.
   */
  private readonly rewardCells = new Map<Node, ItemView>()
  private progress: HallProgress | undefined
  /** The course whose lessons are shown; the player also comes back to them from a lesson. */
  private courseId: number | undefined

  override init(): void {
    this.fullScreen = true
    this.hear('FIGHTGUIDEEND', this.onLessonEnded)
    this.tap('biaoti/btn_common_back', this.hide)
    this.tap('course/close', () => {
      this.panel.active = false
      // Forgotten on closing, or the next flushData would open the panel again.
      this.courseId = undefined
    })
    this.need('biaoti').x -= edgeShift()
    for (const course of this.courses) {
      const box = this.need(`pro${course.id}`)
      Object.assign(this.showReward(box, course.firstreward), COURSE_REWARD, { showtip: false })
      this.tapRequest(box, () => this.claim(course))
      this.tap(`book${course.id}`, () => this.showCourse(course))
    }
  }

  override start(): void {
    this.flushData()
  }

  override flushData(): void {
    this.request(13301, {}, ({ teIdList, ttIdList }) => {
      // The lists may be missing in the answer. The claimed courses are copied because claim adds
      // to that list.
      this.progress = { teIdList: [...(teIdList ?? [])], ttIdList: ttIdList ?? [] }
      this.refresh(this.progress)
      const course = this.courses.find(({ id }) => id === this.courseId)
      if (course) this.showCourse(course)
    })
  }

  /**
   * Built anew at each reading, so it follows the current level and checkpoint.
   */
  private get pupil(): Pupil {
    const { maxCheckpointId, userLv } = UserModel.instance
    return { cleared: this.progress?.ttIdList ?? [], maxCheckpointId, level: userLv }
  }

  private onLessonEnded({ win, guide }: Events['FIGHTGUIDEEND'][0]): void {
    // Set before the window is shown, so that the lesson's course is the one reopened when the
    // data comes in.
    this.courseId = guide.group
    if (win) PlotMgr.check(PlotTrigger.LESSON_WON, guide.id)
    this.show()
  }

  private refresh(progress: HallProgress): void {
    for (const course of this.courses) {
      const { id } = course
      const open = isOpen(course, this.pupil)
      const box = this.need(`pro${id}`)
      box.active = open
      // Counts won lessons against all lessons of the course, such as 2/5.
      box.need('lb_1', Label).text = `${countCleared(id, progress)}/${lessonsOf(id).length}`
      box.need('red').active = isClaimable(id, progress)
      this.showReward(box, course.firstreward).rewarded = progress.teIdList.includes(id)
      this.need(`cmp${id}`).active = open && isFinished(id, progress)
      this.need(`lock${id}`).active = !open
      this.need(`lock${id}/lb`, Label).text = lessonsOf(id)[0]?.pointlockdesc ?? ''
    }
  }

  /** The holder's one cell shows the first of the rewards. */
  private showReward(holder: Node, rewards: readonly Pair[]): ItemView {
    // An empty list of rewards gives a cell with id 0 and number 0.
    const [id = 0, num = 0] = rewards[0] ?? []
    const cell = this.rewardCells.get(holder) ?? holder.add(ItemView.create())
    this.rewardCells.set(holder, cell)
    return Object.assign(cell, { id, num })
  }

  private claim({ id, firstreward }: Course): void {
    if (!this.progress || !isClaimable(id, this.progress)) return
    Http.send(13303, { id }, () => {
      // it may have been read anew meanwhile
      const { progress } = this
      // The course is added locally, so the red dot goes out without another request. If the
      // window is no longer valid, the drawing is skipped but the reward is still announced.
      progress?.teIdList.push(id)
      if (progress && this.valid) this.refresh(progress)
      TipMgr.showItems(firstreward)
    })
  }

  private showCourse(course: Course): void {
    // Tapping a locked course ends here, as does a course reopened by flushData if it is locked.
    if (!this.progress || !isOpen(course, this.pupil)) return
    this.courseId = course.id
    this.panel.active = true
    this.panel.need('lb_3', Label).text = course.groupname
    for (const part of [1, 2]) {
      // Course ids start at 1 and the pictures at 0.
      this.panel.need(`img${part}`, Sprite).src = `ui/FightGuide1#dk_yanshige_${COURSE_PICTURES[course.id - 1]}${part}`
    }
    // Courses of 5, 8 and 6 lessons make the first pass ask for 8 rows. A row copied together with
    // its cell would be unknown to rewardCells and would get a second cell on top.
    const content = this.panel.need('scrollview/view/content')
    // all rows are copied before any of them holds a reward
    fillRows(content, Array(Math.max(...this.courses.map(({ id }) => lessonsOf(id).length))), () => {})
    fillRows(content, lessonsOf(course.id), (row, lesson, index) => this.showLesson(row, lesson, index))
  }

  private showLesson(row: Node, lesson: Row<'TeachTollgateDB'>, index: number): void {
    const { pupil } = this
    const [open, cleared] = [isOpen(lesson, pupil), pupil.cleared.includes(lesson.id)]
    const texts = {
      lb_1: lesson.pointname,
      lb_2: DBMgr.getLang(1518 /* 壹贰叁肆伍陆柒捌玖拾 */)[index] ?? '',
      info1: lesson.pointdesc.slice(0, LETTERS_PER_LINE),
      info2: lesson.pointdesc.slice(LETTERS_PER_LINE),
      lb_5: open ? '' : lesson.pointlockdesc,
      'btn/lb': cleared ? DBMgr.getLang(1523 /* 温习 */) : DBMgr.getLang(1522 /* 挑战 */),
    }
    // An empty text also hides its node, so an open lesson shows no lock notice and a short
    // description no second line.
    for (const [path, text] of Object.entries(texts)) {
      row.need(path, Label).text = text
      row.need(path).active = text !== ''
    }
    Object.assign(this.showReward(row, lesson.firstreward), { y: LESSON_REWARD_Y, rewarded: cleared })
    const button = row.need('btn')
    button.active = open
    // Rows are reused between courses. Without this, a tap would also start the lessons that the
    // row showed before.
    button.off('click')
    button.on('click', () => startLesson(lesson, cleared, this.whileOpen(this.hide)))
  }
}
