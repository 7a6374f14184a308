import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/** Of what stands in the place of a circle's posts until the member has written the first one. */
export const GuideParts = makeParts(tokens => ({
  Ground: view({ paddingHorizontal: 16, paddingBottom: 32, backgroundColor: tokens['bg-page'] }),
  Title: text({
    marginTop: 24,
    fontSize: 20,
    fontWeight: '600',
    lineHeight: 28,
    color: tokens['common-primary'],
  }),
  Words: text({ marginTop: 8, fontSize: 14, lineHeight: 22, color: tokens['common-secondary'] }),
}))
