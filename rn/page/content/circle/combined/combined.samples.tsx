/*
 * Puts the two guides and the three exposure popups on show as samples. The guides share one root
 * store that is never loaded here, and the popups are driven by local state instead of a store.
 */
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { BigCompanyExposureGuideOverlay } from '@/page/content/circle/combined/BigCompanyExposureGuideOverlay'
import { BigCompanyExposureModal } from '@/page/content/circle/combined/BigCompanyExposureModal'
import { CombinedCircleGuideView } from '@/page/content/circle/combined/CombinedCircleGuideView'
import { EduCertifiedModal } from '@/page/content/circle/combined/EduCertifiedModal'
import { InternGuideView } from '@/page/content/circle/combined/InternGuideView'
import { CompanyCircleRootStore } from '@/page/content/circle/company/CompanyCircleRootStore'

/**
 * No page is loaded into it, so comboCircleTopInfo stays undefined and the guides fall back on
 * their own texts.
 */
const rootStore = new CompanyCircleRootStore()
const circle = { store: rootStore.combinationMainListStore, rootStore }

function Offers() {
  // One name for all three popups, so opening one rules out the others.
  const [shown, setShown] = useState('')
  const close = () => setShown('')
  // Confirming merely closes the popup, and showing it is not tracked.
  const given = { onShow() {}, onConfirm: close, onClose: close }
  return (
    <>
      {['曝光', '认证', '引导'].map(name => (
        <Button key={name} type="button_s_exact_blue_round" onClick={() => setShown(name)}>
          {name}
        </Button>
      ))}
      <BigCompanyExposureModal {...given} visible={shown === '曝光'} confirmText="我要曝光" />
      <EduCertifiedModal {...given} visible={shown === '认证'} />
      <BigCompanyExposureGuideOverlay visible={shown === '引导'} largeMargin onClose={close} />
    </>
  )
}

export default [
  samplesOf(InternGuideView, { 新来的实习生: circle }),
  samplesOf(CombinedCircleGuideView, { 没有建议: circle }),
  samplesOf(Offers, { 大厂曝光: {} }),
] as Samples[]
