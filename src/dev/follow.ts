import { marks, type Node, type Point, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Layer } from '#koru/ui/window.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { middle } from './nodes.ts'

/** Windows that come by themselves, each with the nodes that take a player on; the first that shows counts. */
const STORY = ['talk/choice/choice/*', 'chouka/start/btn', 'bubble1/btn1', 'bg']
const POPUPS = [
  [UIEnums.FUNDEC, ['pulic_btn_close']],
  [UIEnums.NEWHEROTIP, ['bg']],
  [UIEnums.LVUP, ['blackBg']],
  [UIEnums.NEWRESULT, ['right/btn_1', 'right/btn_2']],
] as const

/** A suggested name may be taken, so the next one is drawn after each try. */
let triesAnotherName = false

function shownIn(window: string, paths: readonly string[]): Node | undefined {
  const root = UIMgr.allModuleInstance[window]?.node
  const nodeAt = (path: string) => (path.endsWith('/*') ? root?.find(path.slice(0, -2))?.children[0] : root?.find(path))
  return root?.opacity ? paths.map(nodeAt).find(node => node?.activeInTree) : undefined
}

/** Where a player who follows story and tutorial taps next, in world space; nothing while he has to wait, or is free. */
export function ledTo(): Point | undefined {
  const story = shownIn(UIEnums.PLOT, STORY)
  if (story) return middle(story)
  const layer = stage.find(`${Layer.MAIN}/guide`)
  if (layer?.active) {
    const target = layer.children.find(node => marks(node).res)
    return target ? middle(target) : layer.need('quan').toWorld()
  }
  const naming = shownIn(UIEnums.RENAME, [triesAnotherName ? 'rename/random' : 'rename/btn'])
  if (naming) {
    triesAnotherName = !triesAnotherName
    return middle(naming)
  }
  const popup = POPUPS.map(([window, paths]) => shownIn(window, paths)).find(Boolean)
  return popup && middle(popup)
}

export function isTutorialOver(): boolean {
  return !GuideMgr.isLeading
}
