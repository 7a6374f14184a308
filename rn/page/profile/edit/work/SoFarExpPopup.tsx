/*
 * Lists the other jobs that go on, so that the member can set an end for one. It draws nothing
 * until there is a job; the first time there is one, the rows slide down and the showing is
 * recorded. The mark for closing and the rows use the same callback, told apart by whether a job
 * is passed.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, ScrollView } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { CloseMark } from '@/components/overlay/CloseMark'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { WorkExp } from '@/core/member/WorkExp'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { type PopupPing, popupEvent, SoFarExpRow } from '@/page/profile/edit/work/SoFarExpRow'

interface Props {
  workExps?: readonly WorkExp[]
  ping: PopupPing
  /** Without a job the member has closed the popup. */
  callback: (exp?: WorkExp) => void
}

const { Panel, Line } = makeParts(tokens => ({
  Panel: view({ flexShrink: 1, paddingTop: 44, paddingHorizontal: 20, backgroundColor: tokens['bg-card'] }),
  Line: text({
    paddingHorizontal: 12,
    fontSize: 18,
    lineHeight: 26,
    fontWeight: '500',
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
}))

const rowHeight = 92
/**
 * The last control point lies above 1, so the rows run a little past their places and come back.
 */
const overshooting = Easing.bezier(0.61, 0.96, 0.7, 1.16)

/** Jobs that go on beside the one that is being saved: most have ended, and only lack the month. */
export function SoFarExpPopup({ workExps = [], ping, callback }: Props) {
  const { tokens } = useTheme()
  const [shown] = useState(() => new Animated.Value(0))
  const wasShown = useRef(false)
  const begin = useEffectEvent(() => {
    // Keeps the slide and the record to one per mount, even if the list empties and fills again.
    if (wasShown.current) return
    wasShown.current = true
    Animated.timing(shown, { toValue: 1, duration: 500, easing: overshooting, useNativeDriver: true }).start()
    ping(popupEvent, { ping_type: 'show' })
  })
  const isEmpty = workExps.length === 0
  useEffect(() => {
    if (!isEmpty) begin()
  }, [isEmpty])

  // Stands below the hooks, which React needs in the same order on each draw.
  if (isEmpty) return null
  return (
    <Panel>
      <CloseMark
        icon={<IconPicture kind="close" size={16} color={tokens['common-primary']} />}
        onPress={() => callback()}
      />
      <Line>有多份“至今”经历</Line>
      <Line>请先将之前经历设置结束时间</Line>
      <ScrollView style={{ marginTop: 12 }}>
        {workExps.map((exp, place) => {
          // Each row starts above the top of the list by one row height: the third, at place 2,
          // moves from -276 to 0. Earlier rows have the higher zIndex and cover later ones on the
          // way.
          const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-rowHeight * (place + 1), 0] })
          return (
            <Animated.View key={exp.id} style={{ zIndex: 100 - place, transform: [{ translateY }] }}>
              <SoFarExpRow exp={exp} ping={ping} callback={callback} />
            </Animated.View>
          )
        })}
      </ScrollView>
    </Panel>
  )
}
