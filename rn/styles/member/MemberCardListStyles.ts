import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** Cards about memberships, each of which opens something. */
export const MemberCardListStyles = makeParts(tokens => ({
  CardList: view({ gap: 12 }),
  Main: touchable({ padding: 16, borderRadius: 12, backgroundColor: tokens['bg-card'] }),
  Title: text({ fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] }),
  SubTitle: text({ marginTop: 4, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))
