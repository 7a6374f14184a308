/*
 * Draws grey blocks in the layout of the real header, on the same ground and in the same wrapper,
 * so that little moves when the data arrives. It takes no skin name, so the ground gets its
 * colours from skinOf without one.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { SkeletonBlock } from '@/components/skeleton/SkeletonBlock'
import { Profile_MODULE_PADDING_HORIZENTAL } from '@/page/profile/frame/measures'
import { HeaderGround } from '@/page/profile/header/HeaderGround'
import { getContactDetailNewAvatarSize, getWrapperOverrideStyle, Wrapper } from '@/page/profile/header/headerParts'

/**
 * The padding of 16 less the margin of 43 lifts the photo 27 above the upper edge of Lines, so
 * that it reaches over the ground.
 */
const { Lines, Photo } = makeParts(() => ({
  Lines: view({ paddingHorizontal: Profile_MODULE_PADDING_HORIZENTAL, paddingTop: 16, paddingBottom: 12 }),
  // Where the avatar will be.
  Photo: view({ marginTop: -43 }),
}))

/**
 * Worked out once, when the module loads. Half of it as the radius makes the block a circle.
 */
const size = getContactDetailNewAvatarSize()

/** The shape of the header while nothing is known of the member. */
export const HeaderPlaceholder = () => (
  <>
    <HeaderGround />
    <Wrapper style={getWrapperOverrideStyle()}>
      <Lines>
        <Photo>
          <SkeletonBlock width={size} height={size} borderRadius={size / 2} bottom={16} />
        </Photo>
        <SkeletonBlock width={120} height={22} bottom={14} />
        <SkeletonBlock width="70%" bottom={12} />
        <SkeletonBlock width="45%" />
      </Lines>
    </Wrapper>
  </>
)
