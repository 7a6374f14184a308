/** Why the member is asked to write into a topic. */
export enum PublishTipType {
  /** Hardly anybody has. */
  first = 0,
  /** There is no reason. */
  none = 1,
  /** Many have, and the member has read what they wrote. */
  afterReading = 2,
  /** The member follows the topic from now on. */
  followed = 3,
}
