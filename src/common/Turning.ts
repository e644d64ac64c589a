import { Component } from '#engine'

/** Turns its node round and round. */
export class Turning extends Component {
  /** Degrees in a second, clockwise. */
  speed = 300

  override update(dt: number): void {
    this.node.angle = (this.node.angle - this.speed * dt) % 360
  }
}
