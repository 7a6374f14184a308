/*
 * Shows a golden strip that leads to the membership page, and hides it for a time once it is
 * closed. The closing is kept in expiring storage, so it outlasts the page. Visibility depends on
 * that mark and on the member's state together.
 */
import { iconPictures } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { part, touchable } from '@/components/parts/Part'
import { useMyCard } from '@/core/member/useMyCard'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { useExpiringStorage } from '@/core/storage/useExpiringStorage'
import { useTapOnce } from '@/core/util/useTapOnce'
import gold from '@/resource/job/piece/goldStrip.png'
import { GoldStripStyles } from '@/styles/job/GoldStripStyles'

interface Props {
  /** The look of the redesigned job tab: there the banner stays away for longer. */
  isRedesginExp?: boolean
  /**
   * Has an effect only together with `isRedesginExp`.
   */
  isSubscribeTrackExp2?: boolean
  closeCallback?: () => void
}

const { Container, Title } = GoldStripStyles

const { Strip, Close, Cross } = makeParts(tokens => ({
  Strip: touchable(
    { overflow: 'hidden', marginTop: 12, marginHorizontal: 12, borderRadius: 8 },
    {
      home: { marginTop: -4, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
      low: { marginTop: 0 },
    },
  ),
  Close: touchable({}),
  Cross: part(GoldStripStyles.CloseIcon, { tintColor: tokens['vip-text'] }),
}))

/**
 * In milliseconds.
 */
const day = 24 * 60 * 60 * 1000

/** Offers a member who looks for work to be shown to recruiters, until it is closed for a while. */
export function JobIndexBuyExpBanner({
  isRedesginExp: isHome = false,
  isSubscribeTrackExp2 = false,
  closeCallback,
}: Props) {
  // The term is part of the name: 604800000 for the redesigned tab, 86400000 elsewhere. The two
  // looks thus have different marks, and changing a term also changes the name.
  const mark = `job_index_buy_exp_banner:${isHome ? 7 * day : day}`
  const [isClosed, setClosed, isRead] = useExpiringStorage(mark, 0)
  const { mem_st } = useMyCard().data
  const open = useTapOnce(() => openNodePage('uh_memlist', { target_mem_id: 9, fr: 'job_index_buy_exp_banner' }))
  // The mark is set before the caller hears of it. If storing fails, `closeCallback` is not
  // called.
  const close = useTapOnce(async () => {
    await setClosed(1)
    closeCallback?.()
  })
  // Until storage has been read, nobody knows whether the banner was closed; showing it sooner
  // would make it flash up for those who closed it. A `mem_st` not yet known hides it too.
  if (!isRead || isClosed || mem_st !== 1) return null
  return (
    <Strip
      accessibilityRole="none"
      activeOpacity={0.8}
      home={isHome}
      low={isHome && isSubscribeTrackExp2}
      onPress={open}
    >
      <Container source={gold}>
        <Title isHomeStyle={isHome} numberOfLines={1}>
          定向曝光给招聘方，求职效率提3倍！
        </Title>
        <Close accessibilityLabel="关闭" hitSlop={12} onPress={close}>
          <Cross source={iconPictures.close} />
        </Close>
      </Container>
    </Strip>
  )
}
