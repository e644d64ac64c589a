export { robotHeroRows as rows } from './robots.ts'
