export { guildBossWaves as rows } from './bosses.ts'
