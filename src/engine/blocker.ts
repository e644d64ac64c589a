import { Component } from './component.ts'

export class Blocker extends Component {}
