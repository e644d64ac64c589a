import type { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { GuildRecord } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'
import { keepGuild } from '#modules/guild/membership.ts'
import type { Wait } from './sample.ts'

/** Made-up guilds of a new server: the first takes everybody at once. */
export const OPEN_GUILD = 1

export const GUILD_PLAYER = { level: 30, checkpoint: 601, items: { 3: 100_000, 4: 5000, 31: 800, 39: 600 } }

/** A member of a made-up guild, or the founder of his own. */
export async function joinGuild(wait: Wait, founds = false): Promise<void> {
  if (founds) Http.send(12504, { name: `盟${UserModel.instance.uId}`, flag: 3, notice: '' }, keepGuild)
  else Http.send(12510, { gId: OPEN_GUILD }, () => Http.send(12501, {}, keepGuild))
  await wait()
  Http.send(12541, {}, ({ guildSkillMap }) => Object.assign(UserModel.instance, { guildSkillMap }))
  await wait()
}

/** As long as a name may be, and no markup. */
export const AWKWARD_GUILD = '<b>盟$&'

export const aGuild = (id: number, name: string, more?: Partial<GuildRecord>): GuildRecord => ({
  ...{ id, name, flag: 1 + (id % 12), lv: 3, exp: 200, contribute: 900, cdrName: '云中君', memberNum: 12 },
  ...{ joinLowestLv: 0, joinCheck: true, notice: '欢迎加入仙盟，一起游戏', expandLimit: 0 },
  ...more,
})

/** Shows a window once the player is in a guild. */
export const inGuild =
  (show: () => void, founds = false) =>
  async (wait: Wait) => {
    await joinGuild(wait, founds)
    show()
  }
export const showWindow = (id: (typeof UIEnums)[keyof typeof UIEnums]) => () => UIMgr.show(id)
