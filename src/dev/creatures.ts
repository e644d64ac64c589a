import { Http } from '#koru/net/Http.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { CandidateState } from '#modules/creatur/breeding/messages.ts'
import type { Answer, Ask, MessageId } from '#types'
import type { Wait } from './sample.ts'

// What the sample cases of the creature windows do before they look.

async function ask<K extends MessageId>(wait: Wait, id: K, params: Ask<K>): Promise<Answer<K>> {
  let answer: Answer<K> | undefined
  Http.send(id, params, reply => {
    answer = reply
  })
  await wait()
  if (!answer) throw new Error(`Message ${id} got no answer`)
  return answer
}

/** The player's creature of this rank; 0 is the best. */
export function creatureAt(rank: number): CreaturRecord {
  const creature = SceneModel.haveScreaturList()[rank]
  if (!creature) throw new Error(`The player has no creature number ${rank}`)
  return creature
}

/** Fills both slots of the breeding house, and answers the pair's id. */
export async function pairCreatures(wait: Wait): Promise<number> {
  const creaturId = creatureAt(1).id
  await ask(wait, 13454, { creaturId })
  const { creaturList } = await ask(wait, 13455, { creaturId })
  const partner = creaturList?.findLast(({ autoState }) => autoState === CandidateState.SELECT)
  await ask(wait, 13452, { creaturId, applyCreaturId: partner?.id ?? 0 })
  return (await ask(wait, 13464, { type: 1 })).applyId ?? 0
}

export async function beginIncubation(wait: Wait): Promise<void> {
  SceneModel.creaturTime = (await ask(wait, 13456, { applyId: await pairCreatures(wait) })).incubateTime
}

/** Lets a made-up player apply, and answers for which creature. */
export async function receiveApplication(wait: Wait): Promise<number> {
  await ask(wait, 13464, { type: 1 })
  return (await ask(wait, 13450, {})).creaturList?.[0]?.id ?? 0
}

export async function stationTwo(wait: Wait): Promise<void> {
  for (const point of [0, 1]) await ask(wait, 13703, { creaturId: creatureAt(point).id, point })
}

/** Stations two creatures and has the first gather at home. */
export async function gatherAtHome(wait: Wait): Promise<void> {
  await stationTwo(wait)
  await ask(wait, 13706, { creaturId: creatureAt(0).id, collectUId: UserModel.instance.uId, collectPoint: 2 })
}

/** A point that a neighbour gathers in his home: the weakest one of those who gather. */
export async function findVictim(wait: Wait) {
  const homes = (await ask(wait, 13704, {})).campUserOreResultList ?? []
  for (const { uId, oreMap } of homes.toSorted((one, other) => one.userLv - other.userLv)) {
    const itemData = Object.values(oreMap ?? {}).find(({ collectUId }) => collectUId === uId)
    if (itemData) return { uid: uId, itemData }
  }
  throw new Error('Nobody gathers nearby')
}

/** Stations two creatures and has the best one rob; answers whose home that is. */
export async function robNeighbour(wait: Wait): Promise<number> {
  await stationTwo(wait)
  const { uid, itemData } = await findVictim(wait)
  await ask(wait, 13706, { creaturId: creatureAt(0).id, collectUId: uid, collectPoint: itemData.point })
  return uid
}
