import { Component } from './component.ts'

export class ScrollView extends Component {}
