import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

/** Says what will stand in a tab. */
export const { ComingTab } = makeParts(tokens => ({
  ComingTab: text({
    paddingVertical: 48,
    textAlign: 'center',
    fontSize: 14,
    lineHeight: 20,
    color: tokens['common-secondary'],
  }),
}))
