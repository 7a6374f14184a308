import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** What stands among the people of the radar. */
export const radarCardParts = makeParts(tokens => ({
  Card: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    margin: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Lines: view({ flex: 1, gap: 4 }),
  Title: text({ fontSize: 15, lineHeight: 21, fontWeight: '600', color: tokens['common-primary'] }),
  Words: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Way: text({ fontSize: 13, fontWeight: '500', color: tokens['common-blue'] }),
}))
