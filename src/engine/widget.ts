import { Component } from './component.ts'

export class Widget extends Component {}
