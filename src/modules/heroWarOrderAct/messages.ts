import type { Node } from '#engine'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import type { Order } from '#model/orders.ts'

/** What a player has of the running hero pass. */
export interface HeroPass {
  heroWarOrder: {
    /** Row of `RoleDB`; 0 before a hero is chosen. */
    heroId: number
    lv: number
    /** Experience inside the level. */
    exp: number
    totalExp: number
    /** 1: the paid track is bought. */
    chargeState: number
  }
  /** Claimed levels of the free and of the paid track, by row of `HeroWarOrderDB`. */
  commonMap: ById<number>
  vipMap: ById<number>
}

declare module '#types' {
  interface Messages {
    14025: { ask: { activityId: number }; answer: HeroPass }
    /** Claims a level's reward of one track. */
    14026: { ask: { activityId: number; type: number; configId: number }; answer: { rewardMap: ById<number> } }
    /** Claims all that can be claimed on both. */
    14027: { ask: { activityId: number }; answer: { rewardMap: ById<number> } }
    /** Orders the paid track. */
    14028: { ask: { activityId: number }; answer: Order }
    14029: { ask: { heroId: number }; answer: object }
    14030: { ask: object; answer: { taskHeroGrowMap: ById<TaskRecord> } }
    /** Claims a growth task. `itemNumMap` is its reward; `lv` is there when the pass has reached another level. */
    14031: { ask: { configId: number }; answer: { itemNumMap: ById<number>; lv?: number } }
    14032: { ask: object; answer: { itemNumMap: ById<number> } }
  }
  interface Events {
    /** A hero of the choice was tapped. */
    HEROWARORDERACTYCHOISREFRESH: [hero: number]
    /** Asks whether he shall be the one. */
    HEROWARORDERACTYCHOOSTIP: [hero: number]
    HEROWARORDERACTYCHOOSTIPOK: [hero: number]
    /** The paid track is paid. */
    HEROWARORDERVIPBUYCB: []
    HEROWARORDERACTYITEMGETED: []
    HEROWARORDERACTYTASKGETHANDLE: []
    HEROWARORDERUNKNOWNTIP: [touch: { currentTarget: Node }]
    HEROWARORDEUPGRADETIP: [level: number]
  }
}
