/*
 * Draws the bar at the top of a company page and changes it as the page scrolls. The one animated
 * scrollY feeds the bar, the fade of the follow button and the threshold that switches the button
 * on. Name, follow status and skin come from the store, read inside an observer, so that the bar
 * follows their changes. Follow and share are handed back to the owner through callbacks.
 */
import { observer } from 'mobx-react-lite'
import { Animated } from 'react-native'
import { AnimatedTitleBar } from '@/components/bar/AnimatedTitleBar'
import { useIsPast } from '@/components/bar/useIsPast'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import { useTheme } from '@/components/theme/useTheme'
import { watchRecord } from '@/core/store/sharedRecord'
import type { CompanyPageStore } from '@/page/company/data/CompanyPageStore'
import { CompanyFollowButton } from '@/page/network/CompanyFollowButton'

interface Props {
  store: CompanyPageStore
  webcid?: string
  scrollY: Animated.Value
  onShare: () => void
  onFollowed: (status: number) => void
}

const { TitleRightWrap, Share } = makeParts(() => ({
  TitleRightWrap: view({ flexDirection: 'row', alignItems: 'center' }),
  Share: touchable({ alignItems: 'center', justifyContent: 'center', width: 36, height: 36, marginLeft: 10 }),
}))

/** Once the head has gone, it says whose page this is, and offers to follow. */
export const CompanyTitleBar = observer(function CompanyTitleBar({ store, webcid, scrollY, ...taps }: Props) {
  const { companyData = {}, skinData } = store
  const { name, concern_status } = watchRecord(companyData)
  const { backgroundUrl, btnContentColor, btnTextColor } = skinData.skin_style_code
  // Opacity alone would leave an unseen button pressable, so this flag also switches its
  // pointerEvents and aria-hidden.
  const isScrolled = useIsPast(scrollY, 50)
  // Without a skin, or without its picture, this is false at every scroll position.
  const isOverPicture = Boolean(skinData.isSkinVersion && backgroundUrl) && !isScrolled
  // With a status bar of 44 the fade runs over 136: at 68 the button is half opaque, and at the
  // threshold of 50 about 0.37. Clamping keeps overscroll and long pages within 0 and 1.
  const opacity = scrollY.interpolate({
    inputRange: [0, 92 + STATUS_BAR_HEIGHT],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  })
  return (
    <AnimatedTitleBar
      animateScrollY={scrollY}
      scrollTitle={name}
      dark={isOverPicture}
      rightNode={
        <TitleRightWrap>
          <Animated.View style={{ opacity, pointerEvents: isScrolled ? 'auto' : 'none' }} aria-hidden={!isScrolled}>
            <CompanyFollowButton
              webcid={webcid}
              defaultValue={concern_status}
              btnContentColor={skinData.isSkinVersion ? btnContentColor : undefined}
              btnTextColor={skinData.isSkinVersion ? btnTextColor : undefined}
              onFollowed={taps.onFollowed}
            />
          </Animated.View>
          <ShareIcon onPress={taps.onShare} />
        </TitleRightWrap>
      }
    />
  )
})

/** In the ink of the bar. */
function ShareIcon({ onPress }: { onPress: () => void }) {
  const { tokens } = useTheme()
  return (
    <Share accessibilityLabel="分享" onPress={onPress}>
      <IconPicture kind="share" size={22} color={tokens['common-primary']} />
    </Share>
  )
}
