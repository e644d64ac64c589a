/*
 * Applies server pushes to the player's data: `takeNews` looks the id up in a table built once at
 * load and runs its effect, and ids without one do nothing.
 */
import { UserModel } from '#model/UserModel.ts'
import type { NoticeChange } from '#model/user/offers.ts'
import { forgetGuild, watchMembership } from '#modules/guild/membership.ts'
import { Global } from '#src/Global.ts'
import type { Pushes, PushId } from '#types'

type Effects = { readonly [K in PushId]?: (data: Pushes[K]) => void }

const notice =
  (change: NoticeChange) =>
  ({ loopNotice }: Pushes[100005]) =>
    UserModel.instance.updateLoopNoticeMap(change, loopNotice)

/** What the server's news change in the player's data. */
const effects: Effects = {
  100002: forgetGuild,
  100003({ slefMember, lv }) {
    // Must precede the two guild writes, with the returned function called after them, so that it
    // spans the change.
    const tellChange = watchMembership()
    UserModel.instance.guildMember = slefMember
    UserModel.instance.guildLv = lv
    tellChange()
    Global.platform?.setSuperProperties()
  },
  100005: notice(1),
  100006: notice(2),
  100007: notice(3),
  100008({ pointNum, headsTitle }) {
    UserModel.instance.updateSagePoint(pointNum, pointNum <= 0)
    if (headsTitle) UserModel.instance.headTitle = headsTitle
  },
}

/**
 * `Object.entries` yields ids as strings, and a Map would not find "100005" for 100005.
 */
const byId = new Map<number, (data: never) => void>(Object.entries(effects).map(([id, run]) => [Number(id), run]))

export function takeNews(id: number, data: object): void {
  const effect = byId.get(id)
  // Nothing checks `data` here: the caller must pass the shape that belongs to `id`.
  if (effect) Reflect.apply(effect, undefined, [data])
}
