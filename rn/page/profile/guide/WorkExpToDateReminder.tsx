/*
 * Lists jobs without an end date and slides their rows into place once, on mount. One animated
 * value from 0 to 1 drives all rows, each with its own offset. Every ping from here or from a row
 * passes through `track`, which adds the event name and the number of jobs.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { WorkExp } from '@/core/member/WorkExp'
import { WorkExpToDateRow } from '@/page/profile/guide/WorkExpToDateRow'

interface Props {
  /** Jobs of which nobody knows when they ended. */
  workExps?: readonly WorkExp[]
  ping: (fields: { event_name: string; [field: string]: unknown }) => void
}

/**
 * Sets both the height of a row and the distance it slides; the two must agree, or the rows no
 * longer start from one spot.
 */
const rowHeight = 92

const { Panel, Heading } = makeParts(tokens => ({
  Panel: view({ overflow: 'hidden', backgroundColor: tokens['bg-card'] }),
  // The rows come out from under it.
  Heading: text({
    zIndex: 101,
    paddingBottom: 8,
    fontSize: 13,
    lineHeight: 18,
    color: tokens['common-secondary'],
    backgroundColor: tokens['bg-card'],
  }),
}))

/** Asks for the ends of jobs. Its rows slide down, one behind the other. */
export function WorkExpToDateReminder({ workExps = [], ping }: Props) {
  // `Reminder` mounts only when there are jobs, so its one-time slide and 'show' ping wait for a
  // list that is not empty.
  return workExps.length > 0 ? <Reminder workExps={workExps} ping={ping} /> : null
}

function Reminder({ workExps, ping }: Required<Props>) {
  const [shown] = useState(() => new Animated.Value(0))
  const track = (fields: object) => ping({ event_name: 'profile_work_exp_to_date', ...fields, length: workExps.length })

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when it is first seen
  useEffect(() => {
    // The last control point lies above 1, so the rows run slightly past their places before they
    // settle.
    const easing = Easing.bezier(0.61, 0.96, 0.7, 1.16)
    const slide = Animated.timing(shown, { toValue: 1, duration: 500, easing, useNativeDriver: true })
    slide.start()
    track({ ping_type: 'show' })
    return () => slide.stop()
  }, [])

  return (
    <Panel>
      <Heading>你有工作经历未设置结束时间</Heading>
      {workExps.map((job, place) => {
        // Row 0 starts at -92 and row 1 at -184. As row 1 rests 92 lower, both start at the same
        // spot behind the heading.
        const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-rowHeight * (place + 1), 0] })
        return (
          <Animated.View key={job.id} style={{ zIndex: 100 - place, transform: [{ translateY }] }}>
            <WorkExpToDateRow job={job} height={rowHeight} ping={track} />
          </Animated.View>
        )
      })}
    </Panel>
  )
}
