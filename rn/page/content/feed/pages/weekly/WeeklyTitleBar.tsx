/*
 * Draws the bar above the weekly report: a close button and title on the left, and on the right a
 * control that subscribes or unsubscribes. The subscription state and its actions come in as props
 * and pass untouched to `SubscribeControl`, so nothing here remembers whether the member has
 * subscribed. Closing opens a link to the host page chosen by the `tab` of the route.
 */
import { View } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { TooltipBubble } from '@/components/overlay/TooltipBubble'
import { useTheme } from '@/components/theme/useTheme'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { closeRoute } from '@/page/content/feed/pages/weekly/closeRoute'
import type { WeeklySubscription } from '@/page/content/feed/pages/weekly/useWeeklySubscription'
import close from '@/resource/kit/bar/close.png'
import { SubscribeLinkStyles } from '@/styles/profile/SubscribeLinkStyles'
import { WeeklyReportHeaderStyles } from '@/styles/profile/WeeklyReportHeaderStyles'

const route = record({ tab: text })

const { TitleBar, CloseTouchableOpacity, CloseImage, Title } = WeeklyReportHeaderStyles
const { SubscribeButton, ButtonText } = SubscribeLinkStyles

/**
 * Picked from what the hook returns, so a field renamed there fails to compile here instead of
 * arriving as undefined.
 */
type SubscribeProps = Pick<
  WeeklySubscription,
  'isSubscribe' | 'isSubScribeTooltipDisplay' | 'subscribeWeeklyOnTop' | 'unSubscribeWeekly' | 'hiddenSubScribeTooltip'
>

interface Props extends SubscribeProps {
  title?: string
  /** 0 once the report has expired: then there is nothing to subscribe to. */
  isvalid?: number
}

/**
 * `flexShrink` lets the left group give way, since React Native views do not shrink by default and
 * a long title could push the subscribe control out of the bar.
 */
const start = { flexDirection: 'row', alignItems: 'center', flexShrink: 1 } as const
/**
 * Absolute, so the bubble hangs below the button without making the bar taller.
 */
const tip = { position: 'absolute', top: 22, right: 0 } as const

/**
 * Only an `isvalid` of exactly 0 removes the control; while it is undefined, the control is drawn.
 */
export function WeeklyTitleBar({ title = '职场周报', isvalid, ...subscription }: Props) {
  const { react_id } = usePageContext()
  const { tab } = useRoute(route)
  const { isDark, tokens } = useTheme()
  // One colour for both the close icon and the title, so they stay alike in dark and light mode.
  const ink = isDark ? tokens['common-primary'] : '#333333'
  return (
    <TitleBar>
      <View style={start}>
        <CloseTouchableOpacity
          accessibilityLabel="关闭"
          activeOpacity={1}
          pressThrottle={500}
          onPress={() => openSchema(react_id, closeRoute(tab))}
        >
          <CloseImage source={close} tintColor={ink} />
        </CloseTouchableOpacity>
        <Title numberOfLines={1} style={{ color: ink }}>
          {title}
        </Title>
      </View>
      {isvalid === 0 ? null : <SubscribeControl {...subscription} />}
    </TitleBar>
  )
}

function SubscribeControl(subscription: SubscribeProps) {
  const { isSubscribe, isSubScribeTooltipDisplay, hiddenSubScribeTooltip } = subscription
  const { subscribeWeeklyOnTop, unSubscribeWeekly } = subscription
  const { tokens } = useTheme()
  // The action is picked on each render from the current state: a subscribed member cancels,
  // anyone else subscribes from the top bar.
  const press = useDeliberateTap(isSubscribe, isSubscribe ? unSubscribeWeekly : subscribeWeeklyOnTop)
  const color = tokens[isSubscribe ? 'common-tertiary' : 'common-link']
  return (
    <View>
      <SubscribeButton hitSlop={8} onPress={press}>
        <IconPicture kind={isSubscribe ? 'tick' : 'plus'} size={12} color={color} />
        <ButtonText style={{ color }}>{isSubscribe ? '已订阅' : '订阅周报'}</ButtonText>
      </SubscribeButton>
      {isSubScribeTooltipDisplay ? (
        <TooltipBubble
          tips="每周一看看好友的新变化"
          position="topRight"
          targetWidth={60}
          width={196}
          onClose={hiddenSubScribeTooltip}
          containerStyle={tip}
        />
      ) : null}
    </View>
  )
}
