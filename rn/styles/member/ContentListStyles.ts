import { makeParts } from '@/components/parts/makeParts'
import { netImage, scrollView, text, view } from '@/components/parts/Part'
import { calcPaddingBottom, scaleSize } from '@/components/scale/design750'

/** A page that scrolls over a footer, its parts under bold titles. */
export const ContentListStyles = makeParts(tokens => ({
  Main: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  ContentList: scrollView({ flex: 1 }),
  Footer: view({ width: '100%', paddingBottom: calcPaddingBottom(), backgroundColor: tokens['bg-card'] }),
  Title: text({
    fontSize: scaleSize(36),
    lineHeight: scaleSize(50),
    fontWeight: 'bold',
    color: tokens['common-primary'],
  }),
  ResizeImage: netImage({}),
  VideoEmpty: view({ height: 200 }),
  /** The body alone, away from the edges. */
  ScrollBody: scrollView({ flex: 1, paddingHorizontal: 16 }),
}))
