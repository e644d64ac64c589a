import { platform } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { finishedGuidesKey } from '#managers/GuideMgr.ts'
import { activityKey } from '#managers/PlotMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { applyGameSettings } from '#modules/mainui/settings.ts'

/** Puts story, tutorial and side guides behind a player who has just logged in, but for what is to be `ahead` of him. */
export async function passGuides(ahead: PlayerSetup['guides'], quiet: () => Promise<void>): Promise<void> {
  if (ahead === 'all') return
  // the requests below are encrypted
  applyGameSettings()
  const { GuideDB, DramaplotDB, DramaplotHDDB } = DBMgr.data
  const guides = Object.values(GuideDB)
  const lastGroup = (line: typeof DramaplotDB) => Math.max(0, ...Object.values(line).map(({ Plot }) => Plot))
  if (ahead !== 'side') {
    platform.storage.set(finishedGuidesKey(), [...new Set(guides.map(({ type }) => type))].join('-'))
    platform.storage.set(activityKey(), `${lastGroup(DramaplotHDDB)}`)
  }
  Http.send(10401, { num: Math.max(0, ...guides.map(({ group }) => group)) })
  Http.send(10402, { num: lastGroup(DramaplotDB) })
  await quiet()
}
