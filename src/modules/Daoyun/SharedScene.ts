/*
 * Asks for a copy's ranking and fills nine fixed places around the beast from it. Each place gets
 * a ranked player, the player himself or a nameless figure with a random model. The figures are
 * set up in calls scheduled on the owner, and each one's spine is loaded separately.
 */
import { type Component, Label, type Node, Skeleton } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { sameId } from '#utils/num.ts'
import { DaoyunModel } from './DaoyunModel.ts'

/**
 * Pairs of x and y, in the order of rank. The sign of x also decides which way a figure faces:
 * those right of the centre are mirrored.
 */
const PLACES = [
  [-182, -42],
  [188, -33],
  [-267, -66],
  [279, -69],
  [-328, -110],
  [327, -20],
  [-384, -46],
  [409, -52],
  [-455, -113],
] as const
const LAST_MODEL = 55
const COLORS = { own: '#6BE11D', other: '#ffffff' }

interface Bystander {
  name: string
  model: Num
  isOwn?: boolean
}

/** Puts the best players around the beast, the player himself always among them. */
export function fillSharedScene(owner: Component, copyId: number): void {
  const user = UserModel.instance
  DaoyunModel.sendDaoyunRank(copyId).then(({ rankList }) => {
    // The answer can arrive after the owner is gone, and its nodes could no longer be looked up
    // then.
    if (!owner.valid) return
    const best = (rankList ?? []).slice(0, PLACES.length)
    const own: Bystander = { name: user.name, model: user.headModel, isOwn: true }
    const isListed = best.slice(0, -1).some(({ uId, id }) => sameId(uId ?? id, user.uId))
    for (const [index, place] of PLACES.entries()) {
      const entry = best[index]
      const isOwn = entry ? sameId(entry.uId ?? entry.id, user.uId) : false
      const isLast = index === PLACES.length - 1
      // A ranked player without a model gets a random one but keeps his name.
      const other = entry ? { name: entry.name, model: entry.userModel ?? randomModel() } : nobody()
      const shown = isOwn || (isLast && !isListed) ? own : other
      // The start is staggered by a thousandth of a second for each place, so the ninth waits
      // 0.008 seconds.
      owner.scheduleOnce(() => showBystander(owner.need(`players/player${index}`), shown, place), index / 1000)
    }
  })
}

const nobody = (): Bystander => ({ name: '', model: randomModel() })

function randomModel(): number {
  const models = Object.values(DBMgr.data.HeadsModelDB).filter(({ id }) => id <= LAST_MODEL)
  // The product stays below `length`, so the index is valid for a filled list; an empty one falls
  // back to model 1.
  return models[Math.floor(Math.random() * models.length)]?.id ?? 1
}

function showBystander(node: Node, { name, model, isOwn }: Bystander, [x, y]: readonly [number, number]): void {
  const label = node.need('nameLbl', Label)
  const figure = node.need('role', Skeleton)
  node.place(x, y)
  node.active = true
  label.text = name
  label.node.color = isOwn ? COLORS.own : COLORS.other
  // they all look at the beast
  figure.node.scaleX = Math.abs(figure.node.scaleX) * (x > 0 ? -1 : 1)
  ResMgr.loadSpine(UserModel.instance.heroSetQForm(model), figure, () => figure.setAnimation(0, 'wait', true))
}
