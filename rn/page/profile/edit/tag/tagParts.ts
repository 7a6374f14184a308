import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/** Titles and tags in one flow. */
export const { TagFlow, TagTitle } = makeParts((tokens, isDark) => ({
  TagFlow: view({ flexDirection: 'row', flexWrap: 'wrap', paddingLeft: 20, paddingRight: 10 }),
  TagTitle: text({
    width: '100%',
    marginTop: 32,
    marginBottom: 12,
    fontSize: 16,
    fontWeight: 'bold',
    color: isDark ? tokens['common-primary'] : '#333333',
  }),
}))
