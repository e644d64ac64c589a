import { rechargeActivity } from './recharge.ts'

export const rows = [rechargeActivity]
