import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** Offers under a title of their own, and the place of the button that buys the chosen one. */
export const OfferAreaStyles = makeParts(tokens => ({
  Title: text({
    fontSize: scaleSize(36),
    lineHeight: scaleSize(50),
    fontWeight: '600',
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  Desc: text({
    marginTop: scaleSize(8),
    fontSize: scaleSize(26),
    lineHeight: scaleSize(36),
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
  OfferListContainer: view({ marginTop: scaleSize(32) }),
  BuyBtnContainer: view({ justifyContent: 'center', width: '100%', height: scaleSize(140), paddingHorizontal: 16 }),
}))
