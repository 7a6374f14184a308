/*
 * Shows the buttons that answer a request and, once done is above 0, the result in their place. A
 * press goes through useDeliberateTap, then to onOperate and to the handler of that button.
 * Nothing here changes done: the view switches when the parent passes a new value.
 */
import { type ReactElement, useState } from 'react'
import { Button } from '@/components/button/Button'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { useReadNext } from '@/core/page/useReadNext'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'

interface Props {
  /** 1 once the request was accepted, 2 once it was ignored. */
  done?: number
  canChat: boolean
  canIgnore: boolean
  trackParams?: Record<string, unknown>
  onOperate?: () => void
  onIgnore: () => void
  onAccept: () => void
  onChat: () => void
}

const { Area, Ignore, Settled } = makeParts(tokens => ({
  Area: view({ flexDirection: 'row', alignItems: 'center', gap: 12 }),
  Ignore: touchable({ alignItems: 'center', justifyContent: 'center', width: 28, height: 28 }),
  Settled: text({
    paddingVertical: 7,
    paddingHorizontal: 12,
    borderRadius: 16,
    overflow: 'hidden',
    fontSize: 13,
    lineHeight: 18,
    color: tokens['common-tertiary'],
    backgroundColor: tokens['tag-gray-bg'],
  }),
}))

/** Answers a request, and says how it was answered. */
export function TaskOperateArea({
  done = 0,
  canChat,
  canIgnore,
  trackParams,
  onOperate,
  onIgnore,
  onAccept,
  onChat,
}: Props) {
  const { tokens } = useTheme()
  // Keeps the value from the first render, as later ones do not reset the state. A request that
  // arrives with done 1 compares as unchanged; one that goes from 0 to 1 while on show compares as
  // changed.
  const [doneBefore] = useState(done)
  const answer = useReadNext(done !== doneBefore)
  // onOperate runs first, so the parent hears of the press before the answer itself starts.
  const press = useDeliberateTap(done, (act: () => void) => {
    onOperate?.()
    act()
  })
  // action stands after the spread, so it wins over an action in trackParams.
  const tracked = (action: string, button: ReactElement) => (
    <ExposureTracker object="list" exposure={false} extra={{ ...trackParams, action }}>
      {button}
    </ExposureTracker>
  )
  // Has to come before the check for done > 0, which would also match 1 and show the plain text
  // instead of the chat button.
  if (done === 1 && canChat) {
    return tracked(
      'message',
      <Button ref={answer} type="button_s_exact_gray_round" pressThrottle={500} onClick={() => press(onChat)}>
        发消息
      </Button>,
    )
  }
  // Only 2 reads as ignored; any other value above 0 reads as accepted.
  if (done > 0) return <Settled ref={answer}>{done === 2 ? '已忽略' : '已通过'}</Settled>
  return (
    <Area>
      {canIgnore
        ? tracked(
            'refuse',
            <Ignore accessibilityLabel="忽略" hitSlop={8} pressThrottle={500} onPress={() => press(onIgnore)}>
              <IconPicture kind="close" size={14} color={tokens['common-tertiary']} />
            </Ignore>,
          )
        : null}
      {tracked(
        'accept',
        <Button type="button_s_exact_blue_round" icon="tick" pressThrottle={500} onClick={() => press(onAccept)}>
          通过
        </Button>,
      )}
    </Area>
  )
}
