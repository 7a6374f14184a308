import { makeParts } from '@/components/parts/makeParts'
import { animatedView, view } from '@/components/parts/Part'

/** A short track, and on it a thumb that tells how far something is scrolled. */
export const ScrollIndicatorStyles = makeParts(tokens => ({
  Wrapper: view({
    position: 'relative',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    paddingBottom: 12,
  }),
  Container: view({
    width: 40,
    height: 3,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: tokens['common-border'],
  }),
  Bar: animatedView({ width: 22, height: 3, borderRadius: 2, backgroundColor: tokens['common-blue'] }),
}))
