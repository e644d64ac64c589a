import { Component } from './component.ts'

export class Button extends Component {}
