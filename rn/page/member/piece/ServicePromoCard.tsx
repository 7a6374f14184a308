/*
 * Draws a pressable card with an optional icon, a title, some lines of text and an arrow. A press
 * is first recorded with `ping` and then opens the target, in one of two ways depending on whether
 * it is a whole web address. Colours follow the theme, and in dark mode the card has no border.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openWebPage } from '@/core/navigation/openSchema'
import { ping } from '@/core/tracking/ping'
import { appendParams, isWebAddress } from '@/core/util/urls'

interface ServicePromo {
  /**
   * Drawn without a check, unlike the icon, so a card without one keeps an empty text above its
   * lines.
   */
  title?: string
  line_arr?: readonly string[]
  icon_url?: string
  /** A page on the web host, or a whole address. */
  target_url: string
  /** What the records call it. */
  target_type?: string
  /**
   * Goes both into the click record and along to the opened page, so the two carry the same value.
   */
  fr?: string
}

const { Card, Icon, Words, Title, Line } = makeParts((tokens, isDark) => ({
  Card: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    borderWidth: isDark ? 0 : 1,
    borderColor: tokens['common-border'],
    backgroundColor: tokens['bg-card'],
  }),
  Icon: netImage({ width: 40, height: 40, borderRadius: 8 }),
  Words: view({ flex: 1, gap: 4 }),
  Title: text({ fontSize: 15, lineHeight: 21, fontWeight: '600', color: tokens['common-primary'] }),
  Line: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** A service for companies, with its selling lines. It opens the page that explains it. */
export function ServicePromoCard({ title, line_arr = [], icon_url, target_url, target_type, fr }: ServicePromo) {
  // The parts above receive the tokens by themselves; this is for the arrow, which takes its
  // colour as a prop.
  const { tokens } = useTheme()
  const open = () => {
    ping('member_service_promo_click', { target_type, fr })
    // A whole address gets `fr` appended to it, while a page on the web host gets it as a separate
    // parameter.
    if (isWebAddress(target_url)) openWebPage(appendParams(target_url, { fr }), title)
    else openNodePage(target_url, { fr }, { title })
  }
  return (
    <Card pressThrottle={500} onPress={open}>
      {icon_url ? <Icon source={{ uri: icon_url }} resizeMode="contain" /> : null}
      <Words>
        <Title numberOfLines={1}>{title}</Title>
        {line_arr.map((line, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two may be the same
          <Line key={`${place} ${line}`}>{line}</Line>
        ))}
      </Words>
      <IconPicture kind="right" size={14} color={tokens['common-tertiary']} />
    </Card>
  )
}
