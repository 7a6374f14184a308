/*
 * Makes visibility callbacks readable on screen: one sample counts the calls of onShow, the other
 * changes its text at the first show. Both keep the result in local state, so it starts afresh
 * when the sample is mounted again.
 */
import { useState } from 'react'
import { FirstShowView } from '@/components/layout/FirstShowView'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import type { Samples } from '@/components/sample/Samples'
import { InView } from '@/core/exposure/InView'

const { Line } = makeParts(tokens => ({
  Line: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
}))

/**
 * The updater form adds to the latest count, so calls that come close together are each counted.
 */
function CountedShows() {
  const [shows, setShows] = useState(0)
  return (
    <InView onShow={() => setShows(count => count + 1)}>
      <Line>{`滚出屏幕再回来：看见了 ${shows} 次`}</Line>
    </InView>
  )
}

/**
 * The flag goes from false to true and has no way back, so scrolling away leaves the text as it
 * is.
 */
function FirstShow() {
  const [wasShown, setShown] = useState(false)
  return (
    <FirstShowView onFirstShow={() => setShown(true)}>
      <Line>{wasShown ? '已经看见' : '还没看见'}</Line>
    </FirstShowView>
  )
}

const samples: Samples[] = [
  {
    name: 'InView',
    alsoCalled: [
      'InViewTracker',
      'InViewWrapper',
      'VisibilitySensor',
      'ShowListener',
      'ShowTrigger',
      'ExposureWrapper',
    ],
    states: { 每次看见: <CountedShows /> },
  },
  { name: 'FirstShowView', states: { 第一次看见: <FirstShow /> } },
]
export default samples
