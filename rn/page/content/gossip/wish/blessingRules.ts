/*
 * Holds the numbers and texts of blessings, and works out what one tap is worth. A first blessing
 * has a fixed value; after that the place of the tap in its combo decides between 1 and a random
 * value. The hooks and the button take times, angles and icons from here too.
 */
import gift from '@/resource/kit/emoji/gift.png'
import heart from '@/resource/kit/emoji/heart.png'
import joy from '@/resource/kit/emoji/joy.png'
import party from '@/resource/kit/emoji/party.png'
import rose from '@/resource/kit/emoji/rose.png'
import smile from '@/resource/kit/emoji/smile.png'
import strive from '@/resource/kit/emoji/strive.png'
import thumbUp from '@/resource/kit/emoji/thumbUp.png'

/** Times in milliseconds. */
export const CONSTANTS = {
  COMBO_WINDOW: 400,
  /** From this tap of a combo on, each one is worth more. */
  COMBO_THRESHOLD: 10,
  NORMAL_INCREMENT: 1,
  FIRST_CRITICAL_VALUE: 15,
  MIN_CRITICAL_VALUE: 5,
  MAX_CRITICAL_VALUE: 20,
  ANIMATION_DURATION: 1500,
  SCALE_DURATION: 100,
  SCALE_VALUE: 1.3,
  IDLE_TIMEOUT: 10_000,
  SWING_DURATION: 600,
  SWING_ANGLE: 30,
  FIRE_WORK_ICONS: [party, heart, rose, gift, strive, thumbUp, joy, smile],
}

/**
 * The first two texts spell out their numbers, so they must change along with FIRST_CRITICAL_VALUE
 * and NORMAL_INCREMENT.
 */
export const TEXT_TEMPLATES = {
  FIRST_CRITICAL: '祝福+15，好运连连',
  NORMAL: '祝福+1',
  getCriticalText: (value: number) => `祝福+${value}，好运连连`,
}

export const CRITICAL_TOAST_TEXT = [
  '祝您早日财富自由',
  '祝您工作顺心没烦恼',
  '希望你业务蒸蒸日上',
  '祝您今年涨薪',
  '祝您身体健康不得病',
  '祝您理财多多，收入多多',
]

/** What one tap is worth. */
export interface ScoreResult {
  /**
   * Left out, not false, for later taps.
   */
  isFirstClick?: boolean
  isCritical: boolean
  increment: number
  text: string
}

export function calculateCriticalHit(isFirstClick: boolean, comboCount?: number): ScoreResult {
  if (isFirstClick) {
    const { FIRST_CRITICAL_VALUE: increment } = CONSTANTS
    return { isFirstClick, isCritical: false, increment, text: TEXT_TEMPLATES.FIRST_CRITICAL }
  }
  // Written as a negation so that a missing count or NaN is a plain tap. Asking for less than the
  // threshold would let NaN through to the random value.
  if (!(Number(comboCount) >= CONSTANTS.COMBO_THRESHOLD)) {
    return { isCritical: false, increment: CONSTANTS.NORMAL_INCREMENT, text: TEXT_TEMPLATES.NORMAL }
  }
  const increment = getRandomCriticalValue()
  return { isCritical: true, increment, text: TEXT_TEMPLATES.getCriticalText(increment) }
}

export function getRandomCriticalValue() {
  const { MIN_CRITICAL_VALUE: least, MAX_CRITICAL_VALUE: most } = CONSTANTS
  // Both ends can come up: 20 - 5 + 1 gives 16 equal steps, so 0.5 gives 8 + 5 = 13.
  return Math.floor(Math.random() * (most - least + 1)) + least
}
