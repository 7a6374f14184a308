/*
 * Draws the banner of a job list in one of two looks, chosen by the data: words over a picture, or
 * a gold strip. Both looks share one tap handler, which records the click and then opens the
 * banner's address, and both offer a close button when the caller passes `onClose`. Being shown is
 * recorded once per mount, so a caller should mount the card when it has its data.
 */
import { useEffect } from 'react'
import { Button } from '@/components/button/Button'
import { iconPictures } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, part, text, touchable, view } from '@/components/parts/Part'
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
import gold from '@/resource/job/piece/goldStrip.png'
import { GoldStripStyles } from '@/styles/job/GoldStripStyles'

/**
 * The shape that replies are read with; the type of the data is derived from it, so a new field is
 * added here alone.
 */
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

/**
 * `isHomeStyle` and `isSubscribeTrackExp2` affect the strip alone; the picture look ignores them.
 */
interface Props {
  data?: JobBanner
  isHomeStyle?: boolean
  isSubscribeTrackExp2?: boolean
  pos?: 'top' | 'list'
  /** Without it the banner stays. */
  onClose?: () => void
}

/**
 * Used as it stands, while the other gold strip styles are extended below with sizes for v6.
 */
const { HotIcon } = GoldStripStyles

/**
 * Colours over the picture are fixed, because they stand on the dark shade and not on a themed
 * ground.
 */
const parts = makeParts(tokens => ({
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
  Shade: view({ position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.55)' }),
  Lines: view({ flex: 1 }),
  Title: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: '#FFFFFF' }),
  Subtitle: text({ fontSize: 12, lineHeight: 17, color: '#FFFFFF' }),
  Corner: touchable({ position: 'absolute', top: 0, right: 0, padding: 6 }),
  Cross: image({ width: 10, height: 10, tintColor: '#FFFFFF' }),
  Strip: touchable(
    { marginHorizontal: 12, borderRadius: 8, overflow: 'hidden' },
    {
      joined: { marginBottom: 2, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
      // A negative margin pulls the strip up over what stands above it, by the given points.
      raised: (points: number) => ({ marginTop: -points }),
    },
  ),
  StripRow: part(GoldStripStyles.Container, {}, { v6: { paddingLeft: 16 } }),
  StripTitle: part(GoldStripStyles.Title, { lineHeight: 17 }, { v6: { fontSize: 15, lineHeight: 21 } }),
  ApplyBtn: part(GoldStripStyles.ApplyBtn, {}, { v6: { paddingVertical: 3, paddingHorizontal: 8, lineHeight: 22 } }),
  Close: touchable({}),
  CloseIcon: part(GoldStripStyles.CloseIcon, { tintColor: tokens['vip-text'] }),
}))

const { Picture, Ground, Shade, Lines, Title, Subtitle, Corner, Cross } = parts
const { Strip, StripRow, StripTitle, ApplyBtn, Close, CloseIcon } = parts

/** What a list of jobs offers between its cards: a strip, or a banner over a picture. */
export function JobListBannerCard({ data = {}, isHomeStyle, isSubscribeTrackExp2, pos = 'top', onClose }: Props) {
  const page = usePageContext()
  // With no data the fields are undefined and the address is empty, so the card still renders.
  // `image` is the picture's address here and hides the imported part maker of that name.
  const { title, subtitle, btn_text, image, jump_url = '', bg_type, btn_bg_type } = data
  const isV6 = compareVersionV6(page.auth_info.version)

  // Hides the imported `record` inside the component; the shape above is built with the imported
  // one.
  const record = (event: 'show' | 'click') => ping('job_list_banner_card', { event, pos, jump_url })
  // The effect must run on mount alone, yet `record` is new on each render. The effect event lets
  // it call the current one without naming it as a dependency.
  const tellShow = useEffectEvent(() => record('show'))
  useEffect(() => tellShow(), [])
  const handleClick = useTapOnce(() => {
    record('click')
    openSchemaThrottle(page, jump_url)
  })

  // At the top in v6 the strip loses its upper corners and joins what is above; in a list it keeps
  // them.
  const isJoined = isV6 && pos === 'top'
  // The values themselves don't matter, just that both are there; with one of them missing the
  // strip is drawn.
  if (bg_type && btn_bg_type) {
    // The picture and its button get the same handler, so a tap on either records the same click
    // and opens the same address. The order of the children matters: the shade lies over the
    // picture and under the words.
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
        {onClose ? (
          <Corner accessibilityLabel="关闭" hitSlop={8} onPress={onClose}>
            <Cross source={iconPictures.close} />
          </Corner>
        ) : null}
      </Picture>
    )
  }
  // The strip gives up its own accessibility role when it holds a close button. `raised` adds up
  // two reasons: 1 point when joined and 4 in the home style outside the experiment, so both
  // together give a top margin of -5.
  return (
    <Strip
      accessibilityRole={onClose && 'none'}
      activeOpacity={0.8}
      joined={isJoined}
      raised={(isJoined ? 1 : 0) + (isHomeStyle && !isSubscribeTrackExp2 ? 4 : 0)}
      onPress={handleClick}
    >
      <StripRow source={gold} v6={isV6}>
        <HotIcon isHomeStyle={isHomeStyle} source={hot} resizeMode="contain" />
        <StripTitle isHomeStyle={isHomeStyle} v6={isV6} numberOfLines={1}>
          {title}
        </StripTitle>
        {btn_text ? (
          <ApplyBtn isHomeStyle={isHomeStyle} v6={isV6}>
            {btn_text}
          </ApplyBtn>
        ) : null}
        {onClose ? (
          <Close accessibilityLabel="关闭" hitSlop={12} onPress={onClose}>
            <CloseIcon source={iconPictures.close} />
          </Close>
        ) : null}
      </StripRow>
    </Strip>
  )
}
