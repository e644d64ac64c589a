/*
 * Holds back the reply to a free attempt, closes and reopens the window in the meantime, and taps
 * the same button again. Each row runs these steps on another window.
 */
import { expect, test } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { game } from '#test/game.ts'

test.each([
  { screen: UIEnums.DAILYCOPY, message: 10117, button: 'body/saodang' },
  { screen: UIEnums.FASTPANEL, message: 10113, button: 'btn' },
  { screen: UIEnums.PAIQIAN, message: 10806, button: 'panel/btn_free' },
] as const)(
  'who reopens $screen before the reply to a free attempt does not pay for a second one',
  async ({ screen, message, button }) => {
    await game.login({ grown: true, items: { [ItemEnums.CLUE]: 0 } }, { main: true })
    await game.open(screen)
    const arrive = game.server.hold(message)
    await game.tap(`${screen}:${button}`)
    UIMgr.hide(screen)
    await game.open(screen)
    await game.tap(`${screen}:${button}`)
    // The reply is let through only after the second tap, so the reopened window had to refuse
    // that tap without it.
    arrive()
    await game.settle()
    expect(game.server.asked(message)).toHaveLength(1)
  },
)
