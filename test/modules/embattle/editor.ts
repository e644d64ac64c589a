/*
 * Drives the formation window for other tests: it opens the window through the game, finds nodes
 * in it by path and taps them. Each node is looked up anew at the moment of use, so the window has
 * to be open first. The team is read from the model instead, so a test can compare it with what
 * the screen shows.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { EmbattleModel } from '#modules/embattle/EmbattleModel.ts'
import type { EmbattleOptions } from '#modules/embattle/EmbattleOptions.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

export const Hero = {
  HOUYI: 1001,
  XINGTIAN: 1002,
  JINGWEI: 1003,
  KUAFU: 1004,
  CHANGE: 1005,
  ZHONGKUI: 1006,
  NVJIAO: 1007,
}
/** A new player's team, as it is stored. */
export const FIRST_TEAM = [Hero.KUAFU, Hero.JINGWEI, Hero.NVJIAO]

/** The formation editor as a player handles it. */
export const editor = {
  async open(options: EmbattleOptions): Promise<void> {
    await game.open(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', options)
    await game.pass(1)
  },
  get isOpen() {
    return UIMgr.isShow(UIEnums.NEWEMBATTLE)
  },
  get team() {
    return EmbattleModel.instance.getCurEmbattleTeam()
  },
  node: (path: string) => client.window(UIEnums.NEWEMBATTLE).need(path),
  read: (path: string) => client.read(editor.node(path)),
  tap: (path: string) => game.tap(editor.node(path)),
  card: (hero: number) => editor.node(`role_list/ScrollView/view/content/hero${hero}`),
  tapCard: (hero: number) => game.tap(editor.card(hero)),
  // The slots hang under the first child of `scene`, so the search starts there and not at the
  // window.
  slot: (number: number) => editor.node('scene').children[0]!.need(`content/left/role${number}`),
  tapSlot: (number: number) => game.tap(editor.slot(number).need('role_img')),
  fight: () => editor.tap('right/btn_battle'),
}
