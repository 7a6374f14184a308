/*
 * Hands the host the text alone: duration, gravity and offsets are dropped.
 */
import { askPlatform } from './askPlatform'

const show = (text: string) => askPlatform('ToastAndroid')?.show(text)

export const ToastAndroid = {
  SHORT: 0,
  LONG: 1,
  TOP: 49,
  BOTTOM: 81,
  CENTER: 17,
  show,
  showWithGravity: show,
  showWithGravityAndOffset: show,
}
