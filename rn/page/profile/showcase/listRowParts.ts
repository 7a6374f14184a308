import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

/** A row of the lists of positions and demands. */
export const ListRowParts = makeParts(tokens => ({
  Row: touchable({ marginTop: 8, padding: 16, backgroundColor: tokens['bg-card'] }),
  Head: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Icon: image({ width: 24, height: 24 }),
  Title: text({ flex: 1, fontSize: 16, lineHeight: 22, fontWeight: '500', color: tokens['common-primary'] }),
  Salary: text({ fontSize: 15, lineHeight: 22, fontWeight: '500', color: tokens['common-blue'] }),
  Note: text({ marginTop: 6, fontSize: 13, lineHeight: 19, color: tokens['common-secondary'] }),
  Foot: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, marginTop: 10 }),
  State: text({ flexShrink: 1, fontSize: 13, lineHeight: 19, color: tokens['common-tertiary'] }),
}))
