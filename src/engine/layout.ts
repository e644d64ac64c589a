import { Component } from './component.ts'

export class Layout extends Component {}
