/*
 * Shows the server list on each of its three tabs, fed by a made-up platform instead of a real
 * gateway. Each sample installs the platform, picks the tab and then starts the screen.
 */
import { ServerModel } from '#modules/servers/ServerModel.ts'
import { Servers } from '#modules/servers/Servers.ts'
import type { ServerRecord } from '#platform/gateway.ts'
import { PlatformBase } from '#platform/PlatformBase.ts'
import type { Sample } from '#src/dev/sample.ts'
import { Global } from '#src/Global.ts'

/**
 * The sixth name is long on purpose of the layout: it has to shrink to fit its row.
 */
const names = ['蓬莱', '昆仑', '方丈', '瀛洲', '归墟', '不周山下的很长的名字', '青丘', '涂山', '大荒', '汤谷', '若木']

/** A channel with servers in every state. */
class Channel extends PlatformBase {
  override getServers(done?: () => void): void {
    // Ids count from 1 while i counts from 0. The status runs from 1 to 6 and starts over, so the
    // seventh server has 1 again, and the last three servers fall into the second group.
    const serverMap = names.map((name, i): ServerRecord => {
      const groupId = i + 1
      const subType = i < 8 ? '沧海一区' : '沧海二区'
      const opens = Date.now() + 86_400_000
      const busy = { status: (i % 6) + 1, roleNum: i * 300, recommend: '', openTime: opens }
      return { id: groupId, name, url: '', groupId, subType, subTypeSort: i < 8 ? 1 : 2, orderIndex: i, ...busy }
    })
    this.servers = { serverMap }
    // The ids must be among those above. The levels come out as 37, 74 and 148.
    const roles = [1, 2, 4].map(sId => ({ sId, rName: `道友${sId}`, rLv: sId * 37 }))
    this.gatewaydata = {
      gameSessionKey: '',
      systemTime: 0,
      openId: '',
      uId: 1,
      loginAdditionInfo: {
        baseInfo: { realAuth: 1, age: 30 },
        userServerMap: roles,
        lastServerId: 2,
        roleNum: 3,
        serverOpenPlanTime: 0,
      },
    }
    // Called last and at once, so a caller finds both the servers and the roles in place.
    done?.()
  }
}

const tabs: Record<string, number> = { recommended: 0, mine: 1, group: 2 }

export default Object.entries(tabs).map(
  ([name, tab]): Sample => ({
    name,
    after(root) {
      // Platform and tab are set before start() is called, so that it runs with both.
      Global.platform = new Channel()
      ServerModel.tab = tab
      root.need('', Servers).start()
    },
  }),
)
