import { Component } from './component.ts'

export class Slider extends Component {}
