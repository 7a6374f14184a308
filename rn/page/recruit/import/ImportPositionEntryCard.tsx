/*
 * A card that leads to the import page. The whole card is one button: the picture at its right end
 * looks like a button but has no press of its own. The route carries `RecommendList` as the place
 * the member came from.
 */
import { Image } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { deviceW } from '@/components/scale/base375'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import button from '@/resource/recruit/position/importButton.png'
import ground from '@/resource/recruit/position/importCard.png'
import logo from '@/resource/recruit/position/importLogo.png'

/**
 * Shared by the card and its picture, so that both cover the same area. A `deviceW` of 375 gives a
 * width of 351, which leaves 12 on either side of the centred card.
 */
const size = { width: deviceW - 24, height: 70 }

/**
 * `Ground` lies outside the row's layout and has to be the first child, so that the logo and words
 * are drawn over it. `overflow: 'hidden'` cuts it to the card's round corners.
 */
const { Card, Ground, Lines, Title, Words, Push } = makeParts(tokens => ({
  Card: touchable({
    ...size,
    flexDirection: 'row',
    flexShrink: 0,
    alignItems: 'center',
    alignSelf: 'center',
    marginBottom: 12,
    paddingLeft: 12,
    paddingRight: 2,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: tokens['bg-card'],
  }),
  Ground: image({ ...size, position: 'absolute', top: 0, left: 0 }),
  Lines: view({ flex: 1, marginLeft: 11 }),
  Title: text({ marginBottom: 4, fontSize: 14, fontWeight: '500', color: tokens['common-primary'] }),
  Words: text({ fontSize: 12, color: tokens['common-secondary'] }),
  Push: image({ flexShrink: 0, width: 84, height: 48 }),
}))

/** The way to positions that are offered elsewhere. */
export function ImportPositionEntryCard() {
  const { react_id } = usePageContext()
  // A quick second tap must not open the page twice, which the import test checks with two clicks
  // in a row.
  const open = () => openSchemaThrottle({ react_id }, screenRoute('ImportPosition', { fr: 'RecommendList' }))
  return (
    <Card accessibilityRole="button" activeOpacity={1} pressThrottle={500} onPress={open}>
      <Ground source={ground} />
      <Image source={logo} style={{ width: 42, height: 31 }} />
      <Lines>
        <Title numberOfLines={1}>职位自动导入</Title>
        <Words numberOfLines={1}>仅需2步，快速完成职位发布</Words>
      </Lines>
      <Push source={button} />
    </Card>
  )
}
