/*
 * Runs each hero action once without trouble and then again with a late reply, a refusal, a lost
 * reply and a window closed too early, and demands the same outcome. An action is a list of node
 * paths whose last tap sends the message, so one test body serves them all. Every run starts from
 * a new login of the same player, and its result is a snapshot of the player's holdings, mostly
 * with the texts of the window.
 */
import { expect, test, vi } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { storeVessel } from '#modules/minghun/vesselRules.ts'
import type { Player } from '#server/Player.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import type { MessageId } from '#types'

const { HEROEQUIP, HEROEQUIPLIST, HEROORNAMENTS, HEROPILL, HEROPILLRESETTIP, HEROATLAS, HEROATLASUPGRADE } = UIEnums
const { HEROATLASATTCHANGE, MINGHUN } = UIEnums
const [HOUYI, KUAFU, JINGWEI] = [1001, 1004, 1003]
const [SWORD, RING, RECAST_ITEM, PILL, CRYSTAL, VESSEL_PIECE] = [11103, 12501, 79, 27011, 163, 28010]
/** The client repeats a lost request after three seconds, and a pill button rests as long after a refusal. */
const RETRY_SECONDS = 3

/** He can afford everything twice, so that a second request would be paid too. */
const player: PlayerSetup = {
  team: [HOUYI, KUAFU, JINGWEI],
  heroes: [1002, 1005, 1006, 1007, 1008, 1009, 1010],
  heroLevel: 20,
  stars: { [HOUYI]: 6 },
  checkpoint: 110,
  items: {
    [SWORD]: 2,
    [RING]: 1,
    [RECAST_ITEM]: 999,
    [PILL]: 9,
    [CRYSTAL]: 999,
    [VESSEL_PIECE]: 1,
    [ItemEnums.GOLD]: 999,
    [ItemEnums.COIN]: 1e6,
  },
}

/**
 * Gives HOUYI a vessel of level 10 and each hero the player has a page of level 1, so that there
 * is something to raise, fill or empty.
 */
function fillVesselAndAtlas({ info, notes }: Player): void {
  storeVessel(info, { heroId: HOUYI, type: 1, lv: 10, equipId: 0 })
  notes.atlasMap = Object.fromEntries(
    Object.values(info.heroMap).map(({ roleId }) => [roleId, { aHeroId: roleId, aLv: 1 }]),
  )
}

/** In the path of a list, "#" stands for the first row that shows the node. */
function nodeAt(path: string) {
  // For "list/#/btn" this looks for "btn" in the rows of "list" and takes the first that is active
  // in the tree. The search happens at the time of the tap, because earlier taps can change the
  // rows.
  const [list = '', inRow] = path.split('/#/')
  if (!inRow) return client.node(path)
  const { children } = client.node(list)
  return children.map(row => row.need(inRow)).find(node => node.activeInTree)!
}

const equipSheet = `${HEROEQUIP}:rightpanel/infos`
const pillSheet = `${HEROPILL}:rightpanel/infos`
const ornamentRow = `${HEROORNAMENTS}:list/scrollview/view/content/#`
const recast = `${HEROORNAMENTS}:recast`
const wear = [`${equipSheet}/pulic_btn_yellow`]
/**
 * These lists build on one another: whoever needs a recast has to put an ornament on first, so a
 * change to putOn reaches roll and rollFive too.
 */
const putOn = [`${HEROORNAMENTS}:slot5/empty`, `${ornamentRow}/btn1`]
const roll = [...putOn, `${HEROORNAMENTS}:slot5/worn/btnRecast`, `${recast}/btn_xilian`]
/**
 * One recast from roll and four repeats make five.
 */
const rollFive = [...roll, ...Array<string>(4).fill(`${recast}/btn_zaicixilian`)]
const chooseSkill = ['btn2', 'replace/skill1/pulic_btn_yellow', 'RelaceTip/pulic_btn_yellow']
const eatAll = [`${pillSheet}/pulic_btn_yellow`]
const embed = ['anniu/btn3', 'hunyan/empty/btn_mh_ronghe', 'hunyan/left/scrollView/view/content/#/btn']
const within = (root: string, paths: string[]) => paths.map(path => root + path)

/** The last tap sends the message. */
// biome-ignore format: one action to a line
const actions: [name: string, id: MessageId, window: WindowId, taps: string[]][] = [
  ['wearing by one key', 10505, HEROEQUIP, wear],
  ['wearing a chosen piece', 10505, HEROEQUIP, [`${equipSheet}/pos1`, `${HEROEQUIPLIST}:scrollView/view/content/#/pulic_btn_yellow`]],
  ['taking equipment off', 10504, HEROEQUIP, [...wear, `${equipSheet}/pulic_btn_green`]],
  ['putting an ornament on', 11807, HEROORNAMENTS, putOn],
  ['taking it off', 11808, HEROORNAMENTS, [...putOn, `${HEROORNAMENTS}:slot5/worn/btnChange`, `${ornamentRow}/btn3`]],
  ['a recast', 11803, HEROORNAMENTS, roll],
  ['taking its result', 11804, HEROORNAMENTS, [...roll, `${recast}/btn_tihuan`]],
  ['taking one skill of it', 11805, HEROORNAMENTS, [...rollFive, ...within(`${recast}/`, chooseSkill)]],
  ['eating a pill', 13921, HEROPILL, [`${pillSheet}/scrollView/view/content/#/content_pill/pill/pulic_btn_yellow`]],
  ['eating all pills', 13922, HEROPILL, eatAll],
  ['resetting pills', 13923, HEROPILL, [...eatAll, `${HEROPILL}:FuncBtns/btnReset`, `${HEROPILLRESETTIP}:pulic_btn_yellow`]],
  ['raising a page of the atlas', 13102, HEROATLAS, [`${HEROATLAS}:scrollview/view/content/#/btn_tujian_shengji`, `${HEROATLASUPGRADE}:btn`]],
  ['raising all pages', 13103, HEROATLAS, [`${HEROATLAS}:btnOneKey`]],
  ['raising a vessel', 10501, MINGHUN, within(`${MINGHUN}:`, ['anniu/btn2', 'beijing/mg3/bg', 'yanglian/btn_mh_yanglian'])],
  ['embedding a piece', 10502, MINGHUN, within(`${MINGHUN}:`, embed)],
  ['taking it out', 10503, MINGHUN, within(`${MINGHUN}:`, [...embed, 'hunyan/jiacheng/btn_mh_xiexia'])],
]

/** What the player has, by the server's records and by the client's own sums. */
function holdings() {
  const { itemNumMap, heroEquipMap, ornamentsMap, pelletInfoMap, heroVesselMap, itemEquipMap } = game.player.info
  const records = { itemNumMap, heroEquipMap, ornamentsMap, pelletInfoMap, heroVesselMap, itemEquipMap }
  // The records belong to the live player. Without the copy a snapshot taken before an action
  // would change along with it, and the comparison of before and after would prove nothing.
  return structuredClone({ ...records, atlas: SceneModel.atlas, power: AttMgr.totalFight })
}

test.each(actions)('%s has the same outcome whatever goes wrong', async (_name, id, window, taps) => {
  const last = taps.at(-1)!
  const isStillThere = () => UIMgr.isShow(last.split(':')[0]!)
  const tapLast = () => game.tap(nodeAt(last))
  const shown = () => client.texts(client.window(window))

  // Takes all the steps up to the last tap, lets act do that one in its own way and waits for
  // things to settle. Only the plain run goes through the main screen; the others do its start-up
  // work by hand.
  async function play(act: () => Promise<void>, main = false) {
    await game.login(player, { main, edit: fillVesselAndAtlas })
    if (!main) {
      // what the main screen would do at its start
      Http.requestNum = 1
      SceneModel.atlas = (await game.ask(13101)).atlasMap ?? {}
      AttMgr.updateFight(false)
    }
    SceneModel.panelheroid = HOUYI
    await game.open(window)
    for (const path of taps.slice(0, -1)) await game.tap(nodeAt(path))
    const before = holdings()
    await act()
    await game.pass(1)
    // the power follows the atlas when its totals close
    UIMgr.hide(HEROATLASATTCHANGE)
    game.expectInSync()
    // An action that did nothing would pass all the comparisons below, so each run has to change
    // something.
    expect(holdings()).not.toEqual(before)
  }

  // every recast rolls the same
  vi.spyOn(Math, 'random').mockReturnValue(0.5)
  await play(tapLast, true)
  const plain = { holdings: holdings(), shown: shown() }
  await game.reload()
  expect(holdings(), 'a reload').toEqual(plain.holdings)

  const mishaps: Record<string, () => Promise<void>> = {
    async 'a second tap while the reply is late'() {
      const release = game.server.hold(id)
      await tapLast()
      // within a second the transport would drop the repeat
      await game.pass(1)
      // Some actions close their window with the tap, and then there is nothing left to tap twice.
      if (isStillThere()) await tapLast()
      release()
    },
    async 'a refusal, and another try'() {
      game.server.refuse(id)
      await tapLast()
      await game.pass(RETRY_SECONDS)
      // If the window closed in spite of the refusal, the tap before the last opens it again.
      if (!isStillThere()) await game.tap(nodeAt(taps.at(-2)!))
      await tapLast()
    },
    async 'a lost reply'() {
      game.server.lose(id)
      // There is no second tap here: the client has to repeat the request by itself, and the
      // server must not charge for it again.
      await tapLast()
      await game.pass(RETRY_SECONDS)
    },
  }
  for (const [mishap, act] of Object.entries(mishaps)) {
    await play(act)
    expect({ holdings: holdings(), shown: shown() }, mishap).toEqual(plain)
  }

  await play(async () => {
    const release = game.server.hold(id)
    await tapLast()
    // The popup goes first and then the window it may have come from. With the window gone there
    // are no texts to compare, so only the holdings are checked.
    for (const open of [HEROATLASUPGRADE, window]) UIMgr.hide(open)
    release()
  })
  expect(holdings(), 'closing before the reply').toEqual(plain.holdings)
})
