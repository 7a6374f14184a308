/*
 * Offers owners a promotion in a small box at the head of the strip. The box reports when it has
 * been seen, and a tap opens the exposure shop.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openExposureShop } from '@/page/profile/promotion/openExposureShop'

const { Box, Title, Gain } = makeParts((_tokens, isDark) => {
  // Title and gain share this colour.
  const colour = isDark ? '#F0A050' : '#D46E01'
  return {
    Box: touchable({
      alignItems: 'center',
      justifyContent: 'center',
      width: 77,
      borderRadius: 8,
      backgroundColor: isDark ? '#33291C' : '#FFF6EA',
    }),
    Title: text({ fontSize: 12, lineHeight: 17, fontWeight: 'bold', color: colour }),
    Gain: text({ fontSize: 10, lineHeight: 14, color: colour }),
  }
})

/**
 * The same value goes into the exposure event and to the shop, so change it here for both.
 */
const sence = 'profile_shop'
const shown = { action: 'show', sence }

/** Owners can have their profile shown to more people. */
export const ShopExposureBanner = () => (
  <ExposureTracker event="exp_banner" once click={false} extra={shown}>
    <Box activeOpacity={0.8} pressThrottle={500} onPress={() => openExposureShop(sence)}>
      <Title>我要推广</Title>
      <Gain>+1000曝光</Gain>
    </Box>
  </ExposureTracker>
)
