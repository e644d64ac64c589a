/*
 * Gives the way to the window of the recharge rewards.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { place } from '../../itemWays.ts'

export const rows = [place(58300, '累充奖励', Feature.RECHARGE_REWARDS, UIEnums.PAYREWARD)]
