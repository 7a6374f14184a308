import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** Lies behind the title of a page, as high as it is told or as what it holds. */
export const { TitleBackgroundBannerContainer } = makeParts(() => ({
  TitleBackgroundBannerContainer: view(
    { position: 'absolute', top: 0, left: 0, width: '100%' },
    { height: (height: number) => ({ height }) },
  ),
}))
