import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { determineIosFontWeight500 } from '@/components/scale/design750'

/** In the place of a list that has nothing to show. */
export const EmptyViewStyles = makeParts(tokens => ({
  EmptyView: view({ alignItems: 'center', paddingTop: 240, paddingHorizontal: 32 }),
  EmptyImage: image({ width: 160, height: 160 }),
  EmptyText: text({
    marginTop: 8,
    fontSize: 15,
    fontWeight: determineIosFontWeight500(),
    lineHeight: 22,
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  EmptySubText: text({
    marginTop: 8,
    fontSize: 13,
    lineHeight: 19,
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
}))
