import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { FightGuideMgr } from '#managers/FightGuideMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { LessonFight } from '#model/scene/modes.ts'

/** Arms a lesson and opens the formation editor for it. `started` is called when its fight begins. */
export function startLesson(lesson: LessonFight, review: boolean, started?: () => void): void {
  // The lesson's cards would be dealt in the duel that runs unattended.
  if (SceneModel.istrusteeship(true)) return
  if (!lesson.heroMap && lesson.robotHeroid?.length) lendHeroes(lesson, lesson.robotHeroid)
  FightGuideMgr.init()
  FightGuideMgr.start(lesson.id)
  lesson.review = review
  SceneModel.guide = lesson
  MsgMgr.on('HIDE', disarmOnBackingOut)
  UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
    guide: lesson,
    cb() {
      MsgMgr.off('HIDE', disarmOnBackingOut)
      SceneModel.checkpoint = 0
      MsgMgr.emit('STARTGAME')
      started?.()
    },
  })
}

/** Otherwise the next ordinary fight would run as the lesson. */
function disarmOnBackingOut(window: string): void {
  if (window !== UIEnums.NEWEMBATTLE) return
  MsgMgr.off('HIDE', disarmOnBackingOut)
  SceneModel.guide = undefined
  FightGuideMgr.endGame()
}

function lendHeroes(lesson: LessonFight, robots: readonly number[]): void {
  lesson.heroMap = {}
  lesson.weaponMap = {}
  for (const robot of robots) {
    const hero = SceneModel.robotHeroData(robot)
    const weapon = SceneModel.robotWeaponData(robot)
    if (!hero || !weapon) continue
    lesson.heroMap[hero.roleId] = { ...hero, uId: 0 }
    lesson.weaponMap[hero.roleId] = weapon
  }
}
