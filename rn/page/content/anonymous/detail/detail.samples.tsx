/*
 * Samples of the countdown with a minute and with a few seconds left, counted from when this
 * module is loaded.
 */
import { samplesOf } from '@/components/sample/Samples'
import { LimitedVisibleCountdown } from '@/page/content/anonymous/detail/limited/LimitedVisibleCountdown'
import { getLimitedVisibleMonotonicNow } from '@/page/content/anonymous/detail/limited/limitedVisibleClock'

/**
 * Seconds become milliseconds on the monotonic clock: 9 gives now plus 9000.
 */
const endsIn = (seconds: number) => ({
  deadline: getLimitedVisibleMonotonicNow() + seconds * 1000,
  onFinish() {},
})

export default [samplesOf(LimitedVisibleCountdown, { 一分钟: endsIn(60), 最后几秒: endsIn(9) })]
