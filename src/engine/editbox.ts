import { Drawing } from './drawing.ts'

export class EditBox extends Drawing {}
