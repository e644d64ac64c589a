import { Component } from './component.ts'

export class ProgressBar extends Component {}
