/*
 * Checks that changes in the settings window reach the device's storage. Writing is delayed so
 * that quick changes end in one write, which means that a reload, a log-out or a change of server
 * must not lose what is still waiting. The switches live on Global and outlast a test, so they are
 * reset after each one.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { platform, Slider, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { Global } from '#src/Global.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { changeServer } from '#utils/changeServer.ts'

const { SETTING } = UIEnums

afterEach(() => void Object.assign(Global, { bgm: true, sound: true }))

test('quick changes are stored once, and outlive a reload, a volume of 0 too', async () => {
  await game.login({}, { main: true })
  await game.open(SETTING)
  const store = vi.spyOn(platform.storage, 'set')
  const volumes = () => store.mock.calls.filter(([key]) => key === 'VY_bgmvolume')
  client.drag(`${SETTING}:youxiyinyue/Slider/handle`, -500, 0)
  client.tap(`${SETTING}:gaozhenlv/bg`)
  client.tap(`${SETTING}:youxiyinxiao/set`)
  // Nothing is written at the moment of the drag; the single write of '0' comes during the wait.
  expect(volumes()).toEqual([])
  await game.pass(2)
  expect(volumes()).toEqual([['VY_bgmvolume', '0']])
  expect(client.get(`${SETTING}:youxiyinxiao/Slider`, Slider).progress, 'while sounds are off').toBe(0)
  expect(platform.storage.get('VY_sound')).toBe('0')

  // Other values are put in memory first, so that the expected ones can only come from storage.
  Object.assign(Global, { bgmVolume: 60, heightFrame: true })
  await game.reload()
  // The sound volume is still 70: switching sounds off moved the slider to 0 without overwriting
  // the volume.
  expect([Global.bgmVolume, Global.soundVolume, Global.heightFrame, stage.rate]).toEqual([0, 70, false, 30])
})

test.each([
  ['log-out', () => client.tap(`${SETTING}:btns/btn_wanjiaxinxi_tuichudenglu`)],
  ['change of server', () => changeServer()],
])('a change just before a %s is not lost', async (_, leave) => {
  await game.login()
  await game.open(SETTING)
  client.tap(`${SETTING}:youxiyinyue/set`)
  leave()
  // No time passes between the change and this check, so leaving has to write the waiting value at
  // once.
  expect(platform.storage.get('VY_bgm')).toBe('0')
})
