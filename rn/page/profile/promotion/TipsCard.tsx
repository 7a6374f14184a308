/*
 * Draws a member's card in fixed dark colours that do not follow the theme: face, name, career
 * with a mark from getContactVImageByUser beside it, and the broadcast below. An empty tip leaves
 * out its whole line, horn included.
 */
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, text, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'
import type { ContactCardData } from '@/page/record/person/ContactCardData'
import horn from '@/resource/profile/promotion/horn.png'

/**
 * Career may shrink, so a long one is cut off and does not push the mark out of the row. Lines and
 * Tip take the width that is left beside the face and the horn.
 */
const { Card, Face, Lines, Name, CareerLine, Career, TipLine, Horn, Tip } = makeParts(() => ({
  Card: view({ flexDirection: 'row', padding: 16, borderRadius: 8, backgroundColor: '#3A3F55' }),
  Face: netImage({ ...circle(55), borderWidth: 2, borderColor: '#F2F6F7' }),
  Lines: view({ flex: 1, gap: 4, marginLeft: 12 }),
  Name: text({ fontSize: 17, lineHeight: 24, color: '#fff' }),
  CareerLine: view({ flexDirection: 'row', alignItems: 'center' }),
  Career: text({ flexShrink: 1, fontSize: 13, lineHeight: 18, color: '#D1D3DE' }),
  TipLine: view({ flexDirection: 'row', alignItems: 'flex-start', gap: 4, marginTop: 4 }),
  Horn: image({ width: 16, height: 16, tintColor: '#EECC87' }),
  Tip: text({ flex: 1, fontSize: 13, fontWeight: 'bold', lineHeight: 18, color: '#fff' }),
}))

/** The member's card with the broadcast on it. */
export function TipsCard({ card, tip }: { card: ContactCardData; tip: string }) {
  // A ready career wins. Otherwise company and position are joined, and filter drops a missing
  // one, so a lone position gets no leading space; with neither, the line is an empty string.
  const career = card.career || [card.company, card.position].filter(Boolean).join(' ')
  return (
    <Card>
      <Face source={{ uri: card.avatar }} />
      <Lines>
        <Name numberOfLines={1}>{card.name}</Name>
        <CareerLine>
          <Career numberOfLines={1}>{career}</Career>
          {getContactVImageByUser({ userInfo: card })}
        </CareerLine>
        {tip ? (
          <TipLine>
            <Horn source={horn} />
            <Tip numberOfLines={2}>{tip}</Tip>
          </TipLine>
        ) : null}
      </Lines>
    </Card>
  )
}
