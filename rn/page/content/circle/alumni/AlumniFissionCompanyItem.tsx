/*
 * Draws one company as a tile with logo, name and, if locked, a lock. It holds no state: the list
 * passes in whether the company is locked and what a press does. Around the tile an
 * ExposureTracker carries the type that typeOf derives from the lock and the certification.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import type { FissionCompany } from '@/page/content/circle/alumni/alumniFissionApi'

interface Props {
  item: FissionCompany
  lock: boolean
  isCertComplete: boolean
  onPress: () => void
}

/**
 * Four tiles fill a row of the list's grid: 4 × 23% and three gaps of 2.6% make 99.8%. A wider
 * tile would push the fourth to the next row.
 */
const { Item, Logo, Name, Lock } = makeParts(tokens => ({
  Item: touchable({
    alignItems: 'center',
    width: '23%',
    paddingVertical: 12,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: tokens['bg-page'],
  }),
  Logo: netImage({ width: 36, height: 36, borderRadius: 8 }),
  Name: text({ marginTop: 6, fontSize: 12, lineHeight: 17, color: tokens['common-primary'] }),
  Lock: view({ position: 'absolute', top: 6, right: 6 }),
}))

/**
 * Missing certification is looked at first, so it hides the lock state: an unlocked company is
 * then reported as company_lockua too. With certification, lock alone decides between the other
 * two.
 */
function typeOf(lock: boolean, isCertComplete: boolean) {
  if (!isCertComplete) return 'company_lockua'
  return lock ? 'company_lockfission' : 'company_unlock'
}

/** A company where alumni work. */
export function AlumniFissionCompanyItem({ item: { name = '', logo }, lock, isCertComplete, onPress }: Props) {
  const { tokens } = useTheme()
  return (
    <ExposureTracker
      event="fission_gossip.fission_gossip"
      exposure={false}
      extra={{ type: typeOf(lock, isCertComplete) }}
    >
      <Item
        activeOpacity={0.8}
        pressThrottle={500}
        accessibilityLabel={lock ? `${name}，未解锁` : name}
        onPress={onPress}
      >
        {logo ? (
          <Logo source={{ uri: logo }} resizeMode="contain" />
        ) : (
          <IconPicture kind="building" size={36} color={tokens['common-tertiary']} />
        )}
        <Name numberOfLines={1}>{name}</Name>
        {lock ? (
          <Lock>
            <IconPicture kind="lock" size={12} color={tokens['common-tertiary']} />
          </Lock>
        ) : null}
      </Item>
    </ExposureTracker>
  )
}
