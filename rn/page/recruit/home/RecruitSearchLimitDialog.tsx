/*
 * Draws a sheet with fixed words saying that talent search belongs to recruiting members, and
 * leads to the membership page on confirmation. It keeps no state: whoever mounts it decides how
 * long it stays, and must take it away on onClose.
 */
import { OfferSheet } from '@/components/overlay/OfferSheet'
import { makeParts } from '@/components/parts/makeParts'
import { image, text } from '@/components/parts/Part'
import { ping } from '@/core/tracking/ping'
import { openRecruiterPage } from '@/page/recruit/openRecruiterPage'
import picture from '@/resource/kit/state/blocked.png'

interface Props {
  onClose: () => void
}

const { Picture, Words, Strong, Member } = makeParts(tokens => ({
  Picture: image({ width: 120, height: 120, alignSelf: 'center' }),
  Words: text({ marginTop: 8, fontSize: 14, lineHeight: 22, textAlign: 'center', color: tokens['common-secondary'] }),
  Strong: text({ fontWeight: '600', color: tokens['common-primary'] }),
  Member: text({ fontWeight: '600', color: tokens['vip-text'] }),
}))

/**
 * It needs nothing from the props, so it stands outside the component. It does not call onClose,
 * which is tied to the sheet's onHide alone.
 */
const upgrade = () => {
  ping('recruit_search_limit_click', { action: 1, area: 2 })
  openRecruiterPage('uh_memlist', { tpl: 'show', fr: 'recruit_search_limit' }, { title: '会员中心' })
}

/** Says for whom talent search is. */
export const RecruitSearchLimitDialog = ({ onClose }: Props) => (
  <OfferSheet
    picture={<Picture source={picture} resizeMode="contain" />}
    title="招聘搜索受限"
    okText="升级会员"
    onOk={upgrade}
    cancelText="我再想想"
    onHide={onClose}
  >
    <Words>
      <Strong>招聘专业搜索</Strong>为招聘会员专属权益，{'\n'}开通<Member>招聘会员</Member>后可正常
      <Strong>使用</Strong>。
    </Words>
  </OfferSheet>
)
