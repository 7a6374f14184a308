/*
 * Sizes the top of a page from two heights, one for the cover alone and one with room for an album
 * below it. `PageBG` and `BgBox` start from the larger one and drop to the smaller when their
 * `length` is 0. The cover image keeps the smaller height in both cases, so the difference of 422
 * - 300 = 122 design units is what the album gains.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { calcBarHeight, scaleSize } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/**
 * Worked out once, as the module loads; later changes of the window do not reach it.
 */
const low = { height: scaleSize(300) }
const high = { height: scaleSize(422) }
/** Without pictures there is no album below the cover. */
const length = (length: number) => (length === 0 ? low : high)

/** The top of a page: a cover, and over it the way to its album. */
export const AlbumCoverHeaderStyles = makeParts(() => ({
  PageBG: view({ ...high, position: 'relative', backgroundColor: color.gray_100 }, { length }),
  PageBGEmpty: view({ ...low, position: 'relative', backgroundColor: color.gray_100 }),
  BgImg: image({ ...low, width: '100%' }),
  BgBox: view({ ...high, width: '100%' }, { length }),
  BgImgBox: touchable({ ...high, alignItems: 'center', justifyContent: 'center', width: '100%' }),
  LookAlbumButton: touchable({
    position: 'absolute',
    right: 0,
    bottom: scaleSize(118),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
    paddingVertical: 10,
    borderTopLeftRadius: 50,
    borderBottomLeftRadius: 50,
    backgroundColor: 'rgba(21, 22, 31, 0.6)',
  }),
  LookAlbumText: text({ marginLeft: 5, fontSize: 12, color: color.gray_000 }),
  LookAlbumImage: image({ width: 13, height: 13 }),
  PlayImage: image({
    position: 'absolute',
    top: calcBarHeight() + 40,
    left: '45%',
    width: scaleSize(96),
    height: scaleSize(104),
  }),
}))
