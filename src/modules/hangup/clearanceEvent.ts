/*
 * Keeps the clearance event's node on the strip in step with the rewards claimed.
 * askClearanceEvent stores the server's answer in the shared ZandorActivityModel and then redraws
 * through the strip. The redraw reads only from the models, so it can also run without a new
 * request.
 */
import { Label, type Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { checkpointsToGo, showClearanceTip } from '#modules/activity/clearanceTip.ts'
import { ZandorActivityModel } from '#modules/activity/ZandorActivityModel.ts'
import type { HangUp } from '#src/HangUp.ts'

declare module '#types' {
  interface Events {
    /** A reward of the clearance event was claimed. */
    UPDATAZANDORACTIVITY: []
  }
  interface Messages {
    /** The clearance event's rewards that are claimed. */
    13204: { ask: object; answer: { journeyMap: ById<boolean | number> | null } }
  }
}

export function askClearanceEvent(strip: HangUp): void {
  Http.send(13204, {}, ({ journeyMap }) => {
    // A null map means that nothing is claimed yet. The answer is stored even if the strip is gone
    // by then; only the redraw needs a valid node.
    ZandorActivityModel.instance.rewaredMap = journeyMap ?? {}
    if (strip._node.valid) strip.updatabZandorActivity()
  })
}

export const on_zandorActivity_tap = (): void => UIMgr.show(UIEnums.ZANDORACTIVITY)

/**
 * With every reward claimed the node is destroyed, and later calls simply find none. While the
 * event is closed, neither the node nor the tip is touched.
 */
export function updatabZandorActivity(strip: HangUp): void {
  const event = ZandorActivityModel.instance
  const node = strip.view.find('zandorActivity')
  if (event.isAllGet()) {
    node?.destroy()
    strip.zandorActTipsShow()
  } else if (node && ActivityModel.activityIsOpen(event.activityID)) {
    showGoal(node, event)
    strip.zandorActTipsShow()
  }
}

/**
 * A reward ready to claim and a distance still to go exclude each other, so one pair of nodes
 * shows while the other hides. The name is that of the claimable reward or, failing that, of the
 * next one.
 */
function showGoal(node: Node, event: ZandorActivityModel): void {
  const claimable = event.hasCanGetReward()
  node.active = true
  for (const name of ['effect1', 'passLbl']) node.need(name).active = claimable !== undefined
  for (const name of ['effect2', 'layout']) node.need(name).active = claimable === undefined
  node.need('layout/disNumLbl', Label).text = checkpointsToGo()
  node.need('name/lab_level_name', Label).text = (claimable ?? event.getNextRewardTb())?.name ?? ''
}

export function zandorActTipsShow({ bottom, maxCheckpointIdShow }: HangUp): void {
  showClearanceTip(bottom.need('btnfight/tips'), maxCheckpointIdShow)
}
