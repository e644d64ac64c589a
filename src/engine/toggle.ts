import { Component } from './component.ts'

export class Toggle extends Component {}
