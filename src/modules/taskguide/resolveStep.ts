/*
 * Turns one guide step into a node. The step's kind decides whether its path is used as it stands,
 * filled with a number first, or left to a listener that receives the finger and answers itself. A
 * kind tied to a window does nothing when the step names another.
 */
import type { Node } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { findInLayers } from '#managers/guide/getNode.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { StepKind, type TaskGuideStep } from './StepKind.ts'

interface Pointer {
  /**
   * No node, or an inactive one, ends the guidance in `TaskGuide`.
   */
  getTargetHandler(node: Node | undefined): void
}

/** Finds the step's control, or asks who knows it, and hands it to the finger. */
export function resolveStep([window, kindText, pathText = '']: TaskGuideStep, finger: Pointer): void {
  const user = UserModel.instance
  const kind = int(kindText)
  const path = String(pathText)
  const filled = (value: Num) => findInLayers(DBMgr.formatContent(path, [value]))
  // In the order of `mainHeroList`, so an index here is a hero's slot. Of equals, the lowest takes
  // the first and the highest the last: 30, 20, 20 gives index 1 for the lowest, and the path gets
  // 2.
  const levels = user.mainHeroList.map(id => user.info.heroMap[id]?.lv ?? 0)
  // The paths count heroes from 1. A slot of -1, as from an empty list, yields no node.
  const mainHero = (slot: number) => (slot < 0 ? undefined : filled(slot + 1))

  if (kind === StepKind.PATH) {
    const node = findInLayers(path)
    if (node && window === 'bg') MsgMgr.emit('MAINBGMOVETARGET', node)
    finger.getTargetHandler(node)
  } else if (kind === StepKind.STRIP_BOX && window === 'HangUp') MsgMgr.emit('TASKGUIDEHANGUPBOX', finger)
  else if (kind === StepKind.PATH_WITH_CHILDREN) finger.getTargetHandler(walk(path))
  else if (kind === StepKind.NEXT_STRONGHOLD) finger.getTargetHandler(filled(user.maxShId))
  else if (kind === StepKind.LOWEST_MAIN_HERO && window === 'HeroList')
    finger.getTargetHandler(mainHero(levels.indexOf(Math.min(...levels))))
  else if (kind === StepKind.HIGHEST_MAIN_HERO && window === 'HeroList')
    finger.getTargetHandler(mainHero(levels.lastIndexOf(Math.max(...levels))))
  else if (kind === StepKind.HERO_TO_STAR_UP && levels.length) {
    const node = mainHero(user.mainHeroList.findIndex(id => RedMgr.heroStarUp(RedMgr.HERO, id)))
    // The finger is told only of a found node, since an undefined one would end the guidance
    // before a listener could answer.
    if (node) finger.getTargetHandler(node)
    MsgMgr.emit('TASKGUIDEHEROLSIT', kind, finger)
  }
}

/** "list/content{2}/btn": paths and child numbers in turn. */
function walk(path: string): Node | undefined {
  // The captured numbers stay in the result: the example gives "list/content", then "2" and "btn".
  // Hence even indexes of `parts` are children, counted from 0, and odd ones are paths.
  const [first = '', ...parts] = path.split(/\/?\{(\d+)\}\/?/)
  // A path that ends in a brace leaves an empty last part, which is cut off here.
  const end = parts.indexOf('')
  return parts
    .slice(0, end < 0 ? undefined : end)
    .reduce((node, part, index) => (index % 2 ? node?.find(part) : node?.children[int(part)]), findInLayers(first))
}
