import { useEffect } from 'react'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, part, text, touchable, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, text as words } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { compareVersionV6 } from '@/core/variables/uiVersion'
import { ping } from '@/page/job/jobPing'
import hot from '@/resource/job/card/urgent.png'
import { GoldStripStyles } from '@/styles/job/GoldStripStyles'

export const jobBanner = record({
  title: words,
  subtitle: words,
  btn_text: words,
  image: words,
  jump_url: words,
  /** Both are there for a banner over a picture. */
  bg_type: asItCame<unknown>(),
  btn_bg_type: asItCame<unknown>(),
})

export interface JobBanner extends Shaped<typeof jobBanner> {}

interface Props {
  data?: JobBanner
  isHomeStyle?: boolean
  isSubscribeTrackExp2?: boolean
  pos?: 'top' | 'list'
}

const { HotIcon } = GoldStripStyles

const { Picture, Ground, Shade, Lines, Title, Subtitle, Strip, StripTitle, ApplyBtn } = makeParts(tokens => ({
  Picture: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    overflow: 'hidden',
    marginTop: 8,
    marginHorizontal: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Ground: netImage({ position: 'absolute', inset: 0 }),
  // The words stay readable, whatever the picture shows.
  Shade: view({ position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.35)' }),
  Lines: view({ flex: 1 }),
  Title: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: '#FFFFFF' }),
  Subtitle: text({ fontSize: 12, lineHeight: 17, color: '#FFFFFF' }),
  Strip: part(
    GoldStripStyles.Container,
    { marginHorizontal: 12, borderRadius: 8 },
    {
      v6: { paddingLeft: 16 },
      joined: { marginBottom: 2, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
      raised: (points: number) => ({ marginTop: -points }),
    },
  ),
  StripTitle: part(GoldStripStyles.Title, { lineHeight: 17 }, { v6: { fontSize: 15, lineHeight: 21 } }),
  ApplyBtn: part(GoldStripStyles.ApplyBtn, {}, { v6: { paddingVertical: 3, paddingHorizontal: 8, lineHeight: 22 } }),
}))

/** What a list of jobs offers between its cards: a strip, or a banner over a picture. */
export function JobListBannerCard({ data = {}, isHomeStyle, isSubscribeTrackExp2, pos = 'top' }: Props) {
  const page = usePageContext()
  const { title, subtitle, btn_text, image, jump_url = '', bg_type, btn_bg_type } = data
  const isV6 = compareVersionV6(page.auth_info.version)

  const record = (event: 'show' | 'click') => ping('job_list_banner_card', { event, pos, jump_url })
  const tellShow = useEffectEvent(() => record('show'))
  useEffect(() => tellShow(), [])
  const handleClick = useTapOnce(() => {
    record('click')
    openSchemaThrottle(page, jump_url)
  })

  const isJoined = isV6 && pos === 'top'
  if (bg_type && btn_bg_type) {
    return (
      <Picture accessibilityRole="none" activeOpacity={0.8} onPress={handleClick}>
        {image ? <Ground source={{ uri: image }} resizeMode="cover" /> : null}
        <Shade />
        <Lines>
          <Title numberOfLines={1}>{title}</Title>
          <Subtitle numberOfLines={1}>{subtitle}</Subtitle>
        </Lines>
        {btn_text ? (
          <Button type="button_xs_exact_gold_round" onClick={handleClick}>
            {btn_text}
          </Button>
        ) : null}
      </Picture>
    )
  }
  return (
    <Strip
      activeOpacity={0.8}
      v6={isV6}
      joined={isJoined}
      raised={(isJoined ? 1 : 0) + (isHomeStyle && !isSubscribeTrackExp2 ? 4 : 0)}
      onPress={handleClick}
    >
      <HotIcon isHomeStyle={isHomeStyle} source={hot} resizeMode="contain" />
      <StripTitle isHomeStyle={isHomeStyle} v6={isV6} numberOfLines={1}>
        {title}
      </StripTitle>
      {btn_text ? (
        <ApplyBtn isHomeStyle={isHomeStyle} v6={isV6}>
          {btn_text}
        </ApplyBtn>
      ) : null}
    </Strip>
  )
}
