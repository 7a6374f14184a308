/*
 * Lays out a scrolling settings page from its props alone: a head with the switch, a caption, then
 * three cards. It keeps no state, so taps leave through the callbacks and the caller passes new
 * props back. The scroll offset is the exception: it is written straight into the Animated.Value
 * that the caller owns.
 */
import type { ComponentProps, ReactNode } from 'react'
import type { Animated } from 'react-native'
import { KTScrollView } from '@/components/list/KTScrollView'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'
import { SafeHuntHead } from '@/page/job/privacy/SafeHuntHead'
import { SettingCard } from '@/page/job/privacy/SettingCard'
import type { PrivacyCompanyData } from '@/page/job/privacy/safeHunting'
import { harassmentText, shieldText } from '@/page/job/privacy/safeTexts'

interface Props extends ComponentProps<typeof SafeHuntHead> {
  /**
   * Left out, it makes shieldText start from an empty record, so the card invites the member to
   * add companies.
   */
  companies?: PrivacyCompanyData
  onCompanies: () => void
  /** What the member looks for, while it is unfolded. */
  preference: ReactNode
  /**
   * The card doesn't fold by itself: it is unfolded exactly while the caller passes a preference.
   */
  onFold: () => void
  /**
   * Left out counts as 0, which shows the general hint in place of a number.
   */
  harassmentCount?: number
  onHarassment: () => void
  animateScrollY: Animated.Value
}

const { Caption } = makeParts(tokens => ({
  Caption: text({ marginHorizontal: 16, marginBottom: 12, fontSize: 14, color: tokens['common-secondary'] }),
}))

/** The switch of a search that nobody sees, and what else keeps it private. */
export const SafeJobHuntView = ({ hiding, onSwitch, onRetry, onHelp, animateScrollY, ...settings }: Props) => (
  <KTScrollView
    scrollEventThrottle={16}
    onScroll={({ nativeEvent }) => animateScrollY.setValue(nativeEvent.contentOffset.y)}
    contentContainerStyle={aboveEdge}
  >
    <SafeHuntHead hiding={hiding} onSwitch={onSwitch} onRetry={onRetry} onHelp={onHelp} />
    <Caption>更多隐私设置</Caption>
    <SettingCard title="屏蔽公司" subtitle={shieldText(settings.companies)} onPress={settings.onCompanies} />
    <SettingCard title="推荐管理" subtitle="设置后，有助于将你推荐给更适合的招聘方" onPress={settings.onFold}>
      {settings.preference}
    </SettingCard>
    <SettingCard
      title="防骚扰设置"
      subtitle={harassmentText(settings.harassmentCount)}
      onPress={settings.onHarassment}
    />
  </KTScrollView>
)

/**
 * Read only when the component renders, by which time the module has run to its end, so it may
 * stand below.
 */
const aboveEdge = { paddingBottom: 24 + PADDING_BOTTOM }
