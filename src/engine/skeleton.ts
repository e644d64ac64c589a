import { Drawing } from './drawing.ts'

export class Skeleton extends Drawing {}
