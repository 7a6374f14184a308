/*
 * Draws a help link at the right of the title bar and records when it is shown and when it is
 * pressed. What a press opens is left to the caller.
 */
import { useEffect } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'

/**
 * Growing and aligning to the end keep the link at the right edge of whatever width the row is
 * given.
 */
const { Row, Link, Words } = makeParts(tokens => ({
  Row: view({ flexGrow: 1, flexDirection: 'row', justifyContent: 'flex-end', height: 56, paddingRight: 8 }),
  Link: touchable({ flexDirection: 'row', alignItems: 'center', paddingLeft: 20 }),
  Words: text({ marginLeft: 5, fontFamily: 'PingFangSC-Regular', fontSize: 12, color: tokens['common-link'] }),
}))

/** The way to what the friend circle is. */
export function AcquaintFriendTipView({ onPress }: { onPress?: () => void }) {
  const { req } = usePageContext()
  const { tokens } = useTheme()
  const record = useEffectEvent((action: string) => ping({ event_name: 'network_acquaint_friend_tip', req, action }))
  // The empty dependency list ties the event to mounting: a later render with another req does not
  // count as a new show.
  useEffect(() => record('show'), [])
  // The click is recorded before onPress runs, so it counts even if no handler was given.
  const press = useTapOnce(() => {
    record('click')
    onPress?.()
  })
  return (
    <Row>
      <Link activeOpacity={1} onPress={press}>
        <IconPicture kind="help" size={12} color={tokens['common-link']} />
        <Words>什么是好友圈？</Words>
      </Link>
    </Row>
  )
}
