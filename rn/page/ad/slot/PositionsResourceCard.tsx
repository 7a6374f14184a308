/*
 * Draws a promoted position as a card of fixed height with a button that hangs over its lower
 * edge. `bizData` fills the rows, and a background picture, if there is one, switches the card to
 * its taller form. The overhang is shared by the button's offset and the margin of the ground, so
 * the two move together.
 */
import { uniq } from 'es-toolkit'
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, part, text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'
import type { SlotCardProps } from '@/page/ad/slot/SlotCardProps'
import { SlotGround } from '@/page/ad/slot/SlotGround'

/** By how much the button hangs over the card's lower edge. */
const overhang = 11

/**
 * The margin of 12 + 11 = 23 leaves 12 points free below the button. The rows with their gaps take
 * 24 + 8 + 24 + 8 + 17 = 81, so the plain card has 114 - 12 - 81 = 21 left, of which the button
 * covers 11. A taller row or a further one needs a new height in both forms. The card must not
 * hide its overflow, or the lower half of the button would be cut off.
 */
const { Ground, Card, Picture, Corner, Row, Title, Salary, Unit, Company, Sign, Tag, Words, Button, ButtonText } =
  makeParts(() => ({
    Ground: part(SlotGround, { marginBottom: 12 + overhang }),
    Card: view(
      {
        gap: 8,
        height: 114,
        paddingTop: 12,
        paddingHorizontal: 12,
        borderRadius: 8,
        backgroundColor: 'rgba(0, 82, 255, 0.04)',
      },
      { pictured: { height: 130, paddingTop: 24 } },
    ),
    Picture: netImage({ position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, borderRadius: 8 }),
    Corner: image({ position: 'absolute', top: 0, right: 0, width: 52, height: 20 }),
    Row: view({ flexDirection: 'row', alignItems: 'center', gap: 6, height: 24 }),
    Title: text({ flex: 1, fontSize: 16, lineHeight: 24, fontWeight: '600', color: color.gray_900 }),
    Salary: text({ fontFamily: 'D-DIN', fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: color.blue_500 }),
    Unit: text({ fontFamily: 'D-DIN', fontSize: 12, fontWeight: 'bold', color: color.blue_500 }),
    Company: netImage({ width: 24, height: 24, borderRadius: 4 }),
    Sign: image({ width: 14, height: 14 }),
    Tag: text({
      flexShrink: 1,
      paddingHorizontal: 6,
      borderRadius: 3,
      overflow: 'hidden',
      fontSize: 10,
      lineHeight: 18,
      color: color.blue_500,
      backgroundColor: 'rgba(0, 82, 255, 0.08)',
    }),
    Words: text({ fontSize: 12, lineHeight: 17, color: color.gray_700 }),
    Button: view({
      position: 'absolute',
      bottom: -overhang,
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      width: 86,
      height: 22,
      borderRadius: 11,
      backgroundColor: color.blue_500,
    }),
    ButtonText: text({ fontSize: 10, lineHeight: 14, color: color.gray_000 }),
  }))

/** A position that somebody pays to have seen. */
export default function PositionsResourceCard({ resourceData: { bizData } }: SlotCardProps) {
  if (!bizData) return null
  // The default for `tags` lets a position without tags pass through `uniq` and `map` below.
  // `uniq` is needed because the tag's text is its key: a tag sent twice would give two children
  // the same key.
  const { title, salary, salary_unit, icon, sign, tags = [], desc, btn_text, bg_img, corner_img } = bizData
  // The picture comes first in the card, so the rows are drawn over it. The corner picture needs
  // the background picture too and is left out without it. An empty `btn_text` falls back to the
  // default words.
  return (
    <Ground>
      <Card pictured={Boolean(bg_img)}>
        {bg_img ? <Picture source={{ uri: bg_img }} /> : null}
        {bg_img && corner_img ? <Corner source={{ uri: corner_img }} /> : null}
        <Row>
          <Title numberOfLines={1}>{title}</Title>
          <Salary>
            {salary}
            <Unit>{salary_unit}</Unit>
          </Salary>
        </Row>
        <Row>
          {icon ? <Company source={{ uri: icon }} /> : null}
          {sign ? <Sign source={{ uri: sign }} /> : null}
          {uniq(tags).map(tag => (
            <Tag key={tag} numberOfLines={1}>
              {tag}
            </Tag>
          ))}
        </Row>
        <Words numberOfLines={1}>{desc}</Words>
        <Button>
          <ButtonText>{btn_text || '查看职位'}</ButtonText>
        </Button>
      </Card>
    </Ground>
  )
}
