import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { CompanyBelt } from '@/page/company/data/CompanyBelt'
import type { CompanyPing } from '@/page/company/data/CompanyPing'

interface Props {
  back_data: CompanyBelt
  ping: CompanyPing
}

const { Card, Ground, Icon, Logo, Dot, Words } = makeParts(tokens => ({
  Card: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    marginHorizontal: 16,
    marginBottom: 12,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
    overflow: 'hidden',
  }),
  Ground: netImage({ position: 'absolute', inset: 0 }),
  Icon: netImage({ width: 20, height: 20 }),
  Logo: netImage({ width: 24, height: 24, borderRadius: 4 }),
  Dot: view({ width: 4, height: 4, borderRadius: 2, opacity: 0.5 }),
  Words: text({ flex: 1, fontSize: 13, fontWeight: '500', lineHeight: 18, color: tokens['common-primary'] }),
}))

/** A strip in one of three looks: words on a colour, words on a picture, or a picture alone. */
export function CompanyBeltCard({ back_data: belt, ping }: Props) {
  const page = usePageContext()
  const { style, target, text, text_color: color, bg_color: backgroundColor, bg_image, icon, logo } = belt
  const open = useTapOnce(() => {
    ping('company_index.belt.card.click', { style })
    openSchemaThrottle(page, target)
  })
  const words = (
    <>
      <Words numberOfLines={1} style={color && { color }}>
        {text}
      </Words>
      {target ? <IconPicture kind="right" size={12} color={color} /> : null}
    </>
  )
  if (style === '2')
    return (
      <Card onPress={open}>
        {bg_image ? <Ground source={{ uri: bg_image }} resizeMode="cover" /> : null}
        {logo ? <Logo source={{ uri: logo }} /> : null}
        {logo && color ? <Dot style={{ backgroundColor: color }} /> : null}
        {words}
      </Card>
    )
  return (
    <Card style={backgroundColor && { backgroundColor }} accessibilityLabel={text} onPress={open}>
      {style === '3' ? (
        <Ground source={{ uri: bg_image }} resizeMode="cover" />
      ) : (
        <>
          {icon ? <Icon source={{ uri: icon }} /> : null}
          {words}
        </>
      )}
    </Card>
  )
}
