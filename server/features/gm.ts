/*
 * Runs the game master commands that arrive as message 10004, provided the environment allows
 * them. The handler looks up the command by its id among the features, cleans up to three text
 * parameters and passes them on. Most commands here translate their parameters into a setup for
 * prepare; the others grant items, send mail or move the shared clock.
 */
import { DAY, HOUR, MINUTE, SECOND_MS } from '#koru/utils/time.ts'
import { GmCommand, type PlayerSetup } from '#model/gm.ts'
import { catchUp } from '#server/calendar.ts'
import { entryOf } from '#server/handlers.ts'
import {
  allHeroIds,
  count,
  defineFeature,
  ensure,
  entries,
  fields,
  flag,
  grant,
  ids,
  optional,
  Refusal,
  row,
  sendMail,
  text,
  whole,
} from '#server/kit.ts'
import { prepare } from '#server/prepare.ts'

const LONGEST_PARAMETER = 4000
const MAX_DAYS = 3650
const MAX_ITEM_COUNT = 1e12
const TEAM_SIZE = 3

/** Where the machine allows it, every account is a game master's. */
export function allowsGameMasters(): boolean {
  return process.env.GM_LOGIN === '1'
}

/**
 * Gives a list with one pair of item and count. A missing or empty amount means 1, but the text
 * "0" isn't empty and goes on to count as it is.
 */
const itemsOf = (id: unknown, amount: unknown) => [[row('itemsDB', id).id, count(amount || 1, MAX_ITEM_COUNT)]]

export default defineFeature({
  messages: {
    10004(player, { gmId, param1, param2, param3 }, turn) {
      // Asked again for each command. The gmLv that was set on entering isn't consulted here.
      ensure(allowsGameMasters(), '没有GM权限')
      const command = entryOf(turn, feature => feature.commands?.[whole(gmId)])
      ensure(command, '没有这条GM命令')
      // A parameter that wasn't sent becomes empty text, which the commands treat as not given.
      const params = [param1, param2, param3].map(param => text(param ?? '', LONGEST_PARAMETER).trim())
      command(player, params)
    },
  },

  enter({ info }) {
    info.gmLv = allowsGameMasters() ? 1 : 0
  },

  commands: {
    [GmCommand.ITEM]: (player, [id, amount]) => grant(player, itemsOf(id, amount)),
    [GmCommand.LEVEL]: (player, [level]) => prepare(player, { level: whole(level) }),
    [GmCommand.CHECKPOINT]: (player, [id]) => prepare(player, { checkpoint: whole(id), guides: 'side' }),
    [GmCommand.HERO]: (player, [id, stars]) =>
      prepare(player, { heroes: id ? [whole(id)] : allHeroIds(), stars: stars ? { [whole(id)]: whole(stars) } : {} }),
    [GmCommand.HERO_LEVEL]: (player, [level]) => prepare(player, { heroLevel: count(level) }),
    [GmCommand.GROW]: player => prepare(player, { grown: true }),
    [GmCommand.SERVER_DAY]: (player, [day]) => prepare(player, { day: count(day, MAX_DAYS) }),
    [GmCommand.PREPARE]: (player, [json = '']) => prepare(player, readSetup(json)),

    // Only forwards, and for all players: what has happened can't lie in the future.
    [GmCommand.CLOCK](player, [days, hours, minutes]) {
      // The limit is converted to the unit, so each part by itself spans at most 3650 days; for
      // hours that makes 87600. The lower bound of 0 is what keeps the clock from going back.
      const part = (value: string | undefined, unit: number) => whole(value || 0, 0, (MAX_DAYS * DAY) / unit) * unit
      const seconds = part(days, DAY) + part(hours, HOUR) + part(minutes, MINUTE)
      const shared = player.turn.editShared()
      // The offset adds up: two commands of one day each put the clock two days ahead.
      shared.clockOffset = (shared.clockOffset ?? 0) + seconds * SECOND_MS
      catchUp(player)
    },

    [GmCommand.MAIL](player, [title, id, amount]) {
      sendMail(player, { title: title || 'GM邮件', text: '请道友查收。', reward: id ? itemsOf(id, amount) : [] })
    },
  },
})

/**
 * Builds the setup field by field, so unknown keys in the JSON are dropped. A guides value other
 * than "all" or "side" becomes undefined and isn't refused.
 */
function readSetup(json: string): PlayerSetup {
  const setup = fields(parse(json))
  const counts = (map: unknown) => Object.fromEntries(entries(map, value => whole(value, 0, MAX_ITEM_COUNT)))
  return {
    grown: optional(setup.grown, flag),
    guides: (['all', 'side'] as const).find(ahead => ahead === setup.guides),
    day: optional(setup.day, day => count(day, MAX_DAYS)),
    level: optional(setup.level, whole),
    checkpoint: optional(setup.checkpoint, whole),
    storey: optional(setup.storey, whole),
    heroes: optional(setup.heroes, ids),
    team: optional(setup.team, team => ids(team, TEAM_SIZE)),
    heroLevel: optional(setup.heroLevel, count),
    stars: optional(setup.stars, counts),
    items: optional(setup.items, counts),
  }
}

/**
 * Turns a syntax error into a refusal with a message for the player. JSON.parse also accepts bare
 * values such as 5, so the shape is left for the caller to check.
 */
function parse(json: string): unknown {
  try {
    return JSON.parse(json)
  } catch {
    throw new Refusal('参数不是JSON')
  }
}
