/** Where null says more than "empty": nothing was won, the hero is new, the layer goes on, nothing was asked for. */
export const MEANT_AS_NULL: ReadonlySet<string> = new Set([
  'additemNumMap',
  'awardMap',
  'dropItemMap',
  'layerToRewardMap',
  'mhrRewardMap',
  'multiStartChallengeResultList',
  'rewardItemMap',
  'rewardMap',
  'robRewardMap',
  'shareResult',
  'userDevoteMap',
])

/**
 * What no "List" or "Map" at the end of the name tells; "name.*" stands for the entries of a list or map. A text holds its
 * ids with commas between them.
 */
const EXCEPTIONS: Readonly<Record<string, 'List' | 'Map' | 'Text'>> = {
  buyShopIdList: 'Text',
  creaturAttr: 'Map',
  'dispatchTypeToValueMap.*': 'Map',
  guildBanquetResult: 'List',
  'heroChallengeMap.*': 'Map',
  'idToHpMap.*': 'Map',
  'itemEquipAffixMap.*': 'Map',
  mails: 'Map',
  rankingFiveInfos: 'Map',
  'rankingFiveInfos.*': 'List',
  recastingSkilList: 'Text',
  shopIdList: 'Text',
  skillList: 'Text',
  'soulSuiteListMap.*': 'List',
  strengthenIdList: 'Text',
  teamHeroIdList: 'Text',
  userServerMap: 'List',
}

/**
 * Servers may write null for an empty list or map. This puts the empty ones back, which their members' names tell apart,
 * so that nobody who reads a reply has to think of it.
 */
export function restoreEmpties(data: object, name = ''): void {
  for (const [member, value] of Object.entries(data)) {
    const full = fullName(member, name, Array.isArray(data))
    if (value === null) Reflect.set(data, member, emptyOf(full))
    else if (typeof value === 'object') restoreEmpties(value, full)
  }
}

/** What a patch sets has the name of the member that it changes. */
function fullName(member: string, owner: string, isEntry: boolean): string {
  if (member.startsWith('@')) return owner
  return isEntry || /^-?\d+$/.test(member) ? `${owner}.*` : member
}

function emptyOf(name: string): [] | Record<string, never> | '' | null {
  if (MEANT_AS_NULL.has(name)) return null
  const kind = EXCEPTIONS[name] ?? /List$|Map$/.exec(name)?.[0]
  if (kind === 'List') return []
  if (kind === 'Text') return ''
  return kind === 'Map' ? {} : null
}
