import { makeParts } from '@/components/parts/makeParts'
import { netImage, scrollView, text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** A page that sells a service: a picture behind large white words, and the experts below. */
export const LandingPageStyles = makeParts((tokens, isDark) => ({
  Main: view({ flex: 1, backgroundColor: isDark ? tokens['bg-page'] : '#f4f5fa' }),
  ContentList: scrollView({ flex: 1, backgroundColor: '#05ccdf' }),
  Footer: view({ width: '100%' }),
  ImageWrap: view({ position: 'absolute', top: -scaleSize(138), left: 0, right: 0 }),
  ResizeImage: netImage({}),
  Header: view({ paddingHorizontal: scaleSize(32) }),
  Title: text({
    marginTop: scaleSize(84),
    fontSize: scaleSize(64),
    lineHeight: scaleSize(90),
    fontWeight: '600',
    color: '#fff',
  }),
  SubTitle: text({ fontSize: scaleSize(28), lineHeight: scaleSize(40), color: '#fff' }),
  ExpertList: view({ marginBottom: scaleSize(96) }),
}))
